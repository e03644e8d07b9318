/*
 * Loads the questions for one appointment and hands them to the form. Until they arrive the screen
 * shows a loader above a submit bar that cannot be pressed, so the footer is already in place when
 * the form takes over.
 */
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { leaveUnloaded } from "@/navigation/userRoute";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { logFeedbackViewed } from "./feedbackEvents";
import { loadFailureText, loadQuestionSet } from "./questionSet";
import { VisitFeedbackForm } from "./VisitFeedbackForm";
import { VisitSubmitBar } from "./VisitSubmitBar";

/** Asks how a past appointment went. A link names it by a hash. */
export function FeedbackScreen(screen: ScreenProps<"Feedback" | "FeedbackTwo">) {
  const { params } = screen.route;
  const { appointmentId, apptHash } = params;
  const token = useToken();

  // The appointment id and the hash are the dependencies because they are the two params that the
  // request is built from.
  const { data: set, loading } = useLoad(() => loadQuestionSet(params, token), [appointmentId, apptHash], {
    onSuccess: logFeedbackViewed,
    // The toast comes in either case, but the screen is left only when there is no earlier set to
    // go on showing.
    onError(failure) {
      HVBaseComponent.renderErrorToast(loadFailureText(failure));
      if (!set) leaveUnloaded(screen, failure);
    },
  });

  if (set) return <VisitFeedbackForm set={set} params={params} onLeave={() => GoBack(screen)} />;
  return (
    <Screen
      edges={["bottom"]}
      footer={<VisitSubmitBar ready={false} />}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", loading)}
    />
  );
}
