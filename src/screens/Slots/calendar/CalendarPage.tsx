/*
 * Draws one day of the pager. A day with slots gets its groups of time chips; for other days the
 * record in calendar.dayRequests decides between a loader, an error with a retry, an empty page
 * and a notice that can jump to the next free day. A press on a chip hands up the day together
 * with the slot's id, and the selected chip is found by comparing that id with
 * calendar.selectedSlotID.
 */
import { StyleSheet, View } from "react-native";

import { Bars } from "@/components/animations/Bars";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import { ChipGrid } from "../ChipGrid";
import { jumpToDay, nextFreeDayOf } from "../nextFreeDay";
import { type CalendarDay, hasSlots, slotGroupsOf, slotIdOf } from "./calendarDays";
import { TimeSlotChip } from "./chips";
import { InfoBox } from "./InfoBox";
import { NoSlotsAvailable, SlotsFailed } from "./notices";
import type { Calendar } from "./useCalendar";

export type OnTimeSlotPress = (day: CalendarDay, slotId: string) => void;

type Props = { day: CalendarDay; calendar: Calendar; onTimeSlotPress: OnTimeSlotPress };

const LOADER_COLORS = [Colors.content.info.emphasis];

/** One day of the pager: its slots, or why it shows none. */
export function CalendarPage(props: Props) {
  const { day, calendar } = props;
  // Slots are tested first, so a day that has some goes on showing them even while a request for
  // it runs or after one has failed.
  if (hasSlots(day)) return <SlotGroups {...props} />;

  // Undefined for a day that has no request on record, hence the optional access below.
  const request = calendar.dayRequests[day.date];
  if (request?.loading) return <Bars size={10} colors={LOADER_COLORS} containerStyle={styles.loader} />;
  if (request?.error) return <SlotsFailed message={request.error} onRetry={() => calendar.selectDay(day.date)} />;
  // A free day that slides into view before it has been asked for.
  if (!request && day.next_available_date === day.date) return null;
  // Reached when a request ended without slots or error, or when none was made and the day does
  // not name itself as the next available date.
  return (
    <NoSlotsAvailable
      nextFreeDay={nextFreeDayOf(day, calendar.final_slots)}
      onDayPress={(date) => jumpToDay(calendar.selectDay, date)}
    />
  );
}

function SlotGroups({ day, calendar, onTimeSlotPress }: Props) {
  function renderChip(groupId: string, slot: string) {
    // The date is part of the id, so choosing 09:30 on one day does not mark 09:30 on another
    // day's page.
    const id = slotIdOf(day.date, groupId, slot);
    return (
      <TimeSlotChip slot={slot} isSelected={id === calendar.selectedSlotID} onPress={() => onTimeSlotPress(day, id)} />
    );
  }

  return (
    <View style={styles.page}>
      {slotGroupsOf(day).map(({ id, label, slots }) => (
        <View key={id} role="group" aria-label={label} style={styles.group}>
          <AppText variant="body3Medium">{label}</AppText>
          <ChipGrid items={slots} columns={3} gap={12} renderChip={(slot) => renderChip(id, slot)} />
        </View>
      ))}
      <InfoBox title="Important info about online consultation" termsAndConditions={calendar.termsAndConditions} />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { height: 300, justifyContent: "center" },
  page: { gap: 12, paddingHorizontal: 16 },
  group: { gap: 12, padding: 12, borderRadius: 16, backgroundColor: Colors.background.gray.secondary },
});
