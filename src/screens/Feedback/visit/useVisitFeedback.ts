/*
 * Holds the state of the visit form and carries out its actions. Answers are merged into one
 * draft, from which each render builds the submission; `submit` checks the draft, sends it and
 * then logs the result. After that the patient goes on to the follow-up offer or sees the thanks.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { getDoctorDetail } from "@/api/doctors";
import { SendFeedback } from "@/api/feedback";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isInsured } from "@/model/user";
import { NavigateTo, ReplaceScreen } from "@/navigation/NavigationHelpers";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import type { FeedbackRouteParams } from "../params";
import { logFeedbackReceived } from "./feedbackEvents";
import { followUpOffer, type QuestionSet } from "./questionSet";
import { openingDraft, problemWith, submissionOf, type VisitDraft } from "./visitDraft";

export function useVisitFeedback(set: QuestionSet, params: FeedbackRouteParams) {
  const screen = { navigation: useNavigation() };
  const user = useUser();
  // The initializer runs on the first render only, so params that change later do not overwrite
  // what the patient has entered.
  const [draft, setDraft] = useState(() => openingDraft(params));
  const [submitted, setSubmitted] = useState(false);
  const doctorId = set.doc_details.ID;
  // The form does not wait for this profile. Until it is there, the events go out without the
  // doctor's fields and booking again passes just the id.
  const doctor = useLoad(() => getDoctorDetail(doctorId, ""), [doctorId]).data?.doc;

  const submission = submissionOf(set.appointment_id, draft);
  // The follow-up offer is for patients who recommend the visit and are not insured. `recommended`
  // is null after a missed visit, so that case ends with the thanks, like a dissatisfied one.
  const send = useAction(() => SendFeedback(submission, user.token), {
    onSuccess() {
      logFeedbackReceived(submission, { set, doctor, patientName: user.name, hash: params.appointmentHash });
      if (submission.recommended && !isInsured(user)) ReplaceScreen(screen, "FollowUpAppointment", followUpOffer(set));
      else setSubmitted(true);
    },
    onError: () => HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER),
  });
  useBlockBackWhile(send.busy);

  return {
    draft,
    // Merges into the current draft rather than the rendered one, so two changes made before the
    // next render both survive.
    change: (changes: Partial<VisitDraft>) => setDraft((current) => ({ ...current, ...changes })),
    sending: send.busy,
    submitted,
    // The button already requires `isComplete`; this check adds what the button does not show,
    // such as a missing overcharge amount.
    submit() {
      const problem = problemWith(draft);
      if (problem) HVBaseComponent.renderErrorToast(problem);
      else send.run();
    },
    bookAnother: () => NavigateTo(screen, "DoctorDetail", doctor ? { doc: doctor } : { id: doctorId }),
  };
}

/** What a view of the form needs. */
export type DraftProps = Pick<ReturnType<typeof useVisitFeedback>, "draft" | "change">;
