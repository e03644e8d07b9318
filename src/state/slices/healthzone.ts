/*
 * Keeps the health topics, which of them the user has selected, and whether that choice still has
 * to reach the server. Lists that come as null or not at all are stored as empty ones, so readers
 * always find an array. The actions share two helpers, one for the choice and one for the top
 * categories.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import { isSameId } from "@/model/flags";
import type { HealthZoneCategory } from "@/model/healthZone";

export type HealthzoneState = {
  allCategories: HealthZoneCategory[];
  /**
   * Holds the same list as `top_categories`. Write both through `keepTopCategories`, or readers of
   * the two names will see different topics.
   */
  topCategories: HealthZoneCategory[];
  top_categories: HealthZoneCategory[];
  /** False while the user still has to pick topics. */
  showTopics: boolean;
  /** Whether the followed categories still have to be sent to the server. */
  needToUpdatedUserCats: boolean;
};

type Categories = HealthZoneCategory[] | null;
type Choice = { data?: Categories; shouldUpdate?: boolean };

const initialState: HealthzoneState = {
  allCategories: [],
  topCategories: [],
  top_categories: [],
  showTopics: false,
  needToUpdatedUserCats: true,
};

function keepTopCategories(state: HealthzoneState, categories: Categories | undefined) {
  state.topCategories = categories ?? [];
  state.top_categories = categories ?? [];
}

/**
 * Without `shouldUpdate` the choice counts as sent: the flag turns false, although it starts out
 * true.
 */
function keepChoice(state: HealthzoneState, { data, shouldUpdate }: Choice) {
  state.allCategories = data ?? [];
  state.needToUpdatedUserCats = Boolean(shouldUpdate);
}

export const healthzoneSlice = createSlice({
  name: "healthzone",
  initialState,
  reducers: {
    // Leaves `needToUpdatedUserCats` and `showTopics` as they were.
    setCategoryList(state, { payload }: PayloadAction<{ categories?: Categories; top_categories?: Categories }>) {
      state.allCategories = payload.categories ?? [];
      keepTopCategories(state, payload.top_categories);
    },
    selectHealthzoneCategory(state, { payload }: PayloadAction<Choice>) {
      keepChoice(state, payload);
    },
    // What the payload omits is reset, not kept: without `top_categories` both top lists become
    // empty, and without `showTopics` the flag turns false.
    setHealthZoneTopics(
      state,
      { payload }: PayloadAction<Choice & { showTopics?: boolean; top_categories?: Categories }>,
    ) {
      state.showTopics = Boolean(payload.showTopics);
      keepChoice(state, payload);
      keepTopCategories(state, payload.top_categories);
    },
    toggleCategoryById(state, { payload }: PayloadAction<HealthZoneCategory["category_id"]>) {
      const category = state.allCategories.find(({ category_id }) => isSameId(category_id, payload));
      // An unknown id changes nothing. A toggle does not touch `needToUpdatedUserCats`; that takes
      // a later action with `shouldUpdate`.
      if (category) category.selected = !category.selected;
    },
    // Used at sign-out. The flag for sending the topics is true again for the next user.
    forgetHealthzoneChoice: () => initialState,
    setShowHealthzoneAllCategoryScreen(state, { payload }: PayloadAction<boolean>) {
      state.showTopics = payload;
    },
  },
});

export const {
  setCategoryList,
  selectHealthzoneCategory,
  setHealthZoneTopics,
  toggleCategoryById,
  forgetHealthzoneChoice,
  setShowHealthzoneAllCategoryScreen,
} = healthzoneSlice.actions;
