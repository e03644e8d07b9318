/*
 * Puts a small dot before the text that `availableDayText` makes from a next availability and the
 * value of `useToday`.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { NextAvailability } from "@/model/doctor";
import { availableDayText } from "@/services/doctors/availability";
import { useToday } from "@foundation/timing/useToday";

/** A green dot and "Available Today". */
export function AvailableDay({ at }: { at: NextAvailability }) {
  // `useToday` is a hook called within the markup, so it must stay unconditional: an early return
  // above it would change the order of hooks between renders.
  return (
    <View style={styles.line}>
      <View style={styles.dot} />
      <AppText variant="caption2Medium" color={Colors.content.success.emphasis} numberOfLines={1}>
        {availableDayText(at, useToday())}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.content.success.emphasis },
});
