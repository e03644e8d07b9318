import LocateFixed from "lucide-react-native/icons/locate-fixed";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { IC_NO_CITY_LOCALITY } from "@/assets/imageAssets";
import { Loader } from "@/components/feedback/Loader";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { LabCity } from "@/model/lab";
import { outlined } from "@/widgets/checkout/OutlinedCard";
import { Touchable } from "@foundation/press/Touchable";

import { LabSearchField } from "../parts/LabSearchField";
import { labStyles } from "../parts/labStyles";
import { useCityPicker } from "./useCityPicker";

const { gray, primary } = Colors.content;

/** Chooses the city of the labs and the partner pharmacies, which follow the stored location. */
export function LabsLocation() {
  const [search, setSearch] = useState("");
  const { list, isStored, commitCity, locate } = useCityPicker(search);

  return (
    <Screen header={<FormHeader title="Search Location" />}>
      <LabSearchField
        placeholder="Search locality or City"
        autoCapitalize="words"
        value={search}
        onSearch={setSearch}
      />
      <UseCurrentLocationRow loading={locate.busy} onPress={() => locate.run()} />
      <PagedList
        list={list}
        refreshable={false}
        keyOf={({ id }) => id}
        header={
          search.trim() ? null : (
            <AppText variant="body3Medium" color={gray.secondary} style={labStyles.spaced}>
              Top Cities
            </AppText>
          )
        }
        skeleton={<AppText color={gray.secondary}>Loading cities…</AppText>}
        empty={
          <NoResultFoundComponent img={IC_NO_CITY_LOCALITY} text="No results found" subText="Search for another city" />
        }
        renderItem={(city) => <CityRow item={city} selected={isStored(city)} onPress={commitCity} />}
        contentContainerStyle={labStyles.list}
      />
    </Screen>
  );
}

function UseCurrentLocationRow({ loading, onPress }: { loading: boolean; onPress: () => void }) {
  return (
    <Touchable
      label="Use current location"
      disabled={loading}
      onPress={onPress}
      style={[outlined.spread, styles.current]}
    >
      <AppText variant="body2Medium" color={primary.default}>
        Use Current Location
      </AppText>
      {loading ? <Loader color={primary.default} /> : <LocateFixed size={20} color={primary.default} />}
    </Touchable>
  );
}

function CityRow({ item, selected, onPress }: { item: LabCity; selected: boolean; onPress: (city: LabCity) => void }) {
  return (
    <Touchable
      selected={selected}
      onPress={() => onPress(item)}
      style={[outlined.box, styles.city, selected && labStyles.chosen]}
    >
      <AppText variant="body3Medium" numberOfLines={1}>
        {item.name}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  current: { minHeight: 44, marginHorizontal: 16, marginBottom: 12 },
  city: { marginBottom: 8, paddingVertical: 14 },
});
