/*
 * Chooses between a skeleton, a failure notice, a notice for an empty calendar and a pager with a
 * CalendarPage for each day. The pager follows calendar.selectedIndex, which DateSection's strip
 * reads too, and reports swipes through calendar.swipeTo.
 */
import Clock from "lucide-react-native/icons/clock";
import { View } from "react-native";

import { Pager } from "@foundation/scroll/Pager";

import { CalendarPage, type OnTimeSlotPress } from "./CalendarPage";
import { NoSlotsAvailable, SlotsFailed } from "./notices";
import { SectionHeading } from "./SectionHeading";
import { TimeSectionSkeleton } from "./skeletons";
import type { Calendar } from "./useCalendar";

type Props = { calendar: Calendar; onTimeSlotPress: OnTimeSlotPress };

export function TimeSection({ calendar, onTimeSlotPress }: Props) {
  const days = calendar.final_slots;
  if (calendar.loading) return <TimeSectionSkeleton />;
  // Tested before the empty list: a failed load that leaves no days would otherwise read as "No
  // slots available".
  if (calendar.error) return <SlotsFailed message={calendar.error} onRetry={calendar.refreshAllSlots} />;
  if (days.length === 0) return <NoSlotsAvailable />;

  function renderPage(index: number) {
    const day = days[index];
    // An index outside the list gives undefined, and the page is then left empty.
    return day && <CalendarPage day={day} calendar={calendar} onTimeSlotPress={onTimeSlotPress} />;
  }

  return (
    <View>
      <SectionHeading icon={Clock} title="Select a time" />
      <Pager
        count={days.length}
        index={calendar.selectedIndex}
        onIndexChange={calendar.swipeTo}
        renderPage={renderPage}
      />
    </View>
  );
}
