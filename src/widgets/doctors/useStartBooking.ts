import { useNavigation } from "@react-navigation/native";

import type { DoctorSelection } from "@/model/doctor";
import { useAppDispatch } from "@/state/hooks";
import { setDoctorSelection } from "@/state/slices/booking";

/** Opens the calendar of a doctor's practice location. It finds the rest about the two in the store. */
export function useStartBooking() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  return (selection: DoctorSelection) => {
    dispatch(setDoctorSelection(selection));
    const { doctor, hospital } = selection;
    navigation.navigate("AppointmentCalendar", { doctorId: doctor.worker, hospitalId: hospital.hospital_id });
  };
}
