/*
 * Keeps the place that the user has chosen and the settings of the search server. Both are stored
 * with the state tree and so survive a restart.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import type { SelectedLocation } from "@/model/location";
import type { SearchServerConfig } from "@/model/search";
import { CITY, DEFAULT_CITY } from "@/services/constants";

export type AppConfigState = {
  location: { selected_location: SelectedLocation; change_location_banner_visited: boolean };
  /**
   * Null until a configuration arrives. `restoreTree` accepts any stored value here, because the
   * initial one is null.
   */
  typesense_configs: SearchServerConfig | null;
};

const initialState: AppConfigState = {
  location: { selected_location: { name: DEFAULT_CITY, id: 1, type: CITY }, change_location_banner_visited: false },
  typesense_configs: null,
};

export const appConfigSlice = createSlice({
  name: "appConfig",
  initialState,
  reducers: {
    /** For `chooseLocation`, which also minds the lab cart. */
    updateLocation(state, { payload }: PayloadAction<SelectedLocation>) {
      // Replaces the whole object, so choosing a place also marks the banner as visited.
      state.location = { selected_location: payload, change_location_banner_visited: true };
    },
    updateTypesenseConfigs(state, { payload }: PayloadAction<SearchServerConfig>) {
      state.typesense_configs = payload;
    },
  },
});

export const { updateLocation, updateTypesenseConfigs } = appConfigSlice.actions;
