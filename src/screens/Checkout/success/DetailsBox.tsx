/*
 * Draws the facts of a booking as a bordered box of label and value rows, with the caller's
 * children beneath them. The rows are built and filtered first, and the same list then serves both
 * states: while loading is true each value is a skeleton block, and afterwards it is text. The
 * appointment may be partial, so each fact is allowed to be missing.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { BookedAppointment } from "@/model/booking";
import { formatServerTime } from "@/services/dates/zones";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { classic } from "../ClassicCard";
import { doctorOf } from "../confirmation/confirmationFacts";

type Props = { appointment: Partial<BookedAppointment>; loading: boolean; children: ReactNode };

export function DetailsBox({ appointment, loading, children }: Props) {
  const { start = "", hospital_name, payment_details: payment } = appointment;
  // While loading, all rows stay so that their labels can stand beside the placeholders.
  // Afterwards a row with an empty or missing value is dropped: an appointment without
  // payment_details loses both payment rows.
  const rows = [
    ["With", doctorOf(appointment)],
    ["Date & Time", formatServerTime(start, "DD MMM YYYY, h:mm A")],
    ["Hospital Clinic", hospital_name],
    ["Payment Type", payment?.payment_type],
    ["Payment Amount", payment?.payment_amount_str],
  ].filter(([, value]) => loading || value);
  // Can only happen once loading is over, and then the children are left out too.
  if (rows.length === 0) return null;

  return (
    <View style={styles.box}>
      {rows.map(([label, value]) => (
        <View key={label} style={classic.spread}>
          <CustomFontTextView variant="note">{label}</CustomFontTextView>
          {loading ? (
            <Skeleton>
              <SkeletonBlock width={120} height={14} />
            </Skeleton>
          ) : (
            <CustomFontTextView variant="strong" style={styles.value}>
              {value}
            </CustomFontTextView>
          )}
        </View>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 14, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.border_color },
  value: { flex: 1, textAlign: "right" },
});
