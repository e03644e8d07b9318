import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { Caption } from "../shared-core/ui/FitText";
import { DateSelector } from "./DateSelector";
import { DATE_OPTIONS, type DateOption, useDateSelectionStore } from "./useDateSelectionStore";

const choose = (selectedDay: DateOption) =>
  useDateSelectionStore.getState().updateState({ selectedDay, showDateSelector: true, viewingDateText: "" });

/** The pills of the shared day choice, and the day itself when no pill stands for it. Chooses today when nothing is chosen. */
export function DayChoiceRow() {
  const { selectedDay, customDate, showDateSelector, viewingDateText } = useDateSelectionStore();

  useEffect(() => {
    // Read anew: the screen may have chosen its own day since this was drawn.
    const latest = useDateSelectionStore.getState();
    if (!latest.selectedDay && !latest.customDate) choose("Today");
  }, [selectedDay, customDate]);

  return (
    <View style={styles.block}>
      <DateSelector data={DATE_OPTIONS} selectedValue={showDateSelector ? selectedDay : ""} onSelect={choose} />
      {!showDateSelector && <Caption align="center">{viewingDateText}</Caption>}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 10, paddingHorizontal: 16, paddingBottom: 8 } });
