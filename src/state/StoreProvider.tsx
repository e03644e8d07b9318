import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";

import { type Identity, IdentityContext } from "@foundation/loading/identity";

import { currentUser, store } from "./store";

const signedInUser: Identity = {
  session: () => currentUser().token,
  userId: () => currentUser().ID?.toString(),
  subscribe: store.subscribe,
};

/** Hands the store to the screens, and its signed-in user to the load hooks. */
export const StoreProvider = ({ onFailedAction, children }: PropsWithChildren<Pick<Identity, "onFailedAction">>) => (
  <Provider store={store}>
    <IdentityContext value={{ ...signedInUser, onFailedAction }}>{children}</IdentityContext>
  </Provider>
);
