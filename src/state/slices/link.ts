import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export type LinkState = { searchLink: string | null };

const initialState: LinkState = { searchLink: null };

export const linkSlice = createSlice({
  name: "link",
  initialState,
  reducers: {
    updateSearchLink(state, { payload }: PayloadAction<string | null>) {
      state.searchLink = payload;
    },
  },
});

export const { updateSearchLink } = linkSlice.actions;
