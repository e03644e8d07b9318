/*
 * Gives components typed access to the store. The narrower hooks select one value each, so a
 * component draws again only when that value changes, not on every action.
 */
import { useDispatch, useSelector } from "react-redux";

import type { AppDispatch, RootState } from "./store";

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** The signed-in user's record; empty while nobody is signed in. */
export const useUser = () => useAppSelector((state) => state.user.user);

export const useToken = () => useAppSelector((state) => state.user.user.token);

export const useSelectedLocation = () => useAppSelector((state) => state.appConfigReducer.location.selected_location);
