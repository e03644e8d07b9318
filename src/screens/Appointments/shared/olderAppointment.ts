/*
 * Lets the older screens treat the records of two services alike. `factsOf` evens out the fields
 * whose names differ, and `rebookingObjectOf` builds on it; the other functions judge a record by
 * its status, start and flags. `hasEnded` overrides the clock in both the time rules and the
 * joining rule. The functions that depend on time take `now` from the caller, who thereby decides
 * when they are worked out anew.
 */
import type { AppointmentDetailRecord, LegacyAppointmentRecord } from "@/model/appointment";
import { getObjForBooking } from "@/model/bookingObject";
import { isShowConsultationButton, readServerTime } from "@/services/dates/zones";

// Rules that the older detail and the older list share. Their times are Pakistan time.

export type OlderAppointment = AppointmentDetailRecord | LegacyAppointmentRecord;

const DEFAULT_RESCHEDULE_CUT_OFF_MINUTES = 30;

/** The two services name the same facts differently. */
export function factsOf(record: OlderAppointment) {
  // `in` asks whether the key exists, not whether it has a value, so a null `doc_Name` still
  // selects the first shape. The capital N matters, since the other shape has `doc_name`.
  const facts =
    "doc_Name" in record
      ? {
          id: record.AppoId,
          name: record.doc_Name,
          patientName: record.PatientName,
          locality: record.doc_locality,
          picture: record.picture,
          fee: record.price,
        }
      : {
          id: record.appt_id,
          name: record.doc_name,
          patientName: record.patient_name,
          locality: record.hosp_locality,
          picture: record.doc_pic,
          fee: record.doc_fee,
        };
  // Empty parts are dropped before joining: "Dr." and "Sana" give "Dr. Sana", and a missing title
  // gives "Sana" without a leading space.
  return { ...facts, doctorName: [record.doc_title, facts.name].filter(Boolean).join(" ") };
}

export function rebookingObjectOf(record: OlderAppointment) {
  const { doctorName, locality, picture, fee } = factsOf(record);
  return getObjForBooking({
    doctorId: record.doc_id,
    doctorName,
    doctorLocality: locality,
    doctorCity: record.doc_city,
    doctorPicture: picture,
    hospitalId: record.hospital_id,
    hospitalName: record.hospital_name,
    hospitalLocality: record.hospital_locality,
    hospitalCity: record.hospital_city,
    fee,
    specialtyId: record.primary_specialty_id,
    primarySpecialty: record.primary_specialty_name,
  });
}

export const isTentative = ({ status }: OlderAppointment) => status === "TENTATIVE";

/**
 * Finds the word anywhere and in any case, so "Cancelled" and "CANCELED BY DOCTOR" both count,
 * whereas `isTentative` needs the exact text.
 */
export const isCancelled = ({ status }: OlderAppointment) => /cancel/i.test(status);

/** Held or called off, whatever the clock says. */
export const hasEnded = (record: OlderAppointment) => isCancelled(record) || /complete/i.test(record.status);

/** With fractions; negative once it has started, and endlessly so for one that will not take place any more. */
export const minutesToStart = (record: OlderAppointment, now: number) =>
  hasEnded(record) ? -Infinity : readServerTime(record.start).diff(now, "minute", true);

/**
 * The limit itself still counts: with a limit of 30, exactly 30 minutes before the start gives
 * true and 29.9 gives false. A limit that is missing, 0 or not a number becomes the default. An
 * ended appointment gives false, as its -Infinity is below the limit.
 */
export const isBeforeRescheduleCutOff = (record: OlderAppointment, now: number) =>
  minutesToStart(record, now) >=
  (Number(record.hide_cancel_reschedule_button_before_minutes) || DEFAULT_RESCHEDULE_CUT_OFF_MINUTES);

export const canJoin = (record: OlderAppointment, now: number, hasRung: boolean) =>
  record.is_video_consultation === "1" && !hasEnded(record) && isShowConsultationButton(record, now, hasRung);

/**
 * Either flag is enough. Only the number 0 as the discounted fee rules prepayment out; a missing
 * fee does not.
 */
export const takesPrepayment = (record: OlderAppointment) =>
  (record.prepayment_allowed === 1 || record.prepayment_required === 1) && record.fee_after_discount !== 0;
