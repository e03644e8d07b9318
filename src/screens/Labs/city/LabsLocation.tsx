import { useState } from "react";

import { IC_NO_CITY_LOCALITY } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { CityPicker } from "@/widgets/cities/CityPicker";

import { useLabCity } from "./useLabCity";

/** Chooses the city of the labs and the partner pharmacies, which follow the stored location. */
export function LabsLocation() {
  const [search, setSearch] = useState("");
  const { list, isStored, commitCity, locate } = useLabCity(search);

  return (
    <CityPicker
      look="labs"
      search={{ value: search, onChangeText: setSearch }}
      currentLocation={{ loading: locate.busy, onPress: () => locate.run() }}
      hideHeading={search.trim() !== ""}
      list={list}
      skeleton={<AppText color={Colors.content.gray.secondary}>Loading cities…</AppText>}
      empty={
        <NoResultFoundComponent img={IC_NO_CITY_LOCALITY} text="No results found" subText="Search for another city" />
      }
      describe={(city) => ({ selected: isStored(city) })}
      onChoose={commitCity}
    />
  );
}
