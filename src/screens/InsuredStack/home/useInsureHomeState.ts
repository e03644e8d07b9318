import { failureText, isOffline } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { useAppDispatch, useToken } from "@/state/hooks";
import { setUser } from "@/state/slices/user";
import { currentUser } from "@/state/store";
import { useLoad } from "@foundation/loading/useLoad";
import { useRefocus } from "@foundation/screen/useRefocus";
import { log } from "@platform/log";

import { type InsuredHome, loadInsuredHome } from "./loadInsuredHome";
import { userWithPlan } from "./userWithPlan";

/** Loads the home on every visit, and keeps the user's record in step with the plan in use. */
export function useInsureHomeState() {
  const dispatch = useAppDispatch();
  const token = useToken();

  const { data, error, pending, refreshing, refresh } = useLoad(load, [], {
    enabled: Boolean(token),
    onSuccess(home) {
      dispatch(setUser(userWithPlan(currentUser(), home)));
      if (home.tilesFailure && home.homescreenData) reportFailure(home.tilesFailure);
    },
    onError: reportFailure,
  });

  function load(): Promise<InsuredHome> {
    return loadInsuredHome(token, data);
  }

  /** With nothing to show, the screen itself says what went wrong. */
  function reportFailure(failure: unknown): void {
    log.debug("The insured home did not load:", failureText(failure));
    if (data && !isOffline(failure)) HVBaseComponent.renderErrorToast(failureText(failure));
  }

  useRefocus(refresh);

  const failure = data?.homescreenData ? undefined : (data?.tilesFailure ?? error);
  return {
    home: data,
    loading: !data && pending,
    failure: pending ? undefined : failure,
    busy: pending,
    isRefreshing: refreshing,
    onRefresh: refresh,
  };
}
