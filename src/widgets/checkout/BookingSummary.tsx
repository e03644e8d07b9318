/*
 * Draws an icon in a disc beside a title and its detail lines, purely from props.
 */
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";

type Props = { icon: PictureSource; title: string; /** Empty ones are left out. */ lines?: (string | undefined)[] };

/** What is being booked, with its place and time. */
export function BookingSummary({ icon, title, lines = [] }: Props) {
  // `filter(Boolean)` drops undefined and empty lines, so ["Clinic", undefined, "10:00"] gives
  // two. Each line's text is also its React key, so the lines of one summary have to differ.
  return (
    <View style={styles.row}>
      <Disc size={40} color={Colors.background.primary.light}>
        <Picture source={icon} size={22} />
      </Disc>
      <View style={styles.texts}>
        <AppText variant="body2Medium" color={Colors.content.gray.emphasis}>
          {title}
        </AppText>
        {lines.filter(Boolean).map((line) => (
          <AppText key={line} color={Colors.content.gray.secondary}>
            {line}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/**
 * `flex: 1` holds the texts to the width left beside the disc, so long ones wrap instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, justifyContent: "center", gap: 4 },
});
