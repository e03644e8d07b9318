/*
 * Draws the coloured band above the search, with the way back, the selected location and the query
 * field. It keeps no query of its own: typed text goes up through `onChangeQuery` and comes back
 * as `query`, so clearing is just sending up an empty string. The location comes from the app's
 * state, and its pill leads to "SetLocation".
 */
import { useNavigation } from "@react-navigation/native";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import CircleX from "lucide-react-native/icons/circle-x";
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { HeaderPill } from "@/components/buttons/HeaderPill";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import { useSelectedLocation } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

import { labelOf } from "./location/places";
import { SearchField } from "./SearchField";

/**
 * Exported so that the screen can give the status bar the same colour as the band below it.
 */
export const HEADER_COLOR = Colors.background.primary.secondary;
const WHITE = Colors.content.additional.white;

type Props = { query: string; onChangeQuery: (text: string) => void };

export function SearchHeader({ query, onChangeQuery }: Props) {
  // The navigation helpers are passed an object holding `navigation`; this one serves both the
  // back button and the pill.
  const screen = { navigation: useNavigation() };
  const place = useSelectedLocation();

  return (
    <View style={styles.band}>
      <View style={styles.row}>
        <Touchable label="Back" onPress={() => GoBack(screen)}>
          <ArrowLeft size={22} color={WHITE} />
        </Touchable>
        <AppText role="heading" variant="h2Medium" color={WHITE} style={styles.title}>
          Search
        </AppText>
        <HeaderPill
          icon={MapPin}
          text={labelOf(place)}
          hint="Changes the location"
          backgroundColor={Colors.background.primary.default}
          onPress={() => NavigateTo(screen, "SetLocation")}
        />
      </View>
      <SearchField
        value={query}
        onChangeText={onChangeQuery}
        placeholder="Find Doctors, Specialties, Disease and Hospit..."
        trailing={
          query !== "" && (
            <Touchable label="Clear" onPress={() => onChangeQuery("")}>
              <CircleX size={20} color={Colors.content.gray.secondary} />
            </Touchable>
          )
        }
      />
    </View>
  );
}

/**
 * The title grows to push the pill to the far edge, and doesn't shrink, so a long place name can't
 * squeeze the word "Search".
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: HEADER_COLOR },
  row: { flexDirection: "row", alignItems: "center", gap: 14, height: 56 },
  title: { flexGrow: 1, flexShrink: 0 },
});
