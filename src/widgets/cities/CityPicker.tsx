import { useNavigation } from "@react-navigation/native";
import type { ComponentProps, ReactElement } from "react";

import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import type { ServerId } from "@/model/flags";

import { CityRow, type CityRowContent } from "./CityRow";
import { LocationSearchBar, type CitySearch } from "./LocationSearchBar";
import { PICKER_LOOKS, type PickerLook } from "./pickerLooks";
import { UseCurrentLocationRow } from "./UseCurrentLocationRow";

type Props<City> = {
  look: PickerLook;
  search: CitySearch;
  /** Offers the city of the phone's position. */
  currentLocation?: { loading: boolean; onPress: () => void };
  hideHeading?: boolean;
  list: ComponentProps<typeof PagedList<City>>["list"];
  skeleton?: ReactElement;
  empty?: ReactElement | null;
  /** What a row shows, where that is more than the city's name. */
  describe?: (city: City) => Partial<CityRowContent>;
  /** Stores the choice and closes the screen. */
  onChoose: (city: City) => void;
};

/** The page on which a city is chosen. Where the cities come from, and where the choice goes, is up to the screen. */
export function CityPicker<City extends { id?: ServerId; name: string; type?: string }>({
  look,
  search,
  currentLocation,
  hideHeading = false,
  describe,
  onChoose,
  ...listProps
}: Props<City>) {
  const navigation = useNavigation();
  const { header, heading, list } = PICKER_LOOKS[look];

  function choose(city: City) {
    // A second tap while the page slides away would change the choice, and close the screen beneath as well.
    if (navigation.isFocused()) onChoose(city);
  }

  return (
    <Screen header={header}>
      <LocationSearchBar look={look} {...search} />
      {currentLocation && <UseCurrentLocationRow look={look} {...currentLocation} />}
      {!hideHeading && heading}
      <PagedList
        {...listProps}
        refreshable={false}
        keyOf={({ type, id }) => `${type}-${id}`}
        renderItem={(city) => (
          <CityRow look={look} name={city.name} {...describe?.(city)} onPress={() => choose(city)} />
        )}
        contentContainerStyle={list}
      />
    </Screen>
  );
}
