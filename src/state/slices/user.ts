import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";

export type UserState = {
  /** Empty while nobody is signed in. */
  user: UserRecord;
  name: string;
  email: string;
  age: string;
  gender: string;
  /** Who signed out last. */
  lastId?: ServerId;
};

const initialState: UserState = { user: {}, name: "", email: "", age: "", gender: "" };

export const userSlice = createSlice({
  name: "user",
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<UserRecord>) {
      state.user = payload;
    },
    /**
     * A reply that comes after the sign-out finds nobody to add to, and one without a token leaves the user signed in. One that
     * says nothing new keeps the record itself, so that nothing is drawn or stored again.
     */
    mergeUser(state, { payload }: PayloadAction<UserRecord>) {
      const { token } = state.user;
      if (token) Object.assign(state.user, payload, { token: payload.token || token });
    },
    /** Also drops the details beside the record, which are the user's as well. */
    removeUser: ({ user, lastId }) => ({ ...initialState, lastId: user.ID ?? lastId }),
    setName(state, { payload }: PayloadAction<string>) {
      state.name = payload;
    },
    setEmail(state, { payload }: PayloadAction<string>) {
      state.email = payload;
    },
    setAge(state, { payload }: PayloadAction<string>) {
      state.age = payload;
    },
    setGender(state, { payload }: PayloadAction<string>) {
      state.gender = payload;
    },
  },
});

export const { setUser, mergeUser, removeUser, setName, setEmail, setAge, setGender } = userSlice.actions;
