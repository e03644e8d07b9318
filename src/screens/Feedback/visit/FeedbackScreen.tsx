import { useEffect } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { GoBack, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { logFeedbackViewed } from "./feedbackEvents";
import { loadFailureText, loadQuestionSet } from "./questionSet";
import { VisitFeedbackForm } from "./VisitFeedbackForm";
import { VisitSubmitBar } from "./VisitSubmitBar";

/** Asks how a past appointment went. A link names it by a hash, which only its signed-in owner may use. */
export function FeedbackScreen({ navigation, route: { params } }: ScreenProps<"Feedback" | "FeedbackTwo">) {
  const { appointmentId, apptHash } = params;
  const token = useToken();
  const needsSignIn = !appointmentId && !token;
  const leave = () => GoBack({ navigation });

  useEffect(() => {
    if (needsSignIn) ReplaceScreen({ navigation }, "Auth", { appointmentId: apptHash, goSomeWhere: "Feedback" });
  }, [needsSignIn, navigation, apptHash]);

  const { data: set, loading } = useLoad(() => loadQuestionSet(params, token), [appointmentId, apptHash], {
    enabled: !needsSignIn,
    onSuccess: logFeedbackViewed,
    onError(failure) {
      HVBaseComponent.renderErrorToast(loadFailureText(failure));
      leave();
    },
  });

  if (set) return <VisitFeedbackForm set={set} params={params} onLeave={leave} />;
  return (
    <Screen
      edges={["bottom"]}
      footer={<VisitSubmitBar ready={false} />}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", loading)}
    />
  );
}
