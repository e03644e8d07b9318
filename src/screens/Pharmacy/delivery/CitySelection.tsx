import { use, useState } from "react";
import { StyleSheet } from "react-native";

import { getActiveCities } from "@/api/cities";
import { SearchBox } from "@/components/fields/SearchBox";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { CityRecord } from "@/model/city";
import type { ScreenProps } from "@/navigation/routeParams";
import { useLoad } from "@foundation/loading/useLoad";

import { OrderDetailContext } from "../PharmacyProvider";
import { PlaceRow } from "./PlaceRow";

export function CitySelection({ navigation, route: { params } }: ScreenProps<"CitySelection">) {
  const { updateData } = use(OrderDetailContext);
  const cities = useLoad(getActiveCities, []);
  const [search, setSearch] = useState("");
  const items = (cities.data?.data ?? []).filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));

  function onSelect(city: CityRecord) {
    updateData({ city });
    params.onCitySelect?.(city);
    navigation.goBack();
  }

  return (
    <Screen header={<PharmacyHeader title="Search City" />}>
      <SearchBox placeholder="Search for city" value={search} onChangeText={setSearch} containerStyle={styles.search} />
      <CustomFontTextView role="heading" variant="strong" style={styles.heading}>
        Top Cities
      </CustomFontTextView>
      <PagedList
        list={{ ...cities, items }}
        refreshable={false}
        keyOf={({ id }) => id}
        renderItem={(city) => <PlaceRow name={city.name} onPress={() => onSelect(city)} />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16 },
  heading: { margin: 16, marginBottom: 4, color: ClassicColors.subtitle_color },
});
