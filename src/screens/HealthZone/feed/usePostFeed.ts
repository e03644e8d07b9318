/*
 * Holds which category of a feed is chosen and feeds that choice to a paged list of posts. A
 * change of category ids or a chip press changes the list's dependencies, which start it over.
 */
import { useState } from "react";

import { getHealthZoneArticals } from "@/api/healthZone";
import { type HealthZoneCategory, joinedIds } from "@/model/healthZone";
import { usePagedList } from "@foundation/loading/usePagedList";

import { logCategory } from "../healthZoneEvents";

export const ALL: HealthZoneCategory = { category_id: "", category_name: "All" };

/** The posts of some categories, narrowed to one by its chip. Other categories start it over at "All". */
export function usePostFeed(categories: HealthZoneCategory[]) {
  const allIds = joinedIds(categories);
  // The ids the choice was made among are stored with it, so a choice from an older set can be
  // recognised.
  const [chosen, setChosen] = useState({ among: allIds, category: ALL, presses: 0 });
  // Setting state while rendering makes React render again at once with the reset choice, before
  // the old one reaches the screen. The condition is false on that second pass, which ends the
  // loop.
  if (chosen.among !== allIds) setChosen({ among: allIds, category: ALL, presses: 0 });
  // A category with a falsy id gives way to the joined ids of the whole set.
  const ids = chosen.category.category_id || allIds;

  async function fetchPage(page: number) {
    const items = await getHealthZoneArticals(page, ids);
    // The list ends at the first empty page: if pages 1 and 2 bring posts and page 3 none, three
    // requests are made.
    return { items, hasMore: items.length > 0 };
  }

  return {
    categories,
    chosen: chosen.category,
    list: usePagedList(fetchPage, [ids, chosen.presses], { enabled: allIds !== "", keyOf: ({ ID }) => ID }),
    choose(category: HealthZoneCategory) {
      // Counting presses changes the dependencies even when the same chip is pressed again, so
      // that press reloads the list.
      setChosen({ among: allIds, category, presses: chosen.presses + 1 });
      logCategory(category);
    },
  };
}

export type PostFeed = ReturnType<typeof usePostFeed>;
