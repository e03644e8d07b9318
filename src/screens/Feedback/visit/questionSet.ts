/*
 * Fetches the questions for an appointment and turns the reply into the `QuestionSet` that the
 * form, the events and the follow-up offer read. Replies that cannot be used are thrown as a
 * `Refusal`, so whoever receives a set can rely on its `doc_details` and need not check again.
 */
import { failureText, Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { GetFeedbackQuestions } from "@/api/feedback";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";

import type { FeedbackRouteParams } from "../params";

export async function loadQuestionSet({ appointmentId, apptHash }: FeedbackRouteParams, token: Token) {
  // An id wins and the hash is then not sent. Without one the id goes out as "0" beside the hash.
  const query = appointmentId ? { appointmentId } : { appointmentId: "0", appointmentHash: apptHash };
  const reply = await GetFeedbackQuestions({ ...query, token });
  // The default applies when the reply leaves `appointment_id` undefined, so the id asked for
  // carries on into the submission.
  const { message, doc_details, appointment_id = query.appointmentId } = reply;
  // A message marks the reply as refused even if doctor details came with it.
  if (message || !doc_details) throw new Refusal(reply, message);
  return { ...reply, doc_details, appointment_id };
}

/**
 * Derived from the loader, so `doc_details` is non-null in the type only because of the check and
 * the explicit return there.
 */
export type QuestionSet = Awaited<ReturnType<typeof loadQuestionSet>>;

/** Of the server's errors, only that of an expired link means something to a patient. */
export function loadFailureText(failure: unknown) {
  // The text of a `Refusal` is shown as it is; any other failure keeps its text only if it
  // contains "expired".
  const text = failureText(failure, TRY_AGAIN_LATER);
  return failure instanceof Refusal || text.includes("expired") ? text : TRY_AGAIN_LATER;
}

/**
 * Filtering first means that a missing title leaves the bare name, with no space in front.
 */
export const titledName = ({ doc_details: { title, name } }: QuestionSet) => [title, name].filter(Boolean).join(" ");

export function followUpOffer(set: QuestionSet) {
  const doctor = set.doc_details;
  return {
    followUpDetails: {
      followUpBonus: set.follow_up_bonus,
      followUpIncentiveText: set.follow_up_incentive_text,
      followUpTitle: set.follow_up_title ?? "",
      followUpInfo: set.follow_up_info,
      prePaymentAllowed: doctor.prepayment_allowed,
      prePaymentRequired: doctor.prepayment_required,
    },
    docObject: {
      appointmentId: set.appointment_id,
      doctorId: doctor.ID,
      doctorName: titledName(set),
      hospitalId: doctor.hospital_id,
      hospitalName: doctor.hospital_name ?? "",
      specialty: doctor.doctor_specialty ?? "",
    },
  };
}
