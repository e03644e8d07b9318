/*
 * Shows a heading and a strip of day chips for calendar.final_slots, or a skeleton while the
 * calendar loads. A press on a chip calls calendar.selectDay with that chip's date.
 */
import CalendarDays from "lucide-react-native/icons/calendar-days";
import { View } from "react-native";

import { DayStrip } from "../DayStrip";
import { DayChip } from "./chips";
import { SectionHeading } from "./SectionHeading";
import { DateSectionSkeleton } from "./skeletons";
import type { Calendar } from "./useCalendar";

export function DateSection({ calendar }: { calendar: Calendar }) {
  if (calendar.loading) return <DateSectionSkeleton />;
  // Without days the heading goes too; TimeSection shows the failure or the lack of slots.
  if (calendar.final_slots.length === 0) return null;

  return (
    <View>
      <SectionHeading icon={CalendarDays} title="Select a day" />
      <DayStrip
        days={calendar.final_slots}
        selectedIndex={calendar.selectedIndex}
        chipWidth={56}
        gap={12}
        renderChip={({ date }, selected) => <DayChip date={date} isSelected={selected} onPress={calendar.selectDay} />}
      />
    </View>
  );
}
