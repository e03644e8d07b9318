import { use, useState, useEffect, useEffectEvent } from "react";

import { getActiveCities } from "@/api/cities";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { CityRecord } from "@/model/city";
import { type SelectedLocation, getLocation } from "@/model/location";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { NOWHERE, NO_PLACE, OrderDetailContext, type UpdateData, regionOf } from "@/widgets/pharmacy/PharmacyProvider";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import type { Coordinates } from "@platform/position/types";

import { getCityWithGoogle } from "../delivery/places";
import type { FormErrors } from "./orderRules";

type Place = Coordinates | SelectedLocation;

/** The city that a place lies in, if orders are delivered there. Where its name cannot be had, the city stays. */
async function cityAround(place: Place) {
  const name = "latitude" in place ? await getCityWithGoogle(place.latitude, place.longitude) : getLocation(place);
  if (!name) return {};
  const { data: cities } = await getActiveCities();
  return { city: cities?.find((city) => city.name.toLowerCase() === name.toLowerCase()) };
}

/**
 * The order's fields: their first values, their errors, and the city that follows from a place. The patient is the one that an
 * earlier order was for, or else the user.
 */
export function useOrderDetailsForm(earlierPatient: string | undefined) {
  const { payload: entered, updateData } = use(OrderDetailContext);
  const user = useUser();
  const payload = {
    ...entered,
    patient_name: entered.patient_name ?? earlierPatient ?? user.name ?? "",
    phone: entered.phone ?? user.phone ?? "",
    region: regionOf(entered),
  };
  const location = useSelectedLocation();
  const [errors, setErrors] = useState<FormErrors>({});

  const update: UpdateData = (changes) => {
    setErrors((current) => Object.fromEntries(Object.entries(current).filter(([field]) => !(field in changes))));
    updateData(changes);
  };

  // A locality's id is not a city's, and a city that a search was widened to comes without one.
  const hasCityId = location.type === "city" && Boolean(location.id);
  const ownPlace = hasCityId || payload.city?.id ? undefined : location;
  // A spot on the map tells the city, even once another address is typed. A city that is chosen by hand takes the spot's place.
  const place = entered.region === NOWHERE ? ownPlace : entered.region;
  const cityLookup = useLoad(async () => (place ? cityAround(place) : {}), [place], {
    enabled: place !== undefined,
    onSuccess: update,
    onError: toastFailure,
  });

  function prefill() {
    // A field that was left empty shows its first value again.
    updateData({ patient_name: entered.patient_name || undefined, phone: entered.phone || undefined });
    // The city of a spot on the map is looked up, and orders may not be delivered there.
    if (!payload.city?.id && !place) updateData({ city: location });
  }
  const onChange = useEffectEvent(prefill);
  useEffect(() => onChange(), [user.token, location]);
  // An order has emptied the form, and a link leads back to it.
  useOnReturn(() => !payload.city && !payload.address && prefill());

  return {
    payload,
    update,
    errors,
    setErrors,
    findingCity: cityLookup.loading,
    onLocationPick: () => setErrors((current) => ({ ...current, address: undefined })),
    onCitySelect: (city: CityRecord) => update({ ...NO_PLACE, city }),
  };
}

export type OrderDetailsForm = ReturnType<typeof useOrderDetailsForm>;
