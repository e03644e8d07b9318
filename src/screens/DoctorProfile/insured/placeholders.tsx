/*
 * Shows a pulsing dot while the profile loads, either alone or filling the screen with a text
 * below it.
 */
import { StyleSheet, View } from "react-native";

import { Pulse } from "@/components/animations/Pulse";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

/** The small one goes under a header card that is already showing. */
export function ProfileLoader({ small }: { small: boolean }) {
  // Both sizes are announced as "Please wait...", which matters for the small one, as it shows no
  // text.
  return (
    <View accessible role="progressbar" aria-label="Please wait..." style={small ? styles.dot : styles.panel}>
      <Pulse size={small ? 10 : 20} color={ClassicColors.app_blue} />
      {!small && <CustomFontTextView variant="bodySmall">Please wait...</CustomFontTextView>}
    </View>
  );
}

/**
 * The panel takes all free height and centres its content; the dot only keeps its distance from
 * what is above it.
 */
const styles = StyleSheet.create({
  dot: { marginTop: 20 },
  panel: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
});
