/*
 * Keeps settings, and the ids and test types of a partner lab, for the screens to read. Each
 * action replaces its field whole and merges nothing, so a payload has to be complete.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import type { PartnerLabTestType } from "@/model/lab";

export type AppSettingsState = {
  /**
   * The length is undefined until settings arrive, and again after a payload that lacks it.
   */
  settings: { corporatePackagesLength?: number };
  /** The hospital ids of the partner lab, whose bookings ask for test types. */
  dazizidaLabIds: (number | string)[];
  dazizidaLabTestTypes: PartnerLabTestType[];
};

/**
 * The empty lists also serve `restoreTree`, which puts them in place of a stored value that is no
 * array.
 */
const initialState: AppSettingsState = { settings: {}, dazizidaLabIds: [], dazizidaLabTestTypes: [] };

export const appSettingsSlice = createSlice({
  name: "appSettings",
  initialState,
  reducers: {
    setAppSettings(state, { payload }: PayloadAction<AppSettingsState["settings"]>) {
      state.settings = payload;
    },
    setDazizidaLabIds(state, { payload }: PayloadAction<AppSettingsState["dazizidaLabIds"]>) {
      state.dazizidaLabIds = payload;
    },
    setDazizidaLabTestTypes(state, { payload }: PayloadAction<PartnerLabTestType[]>) {
      state.dazizidaLabTestTypes = payload;
    },
  },
});

export const { setAppSettings, setDazizidaLabIds, setDazizidaLabTestTypes } = appSettingsSlice.actions;
