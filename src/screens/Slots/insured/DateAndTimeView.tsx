/*
 * Shows the chosen start above the confirm button, a waiting text while slots are fetched, or
 * nothing.
 */
import Clock from "lucide-react-native/icons/clock";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { SERVER_DATE_FORMAT } from "@/services/constants";
import { formatOrEmpty, readWallClock } from "@/services/dates/readDate";

type Props = { date: string | undefined; time: string | undefined; isFetching: boolean };

/** The day and time that "Confirm Booking" would book. */
export function DateAndTimeView({ date, time, isFetching }: Props) {
  // Needs both date and time, which are joined and read as one wall clock value; if either is
  // missing, start is the empty text.
  const start =
    date && time ? formatOrEmpty(readWallClock(`${date} ${time}`, SERVER_DATE_FORMAT), "MMM DD, hh:mm A") : "";
  // A known start wins over the waiting text, so it stays visible even while a fetch is running.
  if (!start && !isFetching) return null;

  return (
    <View style={styles.line}>
      <Clock size={16} color={ClassicColors.app_blue} />
      <CustomFontTextView style={styles.text}>{start || "Fetching time slots..."}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, marginBottom: 12 },
  text: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.app_blue },
});
