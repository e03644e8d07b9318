/*
 * Lists the cities fetched by usePharmacyServices, narrowed by the search text, and writes the
 * chosen one into the order through the context before it returns to the previous screen.
 */
import { use, useState } from "react";

import type { CityRecord } from "@/model/city";
import type { ScreenProps } from "@/navigation/routeParams";
import { citiesMatching } from "@/widgets/cities/citiesMatching";
import { CityPicker } from "@/widgets/cities/CityPicker";
import { OrderDetailContext } from "@/widgets/pharmacy/PharmacyProvider";

import { usePharmacyServices } from "./usePharmacyServices";

/** Chooses the city that an order is delivered in. The stored location stays as it is. */
export function CitySelection({ navigation, route: { params } }: ScreenProps<"CitySelection">) {
  const { updateData } = use(OrderDetailContext);
  const { citiesData } = usePharmacyServices();
  const [search, setSearch] = useState("");

  // The order is updated first, then the optional callback from the route's parameters runs, and
  // going back comes last.
  function onSelect(city: CityRecord) {
    updateData({ city });
    params.onCitySelect?.(city);
    navigation.goBack();
  }

  return (
    <CityPicker
      look="delivery"
      search={{ value: search, onChangeText: setSearch }}
      list={{ ...citiesData, items: citiesMatching(citiesData.data, search) }}
      onChoose={onSelect}
    />
  );
}
