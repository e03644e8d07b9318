import { fetchAppointmentDetail, fetchUserAppointments } from "@/api/appointments";
import type { VisitRequest } from "@/api/checkout";
import type { Token } from "@/api/core/headers";
import type { CreateAppointmentResponse } from "@/model/booking";
import { type ServerId, isSameId, isSet } from "@/model/flags";
import type { SentVisit } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { readDate } from "@/services/dates/readDate";
import { readServerTime } from "@/services/dates/zones";

/** A reply that names the appointment. */
export type BookingReply = CreateAppointmentResponse & Required<Pick<CreateAppointmentResponse, "appo">>;

export type Practice = Pick<VisitRequest, "doctorId" | "hospitalId">;

/** The `goods` of a booking's note: the doctor and the clinic. */
export const practiceKey = ({ doctorId, hospitalId }: Practice) => `${doctorId}/${hospitalId}`;

/** The `terms` of a booking's note: the patient and the time. */
export const visitKey = (visit: Pick<VisitRequest, "patientId" | "name" | "startTime">) =>
  `${patientKey(visit)}/${readDate(visit.startTime).valueOf()}`;

/** An account without a profile of its holder books for them by name, and the server gives them an id. */
export const patientKey = ({ patientId, name }: Pick<VisitRequest, "patientId" | "name">) =>
  String(patientId || name.trim());

type Sent = Pick<SentVisit, "goods" | "terms" | "placed" | "draftId">;

/** The upcoming appointment that a booking led to, as it stands now; undefined when there is none. */
export async function findVisit({ ID, token }: UserRecord, { goods, terms, placed, draftId }: Sent) {
  const { "recent-appointments": upcoming } = await fetchUserAppointments(ID, token);
  const visits = (upcoming ?? []).map((row) => {
    const patients = [row.patient_id, row.PatientName].map((patient) => String(patient).trim());
    return {
      id: row.AppoId,
      isHere: practiceKey({ doctorId: row.doc_id, hospitalId: row.hospital_id }) === goods,
      patients,
      keys: patients.map((patient) => `${patient}/${readServerTime(row.start).valueOf()}`),
      isPaid: isSet(row.paid),
      isTentative: row.status === "TENTATIVE",
    };
  });
  const knownId = placed?.orderId ?? draftId;
  return visits.find(({ id, isHere, keys }) =>
    knownId === undefined ? isHere && keys.some((key) => key === terms) : isSameId(id, knownId),
  );
}

/** Stands in for the lost reply to a booking, made from the appointment that it led to. */
export async function confirmationOf(id: ServerId, token: Token): Promise<BookingReply> {
  const appo = await fetchAppointmentDetail(id, token);
  const { payment_url, wallet_balance } = appo;
  return { status: true, complete_booking: true, appo: { ...appo, AppoId: String(id) }, payment_url, wallet_balance };
}
