import { use, useState, useEffect, useEffectEvent } from "react";

import { getActiveCities } from "@/api/cities";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { CityRecord } from "@/model/city";
import { getLocation } from "@/model/location";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import type { Coordinates } from "@platform/position/types";

import { getCityWithGoogle } from "../delivery/places";
import { NOWHERE, OrderDetailContext, type UpdateData } from "../PharmacyProvider";
import type { FormErrors } from "./orderRules";

async function activeCityNamed(name: string) {
  const { data: cities = [] } = await getActiveCities();
  return cities.find((city) => city.name.toLowerCase() === name.toLowerCase());
}

/** The order's fields: their first values, their errors, and the city that follows from a place. */
export function useOrderDetailsForm() {
  const { payload, updateData } = use(OrderDetailContext);
  const user = useUser();
  const location = useSelectedLocation();
  const [errors, setErrors] = useState<FormErrors>({});

  const update: UpdateData = (changes) => {
    setErrors((current) => Object.fromEntries(Object.entries(current).filter(([field]) => !(field in changes))));
    updateData(changes);
  };

  const cityLookup = useAction(
    async (findName: () => Promise<string | undefined>) => {
      const name = await findName();
      return name ? { city: await activeCityNamed(name) } : {};
    },
    { onSuccess: update, onError: toastFailure },
  );

  const prefill = useEffectEvent(() => {
    updateData({ patient_name: payload.patient_name || (user.name ?? ""), phone: payload.phone || (user.phone ?? "") });
    if (payload.city?.id) return;
    // A locality's id is not a city's.
    if (location?.type === "locality") cityLookup.run(async () => getLocation(location));
    else updateData({ city: location });
  });
  useEffect(() => prefill(), [user.token]);

  return {
    payload,
    update,
    errors,
    setErrors,
    findingCity: cityLookup.busy,
    onLocationPick({ latitude, longitude }: Coordinates) {
      setErrors((current) => ({ ...current, address: undefined }));
      cityLookup.run(() => getCityWithGoogle(latitude, longitude));
    },
    onCitySelect: (city: CityRecord) => update({ city, address: "", region: NOWHERE }),
  };
}

export type OrderDetailsForm = ReturnType<typeof useOrderDetailsForm>;
