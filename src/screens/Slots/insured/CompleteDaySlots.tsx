/*
 * Draws one section for each part of the day that dayPartsOf returns, with a heading and a grid of
 * time chips. It holds no state: a press is reported to the parent as part, index and time, and
 * the selection comes back down through selectedTime.
 */
import Moon from "lucide-react-native/icons/moon";
import Sun from "lucide-react-native/icons/sun";
import Sunrise from "lucide-react-native/icons/sunrise";
import Sunset from "lucide-react-native/icons/sunset";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { SelectedTime } from "@/model/booking";
import type { SlotDay } from "@/model/slots";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { ChipGrid } from "../ChipGrid";
import { TimeChip } from "./chips";
import { dayPartsOf } from "./dayParts";

type Props = { day: SlotDay; selectedTime: SelectedTime | undefined; onSlotClicked: (slot: SelectedTime) => void };

/**
 * A function, so the text size is looked up at each render and not once at import. A window 375
 * wide gets 3 columns; one 376 wide gets 4, or 3 when text is enlarged.
 */
const columnCount = () => (windowWidth <= 375 || isTextEnlarged() ? 3 : 4);

/**
 * Keyed by the part names that dayPartsOf uses. A part without an entry here would fail when its
 * title and icon are taken out below.
 */
const SECTIONS = {
  morning: { title: "Morning Slots", Icon: Sunrise },
  afternoon: { title: "Afternoon Slots", Icon: Sun },
  evening: { title: "Evening Slots", Icon: Sunset },
  night: { title: "Night Slots", Icon: Moon },
};

/** A day's slots, by part of the day. */
export function CompleteDaySlots({ day, selectedTime, onSlotClicked }: Props) {
  // The index counts within one part, so morning and evening each have an index 0. A chip is
  // therefore marked as selected only when both key and index match.
  return dayPartsOf(day).map(({ key, times }) => {
    const { title, Icon } = SECTIONS[key];
    return (
      <View key={key} role="group" aria-label={title} style={styles.section}>
        <View style={styles.heading}>
          <Icon size={16} color={ClassicColors.app_orange} />
          <CustomFontTextView style={styles.title}>{title}</CustomFontTextView>
        </View>
        <ChipGrid
          items={times}
          columns={columnCount()}
          gap={10}
          renderChip={(time, index) => (
            <TimeChip
              time={time}
              selected={selectedTime?.key === key && selectedTime.index === index}
              onPress={() => onSlotClicked({ index, key, time })}
            />
          )}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...commonStyles.semiBoldStyle, fontSize: 13, color: ClassicColors.neutral_Gray },
});
