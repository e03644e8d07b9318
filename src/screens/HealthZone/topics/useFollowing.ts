import { getHealthZooneTopics, getUserSelectedCategories, postToSaveHealthzoneCategories } from "@/api/healthZone";
import { followedAmong, getSelectedCategories, joinedIds } from "@/model/healthZone";
import type { HealthZoneCategory } from "@/model/healthZone";
import { useAppSelector, useToken } from "@/state/hooks";
import { selectHealthzoneCategory } from "@/state/slices/healthzone";
import { currentUser, store } from "@/state/store";

/** The topics as the store has them. Only a signed-in user's choice also goes to the server. */
export function useFollowing() {
  const token = useToken();
  const { allCategories, topCategories } = useAppSelector((state) => state.healthzoneCategories);

  /** Goes on when the screen has closed. If the server does not take the choice, the `earlier` one comes back. */
  function save(earlier: HealthZoneCategory[], onFailed: (failure: unknown) => void) {
    const ids = joinedIds(followedAmong(store.getState().healthzoneCategories.allCategories));
    if (!token) return;
    postToSaveHealthzoneCategories(token, ids).catch((failure: unknown) => {
      if (currentUser().token !== token) return;
      store.dispatch(selectHealthzoneCategory({ data: earlier }));
      onFailed(failure);
    });
  }

  return { allCategories, topCategories, followed: followedAmong(allCategories), save };
}

/** Every topic, those that the user follows on the server first. */
export async function loadTopics(token: string | undefined) {
  const followed = token ? await getUserSelectedCategories(token) : [];
  const { categories, top_categories } = await getHealthZooneTopics();
  return { categories: getSelectedCategories(categories ?? [], followed), top_categories };
}
