import { useNavigation } from "@react-navigation/native";

import { bookingObjectOf } from "@/model/bookingObject";
import type { DoctorSelection } from "@/model/doctor";
import { isInsured } from "@/model/user";
import type { ParamsOf } from "@/navigation/routeParams";
import { useAppDispatch, useUser } from "@/state/hooks";
import { setDoctorSelection } from "@/state/slices/booking";

/** Where the booking starts, which the insured road reports. */
type Origin = Pick<ParamsOf<"Booking">, "source" | "skipDoctorDetailScreen">;

/**
 * Opens the slots of a doctor's practice location. An insured patient gets the road that names the health plan, also from a
 * screen that a shared link has opened; anyone else the calendar, which finds the rest about the two in the store.
 */
export function useStartBooking(origin: Origin = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const insured = isInsured(useUser());

  return (selection: DoctorSelection) => {
    if (insured) return navigation.navigate("Booking", { ...origin, bookingObj: bookingObjectOf(selection) });
    dispatch(setDoctorSelection(selection));
    const { doctor, hospital } = selection;
    navigation.navigate("AppointmentCalendar", { doctorId: doctor.worker, hospitalId: hospital.hospital_id });
  };
}
