/*
 * Draws the Filters button and, beside it, a row of pills that scrolls sideways to the one pressed
 * last. Each pill reports its position on layout, and a press hands the pill to the caller and
 * then to usePillReveal. The Filters button stands outside the ScrollView, so it stays in place.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_LISTING_SETTINGS } from "@/assets/imageAssets";

import type { DoctorFilterPill } from "../search/pills";
import { usePillReveal } from "../search/usePillReveal";
import { FliterPill } from "./FliterPill";

type Props = {
  filters: DoctorFilterPill[];
  /**
   * Shows a loader on the near_me pill only.
   */
  isLocating: boolean;
  onPillPress: (pill: DoctorFilterPill) => void;
  onSettingsPress: () => void;
};

export function FilterPillRow({ filters, isLocating, onPillPress, onSettingsPress }: Props) {
  // Keeps the whole pill and not just its value: a toggle builds a new object, so pressing the
  // same pill again scrolls to it again.
  const [lastPressed, setLastPressed] = useState<DoctorFilterPill>();
  const [row, measure] = usePillReveal(lastPressed);

  function press(pill: DoctorFilterPill) {
    onPillPress(pill);
    setLastPressed(pill);
  }

  return (
    <View style={styles.row}>
      <FliterPill label="Filters" imageSource={IC_LISTING_SETTINGS} onPress={onSettingsPress} />
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
        {filters.map((pill) => (
          <FliterPill
            key={pill.value}
            filter={pill}
            busy={isLocating && pill.value === "near_me"}
            onPress={() => press(pill)}
            onLayout={(event) => measure(pill.value, event)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 12, marginBottom: 8, paddingLeft: 16 },
  pills: { alignItems: "center", gap: 8, paddingVertical: 4, paddingRight: 16 },
});
