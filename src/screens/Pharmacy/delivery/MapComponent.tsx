/*
 * Lets the user choose a delivery spot by moving a map under a fixed pin, by searching or by
 * asking for the current position. useMapPicker holds the region, its address and the suggestions;
 * the map reports where it comes to rest, and the picker moves the map through a ref. This screen
 * writes nothing to the order until the footer button is pressed.
 */
import LocateFixed from "lucide-react-native/icons/locate-fixed";
import MapPin from "lucide-react-native/icons/map-pin";
import { use, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { SearchBox } from "@/components/fields/SearchBox";
import { ButtonBar } from "@/components/layout/ButtonBar";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { CityRow } from "@/widgets/cities/CityRow";
import { OrderDetailContext } from "@/widgets/pharmacy/PharmacyProvider";
import { MapView } from "@platform/map";
import type { MapHandle } from "@platform/map/types";

import { useMapPicker } from "./useMapPicker";

/**
 * Used for the icon and for the padding below it, so both must change together. In a map 400 high,
 * the padding leaves 356 to centre in, the icon spans 156 to 200, and its lower edge lies on the
 * middle.
 */
const PIN_SIZE = 44;
/** More suggestions than this reach down to the pin. */
const CLEAR_OF_PIN = 4;

export function MapComponent({ navigation, route: { params } }: ScreenProps<"Map">) {
  const { updateData } = use(OrderDetailContext);
  const map = useRef<MapHandle>(null);
  // The ref is read when the picker moves, not when this line runs; until the map is mounted it is
  // null and the move is skipped.
  const picker = useMapPicker((region) => map.current?.moveTo(region));
  const { region, address, suggestions } = picker;

  function select() {
    // The address is that of the spot under the pin, not the text typed in the search box. The
    // region's deltas are left out of the order, while the callback below gets the whole region.
    updateData({ address, region: { latitude: region.latitude, longitude: region.longitude }, regionAddress: address });
    params.onLocationPick?.(region);
    navigation.goBack();
  }

  return (
    <Screen
      header={<PharmacyHeader title="Detect location" />}
      footer={<ButtonBar text="Select Location" disabled={!picker.text || !address} onPress={select} />}
    >
      <View style={styles.searchRow}>
        <SearchBox
          placeholder="Search for a location"
          value={picker.text}
          onChangeText={picker.setText}
          containerStyle={styles.fill}
        />
        <IconButton
          icon={LocateFixed}
          label="Use current location"
          color={picker.locating ? ClassicColors.app_light_gray : ClassicColors.link_color}
          onPress={picker.locate}
        />
      </View>
      <View style={styles.fill}>
        <MapView ref={map} initialRegion={region} onReady={picker.onReady} onRest={picker.rest} />
        {suggestions.length <= CLEAR_OF_PIN && (
          <View style={styles.centre}>
            <MapPin size={PIN_SIZE} strokeWidth={1.5} color={ClassicColors.white} fill={ClassicColors.link_color} />
          </View>
        )}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.suggestions}>
          {suggestions.map((place, index) => (
            <CityRow key={index} look="delivery" name={place.formatted_address} onPress={() => picker.pick(place)} />
          ))}
        </ScrollView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  searchRow: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16, paddingBottom: 12 },
  // The pin's tip marks the centre.
  centre: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: PIN_SIZE,
    pointerEvents: "none",
  },
  suggestions: { position: "absolute", top: 0, left: 0, right: 0, maxHeight: "100%" },
});
