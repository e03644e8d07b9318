import { Keyboard, StyleSheet, View } from "react-native";

import { IC_NO_CITY_LOCALITY } from "@/assets/imageAssets";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { useFieldFocus } from "@/components/fields/useFieldFocus";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import type { SelectedLocation } from "@/model/location";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { LOCALITY } from "@/services/constants";
import { useAppDispatch, useSelectedLocation } from "@/state/hooks";
import { updateLocation } from "@/state/slices/appConfig";
import { useBackKey } from "@foundation/screen/useBackKey";

import { Heading } from "../Heading";
import { SearchField } from "../SearchField";
import { isSearchable } from "../searchText";
import { CurrentLocationRow } from "./CurrentLocationRow";
import { LocationSkeleton, PlaceList } from "./PlaceList";
import { usePlaceSearch, useTopCities } from "./usePlaces";

export function SetLocation({ navigation }: ScreenProps<"SetLocation">) {
  const dispatch = useAppDispatch();
  const chosen = useSelectedLocation();
  const topCities = useTopCities();
  const search = usePlaceSearch();
  const [fieldFocused, focusHandlers] = useFieldFocus();
  useBackKey(() => Keyboard.dismiss(), fieldFocused);

  function choose(place: SelectedLocation | undefined) {
    // A second tap while the screen slides away would close the one beneath as well.
    if (!place || !navigation.isFocused()) return;
    dispatch(updateLocation(place));
    GoBack({ navigation });
  }

  function renderPlaces() {
    const searching = isSearchable(search.query);
    const { places, loading, error, reload } = searching ? search : topCities;
    if (loading) return <LocationSkeleton />;
    if (error) return <LoadFailure error={error} onRetry={reload} />;
    if (!searching)
      return <PlaceList places={chosen.type === LOCALITY ? [chosen, ...places] : places} onChoose={choose} />;
    if (places.length > 0) return <PlaceList places={places} showTypes onChoose={choose} />;
    return (
      <NoResultFoundComponent img={IC_NO_CITY_LOCALITY} text="No results found" subText="This almost never happens" />
    );
  }

  return (
    <Screen header={<FormHeader title="Search Location" headerContainer={styles.header} />}>
      <View style={styles.top}>
        <SearchField
          {...focusHandlers}
          value={search.query}
          onChangeText={search.changeQuery}
          placeholder="Search locality or City"
        />
        <CurrentLocationRow onCityFound={(city) => choose(topCities.places.find(({ name }) => name === city))} />
        <Heading>Top Cities</Heading>
      </View>
      {renderPlaces()}
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  top: { gap: 16, paddingTop: 4, paddingHorizontal: 16 },
});
