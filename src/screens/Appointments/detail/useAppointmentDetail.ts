/*
 * Loads what the appointment screen shows, in two steps: first the appointment with the stored
 * upload limits, then the doctor's profile and the records, which need ids from it. The time of
 * each successful load links the steps, so a fresh appointment brings a fresh profile and fresh
 * records. Failures go through giveUp, which leaves the screen only when there is no appointment
 * to show.
 */
import { fetchAppointmentDetail } from "@/api/appointments";
import { isOffline, Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getDoctorDetail } from "@/api/doctors";
import { fetchMedicalRecordsListing } from "@/api/medicalRecords";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { entriesOf } from "@/model/medicalRecordEntry";
import type { ScreenProps } from "@/navigation/routeParams";
import { leaveUnloaded } from "@/navigation/userRoute";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useToken } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { logAppointmentDetailWebEngageEvent } from "./analytics";

async function loadAppointment(appointmentId: ServerId, token: Token) {
  const uploadLimits = await getDataOrNull(AppStorageKeys.MEDICAL_RECORDS_OBJECT);
  const appointment = await fetchAppointmentDetail(appointmentId, token);
  // The reply has no envelope, so a refusal shows only in what it lacks.
  if (!appointment.appt_id) throw new Refusal(appointment);
  // The timestamp is the dependency of the two later loads. It differs from one load to the next
  // even if the appointment has not changed.
  return { appointment, uploadLimits, loadedAt: Date.now() };
}

/** Loads the appointment whenever the screen is opened or comes into view, and after it the doctor and the records. */
export function useAppointmentDetail(screen: ScreenProps<"AppointmentDetail">) {
  const { params } = screen.route;
  const { appointmentId } = params;
  const token = useToken();

  /** An appointment that is on show stays, also when it cannot be brought up to date. */
  function giveUp(failure: unknown) {
    HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER);
    // detail is declared further down, but this runs only after a load has failed, when it has
    // been assigned.
    if (!detail.data) leaveUnloaded(screen, failure);
  }

  // The id is compared as text, so 12 and "12" count as the same appointment.
  const detail = useLoad(() => loadAppointment(appointmentId, token), [String(appointmentId)], {
    onSuccess({ appointment }) {
      logAppointmentDetailWebEngageEvent(appointmentId);
      storeWalletBalance(appointment.wallet_balance, token);
    },
    onError: giveUp,
  });
  useOnReturn(detail.reload, params);

  const { appointment, uploadLimits, loadedAt } = detail.data ?? {};
  // The empty doctor id merely fills the gap before the appointment arrives; the enabled flag
  // holds the requests back until then.
  const { doc_id: doctorId = "", patient_id: patientId, appt_id } = appointment ?? {};
  const afterEachLoad = { enabled: appointment !== undefined, keepPrevious: true };

  const profile = useLoad(() => getDoctorDetail(doctorId, ""), [loadedAt], {
    ...afterEachLoad,
    onError(failure) {
      // Other failures are let pass, as the screen can do without the profile and doctor stays
      // undefined.
      if (isOffline(failure)) giveUp(failure);
    },
  });
  const records = useLoad(
    () => fetchMedicalRecordsListing({ token, page: 1, doctorId, patientId, appointmentId: appt_id }),
    [loadedAt],
    afterEachLoad,
  );

  // The profile's loading is left out of the loading flag, so the appointment can be on show
  // before the doctor is known.
  return {
    appointment,
    uploadLimits,
    doctor: profile.data?.doc,
    records: entriesOf(records.data)[0],
    reloadRecords: records.reload,
    loading: detail.loading || records.loading,
  };
}
