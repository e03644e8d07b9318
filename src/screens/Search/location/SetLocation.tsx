/*
 * Lets the user pick a place from the top cities, from a search or by the phone's position, and
 * stores the pick as the selected location. The text in the field decides which source feeds the
 * list: a searchable query shows the search results, a shorter one the top cities. A pressed row
 * and a city found by position both end in `choose`, which stores the place and then goes back.
 */
import { Keyboard } from "react-native";

import { IC_NO_CITY_LOCALITY } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { useFieldFocus } from "@/components/fields/useFieldFocus";
import type { SelectedLocation } from "@/model/location";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { LOCALITY } from "@/services/constants";
import { capitalize } from "@/services/texts/text";
import { chooseLocation } from "@/state/chooseLocation";
import { useSelectedLocation } from "@/state/hooks";
import { CityPicker } from "@/widgets/cities/CityPicker";
import { LocationSkeleton } from "@/widgets/cities/CityRow";
import { useBackKey } from "@foundation/screen/useBackKey";

import { isSearchable } from "../searchText";
import { isChosen, labelOf } from "./places";
import { useCurrentCity } from "./useCurrentCity";
import { usePlaceSearch, useTopCities } from "./usePlaces";

/** Chooses the city or locality in which Home, the search and the doctor listings work. */
export function SetLocation({ navigation }: ScreenProps<"SetLocation">) {
  const chosen = useSelectedLocation();
  const topCities = useTopCities();
  const search = usePlaceSearch();
  const [fieldFocused, focusHandlers] = useFieldFocus();
  useBackKey(() => Keyboard.dismiss(), fieldFocused);

  function choose(place: SelectedLocation) {
    chooseLocation(place);
    GoBack({ navigation });
  }

  const currentLocation = useCurrentCity((city) => {
    // Just the loaded top cities can be chosen this way. For another name, or while that list is
    // still empty, `place` is undefined and nothing happens.
    const place = topCities.places.find(({ name }) => name === city);
    // Finding the position takes time, and the user may have left meanwhile. Without the focus
    // check, `choose` would then change the location and navigate from under another screen.
    if (place && navigation.isFocused()) choose(place);
  });

  const searching = isSearchable(search.query);
  const { places, loading, error, reload } = searching ? search : topCities;
  // The top cities are all of type `CITY`, so a chosen locality is put in front to keep the
  // current choice visible. With Clifton in Karachi chosen, the list starts with Clifton, followed
  // by the cities.
  const shown = !searching && chosen.type === LOCALITY ? [chosen, ...places] : places;

  return (
    <CityPicker
      look="search"
      search={{ ...focusHandlers, value: search.query, onChangeText: search.changeQuery }}
      currentLocation={currentLocation}
      list={{ items: error ? [] : shown, loading, error, reload }}
      skeleton={<LocationSkeleton />}
      empty={
        searching ? (
          <NoResultFoundComponent
            img={IC_NO_CITY_LOCALITY}
            text="No results found"
            subText="This almost never happens"
          />
        ) : null
      }
      describe={(place) => ({
        name: labelOf(place),
        caption: searching ? capitalize(place.type) : undefined,
        selected: isChosen(place, chosen),
      })}
      onChoose={choose}
    />
  );
}
