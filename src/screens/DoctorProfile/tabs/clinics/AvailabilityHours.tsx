/*
 * Shows the opening hours of one location under a header that folds them in and out. Each card
 * holds its own `expanded` state, so opening one location leaves the others as they are. The days
 * are rendered only while open, and each time range is converted by `localTimeRange` at that
 * moment.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ScheduleDay } from "@/model/doctor";
import { localTimeRange } from "@/services/doctors/timings";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { cardStyles } from "../cardStyles";

/** A location's week in the device's time zone, folded away at first. */
export function AvailabilityHours({ week }: { week: ScheduleDay[] }) {
  const [expanded, setExpanded] = useState(false);
  // Passed to each conversion along with the range, so all days are worked out against the same
  // date.
  const today = useToday();
  const Chevron = expanded ? ChevronUp : ChevronDown;

  // Day titles are keys within the week and ranges are keys within a day, so neither may repeat
  // there. A day without `time` still shows its title, with nothing beside it. An empty week
  // leaves just the header.
  return (
    <View style={styles.box}>
      <Touchable
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={[cardStyles.spread, styles.header]}
      >
        <AppText variant="body3Medium">View Availability Hours</AppText>
        <Chevron size={18} color={Colors.content.gray.secondary} />
      </Touchable>
      {expanded &&
        week.map(({ title, time }) => (
          <View key={title} style={styles.day}>
            <AppText color={Colors.content.gray.secondary} style={styles.title}>
              {title}
            </AppText>
            <View style={styles.ranges}>
              {time?.map((range) => (
                <AppText key={range}>{localTimeRange(range, today)}</AppText>
              ))}
            </View>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: Colors.background.gray.secondary },
  header: { minHeight: 44, paddingHorizontal: 12 },
  day: { flexDirection: "row", paddingHorizontal: 12, paddingBottom: 12 },
  title: { minWidth: "45%" },
  ranges: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 4 },
});
