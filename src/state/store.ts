import { isSameId } from "@/model/flags";
import type { UserRecord } from "@/model/user";

import { createStore } from "./createStore";
import type { rootReducer } from "./rootReducer";

export const { store, persistor } = createStore();

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;

/** The signed-in user at this moment, for code outside components; empty while nobody is signed in. */
export const currentUser = () => store.getState().user.user;

/** Whether this is still the user who is signed in, be it in a newer session. */
export const isSignedIn = ({ ID }: UserRecord) => isSameId(currentUser().ID, ID);
