/*
 * Draws a centred "+count" label on a scrim that fills its parent, so the parent has to be the
 * thumbnail's own box. A count of 3 reads "+3", and a count of 0 would still be drawn, as "+0".
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";

/** Lies over a thumbnail that stands for further pages too. */
export const MorePages = ({ count }: { count: number }) => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>
    <CustomFontTextView variant="title" style={styles.count}>{`+${count}`}</CustomFontTextView>
  </View>
);

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", backgroundColor: overlays.scrim },
  count: { color: ClassicColors.white },
});
