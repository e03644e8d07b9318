import { isOffline } from "@/api/core/failures";
import { getDoctorDetail } from "@/api/doctors";
import { fetchUsers } from "@/api/patients";
import { getAppointmentInfoForBooking } from "@/api/slots";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { AppointmentInfoResponse } from "@/model/booking";
import type { PatientRecord } from "@/model/patient";
import { isInsured } from "@/model/user";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { GENERAL_DATE_FORMAT, HOURS_24_FORMAT } from "@/services/constants";
import { formatServerTime } from "@/services/dates/zones";
import { ALREADY_BOOKED_SLOT_MESSAGE } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { logArrival } from "./bookingEvents";
import type { Booking } from "./paymentRules";

/** The doctor's next free slot as a booking; nothing when it has been taken. */
function bookingOf(doc: NonNullable<AppointmentInfoResponse["doc"]>, inDeviceTime: boolean): Booking | undefined {
  const { date, time } = doc;
  if (!date || !time) return undefined;
  if (!inDeviceTime) return { ...doc, date };
  const start = `${date.date} ${time}`;
  return {
    ...doc,
    date: { ...date, date: formatServerTime(start, GENERAL_DATE_FORMAT) },
    time: formatServerTime(start, HOURS_24_FORMAT),
  };
}

/** The account's patients and the booking being confirmed, with the health plan's balance. */
export function useBookingData(screen: ScreenProps<"BookingDetail">) {
  const { bookingObj, doctorId, hospitalId, fromAppointmentBooking } = screen.route.params;
  const user = useUser();
  const { token } = user;

  async function performRequest() {
    const [{ patients = [] }, info] = await Promise.all([
      fetchUsers(user),
      doctorId && hospitalId ? getAppointmentInfoForBooking({ doctorId, hospitalId, token }) : undefined,
    ]);
    const booking = info?.doc ? bookingOf(info.doc, !fromAppointmentBooking) : bookingObj;
    return { patients, booking, isSlotTaken: Boolean(info?.doc) && !booking };
  }

  const load = useLoad(performRequest, [], {
    onSuccess({ booking, isSlotTaken }) {
      if (booking) logArrival(booking);
      if (!isSlotTaken) return;
      HVBaseComponent.renderErrorToast(ALREADY_BOOKED_SLOT_MESSAGE);
      GoBack(screen);
    },
    onError(failure) {
      if (isOffline(failure)) GoBack(screen);
    },
  });

  const profileId = doctorId ?? bookingObj?.doc_id ?? "";
  const { data: profile } = useLoad(() => getDoctorDetail(profileId, token), [isInsured(user)], {
    enabled: Boolean(profileId),
  });
  const { opd_balance, opd_balance_status } = profile ?? {};
  const balance = opd_balance !== undefined && { opd_balance, opd_balance_status };

  const held = load.data?.booking ?? bookingObj;
  return {
    loading: load.loading,
    error: load.data ? undefined : load.error,
    reload: load.reload,
    patients: load.data?.patients ?? [],
    booking: held && { ...held, ...balance },
    showTerms: (renewed: Booking) => load.update((data) => ({ ...data, booking: renewed })),
    addPatient: (patient: PatientRecord) => load.update((data) => ({ ...data, patients: [...data.patients, patient] })),
  };
}
