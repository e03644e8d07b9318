import { getHealthZooneTopics, getUserSelectedCategories, postToSaveHealthzoneCategories } from "@/api/healthZone";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import { followedAmong, getSelectedCategories, joinedIds } from "@/model/healthZone";
import type { HealthZoneCategory } from "@/model/healthZone";
import { useAppSelector, useToken } from "@/state/hooks";
import { selectHealthzoneCategory } from "@/state/slices/healthzone";
import { currentUser, store } from "@/state/store";

import { WENT_WRONG } from "../posts";

/** The topics as the store has them. Only a signed-in user's choice also goes to the server. */
export function useFollowing() {
  const token = useToken();
  const { allCategories, topCategories } = useAppSelector((state) => state.healthzoneCategories);

  /** Not tied to the screen. A choice that the server did not take is told of, and gives way to the `earlier` one. */
  async function save(earlier: HealthZoneCategory[]) {
    const ids = joinedIds(followedAmong(store.getState().healthzoneCategories.allCategories));
    if (!token) return;
    await postToSaveHealthzoneCategories(token, ids).catch((failure: unknown) => {
      if (currentUser().token !== token) return;
      toastFailureOr(WENT_WRONG)(failure);
      store.dispatch(selectHealthzoneCategory({ data: earlier }));
    });
  }

  return { allCategories, topCategories, followed: followedAmong(allCategories), save };
}

/** Every topic, those that the user follows on the server first. */
export async function loadTopics(token: string | undefined) {
  const followed = token ? await getUserSelectedCategories(token) : [];
  const { categories = [], top_categories } = await getHealthZooneTopics();
  return { categories: getSelectedCategories(categories, followed), top_categories };
}
