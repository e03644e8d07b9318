/*
 * Shows an icon in a round badge beside a title and any number of detail lines. It is pure layout:
 * nothing in it can be pressed.
 */
import { StyleSheet, View } from "react-native";

import { Picture, type PictureSource } from "../pictures/Picture";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = { icon: PictureSource; title: string; /** Empty ones are left out. */ lines?: (string | undefined)[] };

/** What is being booked, with its place and time. */
export function BookingSummary({ icon, title, lines = [] }: Props) {
  // Undefined and empty lines are dropped before they are drawn, so they leave no gap. Each
  // remaining line is its own key, so no two may be equal.
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Picture source={icon} size={22} />
      </View>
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
 * The badge is 9 + 22 + 9 = 40 points across, which a radius of 20 turns into a circle.
 * `alignSelf` stops it from stretching to the height of the texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  badge: { alignSelf: "flex-start", padding: 9, borderRadius: 20, backgroundColor: Colors.background.primary.light },
  texts: { flex: 1, justifyContent: "center", gap: 4 },
});
