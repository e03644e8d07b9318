/*
 * Draws a scrollable list of places with the stored selection highlighted, and a pulsing
 * placeholder with the same row shape. The list reads the current selection from app state itself,
 * while a press only reports the place through `onChoose`, so storing it is up to the caller. Both
 * components share the `rows` and `row` styles, so a change of height or spacing reaches the list
 * and its placeholder together.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { SelectedLocation } from "@/model/location";
import { capitalize } from "@/services/texts/text";
import { useSelectedLocation } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { isChosen, labelOf } from "./places";

type Props = { places: SelectedLocation[]; showTypes?: boolean; onChoose: (place: SelectedLocation) => void };

/**
 * Row keys join type and id, so a city and a locality with the same id stay distinct. Taps persist
 * as "handled" so that a press on a row counts while the keyboard is open, instead of only closing
 * it.
 */
export function PlaceList({ places, showTypes = false, onChoose }: Props) {
  // `isChosen` compares name and label with this, not id or type.
  const chosen = useSelectedLocation();

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
      {places.map((place) => (
        <Touchable
          key={`${place.type}-${place.id}`}
          selected={isChosen(place, chosen)}
          onPress={() => onChoose(place)}
          style={[styles.row, isChosen(place, chosen) && styles.chosen]}
        >
          <AppText
            variant={isChosen(place, chosen) ? "body3Bold" : "body3Regular"}
            numberOfLines={1}
            style={styles.name}
          >
            {labelOf(place)}
          </AppText>
          {showTypes && (
            <AppText variant="captionRegular" color={Colors.content.gray.secondary}>
              {capitalize(place.type)}
            </AppText>
          )}
        </Touchable>
      ))}
    </ScrollView>
  );
}

export function LocationSkeleton({ count = 8 }: { count?: number }) {
  return (
    <Skeleton pulse={{ from: 0.4, pace: "quick" }} repeat={count} style={styles.rows}>
      <View style={styles.row}>
        <SkeletonBlock width="50%" height={16} />
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    height: 36,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
  },
  chosen: { backgroundColor: Colors.background.gray.secondary },
  name: { flex: 1 },
});
