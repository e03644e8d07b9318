import { combineReducers } from "@reduxjs/toolkit";

import { appConfigSlice } from "./slices/appConfig";
import { appSettingsSlice } from "./slices/appSettings";
import { bookingSlice } from "./slices/booking";
import { cartSlice } from "./slices/cart";
import { healthzoneSlice } from "./slices/healthzone";
import { labTestSlice } from "./slices/labTest";
import { linkSlice } from "./slices/link";
import { medicalRecordSlice } from "./slices/medicalRecord";
import { userSlice } from "./slices/user";

type CallNotificationState = { notification: null; connecting: false };
type TypesenseState = { config: null };
type RemoteConfigState = Record<string, never>;

/** A slice that no action changes, but that stored trees carry. */
function fixed<State>(initialState: State) {
  return (state = initialState) => state;
}

/** The keys are also those of the stored tree: renaming one loses what phones hold under it. */
export const rootReducer = combineReducers({
  user: userSlice.reducer,
  medicalRecord: medicalRecordSlice.reducer,
  AppSettings: appSettingsSlice.reducer,
  healthzoneCategories: healthzoneSlice.reducer,
  callNotification: fixed<CallNotificationState>({ notification: null, connecting: false }),
  typesenseReducers: fixed<TypesenseState>({ config: null }),
  linkReducer: linkSlice.reducer,
  appConfigReducer: appConfigSlice.reducer,
  labTestReducer: labTestSlice.reducer,
  remoteConfigReducer: fixed<RemoteConfigState>({}),
  cart: cartSlice.reducer,
  booking: bookingSlice.reducer,
});
