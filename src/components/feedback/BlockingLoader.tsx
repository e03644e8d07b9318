/*
 * Lays a half-transparent sheet and a pulsing mark over the parent while something is under way.
 * The sheet is a sibling of the mark and not its parent, because opacity passes to children and
 * would fade the mark as well. Mounting and unmounting it is up to the caller.
 */
import { StyleSheet, View } from "react-native";

import { Pulse } from "../animations/Pulse";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { overlays } from "../tokens/overlays";

/** Covers its parent and takes every touch. */
export function BlockingLoader({ text }: { text: string }) {
  // With an empty `text` a screen reader hears "Loading", and the plate's style becomes `false`,
  // which React Native skips, so the pulse stands without a card.
  return (
    <View accessible role="progressbar" aria-label={text || "Loading"} style={[StyleSheet.absoluteFill, styles.cover]}>
      <View style={[StyleSheet.absoluteFill, styles.backdrop]} />
      <View style={text !== "" && styles.plate}>
        <Pulse size={20} color={ClassicColors.app_blue} />
        <CustomFontTextView style={styles.text}>{text}</CustomFontTextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { zIndex: 9999, alignItems: "center", justifyContent: "center" },
  backdrop: { backgroundColor: ClassicColors.divider_color, opacity: 0.5 },
  // The page shows through the backdrop, and its own words would run into these.
  plate: {
    alignItems: "center",
    paddingTop: 24,
    paddingBottom: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
  text: { marginTop: 10, color: ClassicColors.title_color },
});
