import { CommonActions, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { useToken } from "@/state/hooks";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/** Whether somebody is signed in. Otherwise `leave` runs as soon as the screen is in view. */
export function useSignInRequired(leave: () => void) {
  const signedIn = Boolean(useToken());
  const mustLeave = useScreenFocused() && !signedIn;
  const onMustLeave = useEffectEvent(leave);

  useEffect(() => {
    if (mustLeave) onMustLeave();
  }, [mustLeave]);

  return signedIn;
}

/** For the screens of a tab: sign-in opens over the tabs, and ends on this one. */
export function useTabSignInRequired(goSomeWhere: "appointmentsListing" | "medicalRecordsListing") {
  const navigation = useNavigation();
  const routes = [{ name: "BottomTabs" }, { name: "Auth", params: { goSomeWhere } }];
  return useSignInRequired(() => navigation.dispatch(CommonActions.reset({ index: 1, routes })));
}
