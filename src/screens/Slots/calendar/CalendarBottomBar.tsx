/*
 * Shows the chosen day and time above the button that hands the slot on. While loading, a skeleton
 * takes the bar's place; with a null slot the date chip is left out and the button is disabled.
 * The text and the press both read the same slot prop, so what the user sees is what
 * onContinuePress receives.
 */
import CalendarDays from "lucide-react-native/icons/calendar-days";
import { StyleSheet, View } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { SlotInfo } from "@/model/booking";
import { formatDateWithTime } from "@/services/dates/slotTexts";

import { BottomBarSkeleton } from "./skeletons";

type Props = {
  label: string;
  /** What the bar shows and its button books. */
  slot: SlotInfo | null;
  loading: boolean;
  onContinuePress: (slot: SlotInfo) => void;
};

export function CalendarBottomBar({ label, slot, loading, onContinuePress }: Props) {
  // The skeleton is given the bar's own style, so padding, border and background stay the same
  // when the real content replaces it.
  if (loading) return <BottomBarSkeleton style={styles.bar} />;

  // The press handler tests slot again although the button is disabled without one, because its
  // type still allows null at that point.
  return (
    <View style={styles.bar}>
      {slot && (
        <View style={styles.dateChip}>
          <CalendarDays size={16} color={Colors.content.primary.default} />
          <AppText variant="body3Medium" color={Colors.content.primary.default} maxFontSizeMultiplier={1.2}>
            {formatDateWithTime(slot.day, slot.slot)}
          </AppText>
        </View>
      )}
      <AnimatedPressable
        label={label}
        commits
        disabled={!slot}
        onPress={() => slot && onContinuePress(slot)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.stroke.gray.disable,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.cardShadow,
  },
  dateChip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.stroke.gray.default,
  },
  button: { minHeight: 46, borderRadius: 12 },
});
