import { type SelectedLocation, isSameCity } from "@/model/location";

import { updateLocation } from "./slices/appConfig";
import { clearLabCart } from "./slices/labTest";
import { store } from "./store";

/** Stores the place that the user has chosen. The lab cart belongs to a city: its lab may not serve another. */
export function chooseLocation(place: SelectedLocation) {
  const { selected_location } = store.getState().appConfigReducer.location;
  if (!isSameCity(place, selected_location)) store.dispatch(clearLabCart());
  store.dispatch(updateLocation(place));
}
