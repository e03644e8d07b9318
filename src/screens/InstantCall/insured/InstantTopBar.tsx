/*
 * Draws the logo and service name in the centre of a header, with one icon button laid over the
 * left or right side. The connecting flag picks the icon, its label and its side together, so the
 * three can't disagree. Both forms call the same onBack, and the caller decides what a press does.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { IC_FLASH, IC_MAIN_LOGO } from "@/assets/imageAssets";
import { IconButton } from "@/components/buttons/IconButton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { Picture } from "@foundation/pictures/Picture";

/** The service's mark, with an arrow that leaves the list or a cross that leaves the queue. */
export function InstantTopBar({ connecting, onBack }: { connecting: boolean; onBack: () => void }) {
  return (
    <View style={styles.bar}>
      <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
      <View style={styles.service}>
        <Picture source={IC_FLASH} size={12} />
        <CustomFontTextView variant="linkSmall">INSTANT DOCTOR</CustomFontTextView>
      </View>
      <IconButton
        icon={connecting ? X : ArrowLeft}
        label={connecting ? "Close" : "Back"}
        onPress={onBack}
        style={[styles.button, connecting ? styles.cross : styles.arrow]}
      />
    </View>
  );
}

/**
 * The button is positioned absolutely, so it takes no part in the column layout and the logo stays
 * centred whichever side the button is on.
 */
const styles = StyleSheet.create({
  bar: { alignItems: "center", justifyContent: "center", gap: 2, minHeight: 64 },
  logo: { width: 110, height: 24 },
  service: { flexDirection: "row", alignItems: "center", gap: 4 },
  button: { position: "absolute", padding: 6, borderRadius: 8 },
  arrow: { left: 10 },
  cross: { right: 16, backgroundColor: colorScheme.AppWhite },
});
