/*
 * Decides between the feed and the topic picker each time the screen gains focus. The token starts
 * a request for the followed topics, a non-empty answer sets a flag in the store, and that flag
 * picks what is drawn once loading ends.
 */
import { Refusal } from "@/api/core/failures";
import { getUserSelectedCategories } from "@/api/healthZone";
import { toastFailure } from "@/components/feedback/toastFailure";
import { Screen } from "@/components/layout/Screen";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useAppDispatch, useAppSelector, useToken } from "@/state/hooks";
import { setShowHealthzoneAllCategoryScreen } from "@/state/slices/healthzone";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import { PostListing } from "./feed/PostListing";
import { HealthZoneListLoader } from "./lists/loaders";
import { HealthZoneTopics } from "./topics/HealthZoneTopics";

/** The feed for whoever has chosen topics, here or on another phone; the topic picker for the others. */
export function Healthzone(screen: ScreenProps<"HealthZone">) {
  const token = useToken();
  const dispatch = useAppDispatch();
  const showTopics = useAppSelector((state) => state.healthzoneCategories.showTopics);

  const focused = useScreenFocused();
  const chosen = useLoad(() => getUserSelectedCategories(token), [], {
    // Every return asks again, and builds the content anew.
    enabled: Boolean(token) && focused,
    // An empty answer leaves the flag as it is, so a choice already recorded in the store still
    // leads to the feed.
    onSuccess: (followed) => followed.length > 0 && dispatch(setShowHealthzoneAllCategoryScreen(true)),
    onError(failure) {
      // A refusal keeps the reader here, with the stored flag deciding; other failures show a
      // toast and go back.
      if (failure instanceof Refusal) return;
      toastFailure(failure);
      GoBack(screen);
    },
  });

  if (chosen.loading)
    return (
      <Screen>
        <HealthZoneListLoader />
      </Screen>
    );
  return showTopics ? <PostListing /> : <HealthZoneTopics {...screen} />;
}
