/*
 * Gives the children the app's own store, shared with code that imports it directly.
 */
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";

import { store } from "@/state/store";

export const WithStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
