/*
 * Draws one service as a pressable tile with an icon above its label. It works out its own width
 * so that three tiles fill a row of the grid, and picks a smaller text style when that width is
 * tight.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import type { Service } from "./serviceConfig";

const COLUMNS = 3;
/**
 * Two side margins of 16 and two gaps of 8. These repeat the grid's styles in `ServicesGrid` and
 * have to change with them.
 */
const MARGINS_AND_GAPS = 2 * 16 + 2 * 8;
/** A narrower tile would cut "Consultation" short. */
const ROOMY_WIDTH = 102;

export function ServiceTile({ service, onPress }: { service: Service; onPress: () => void }) {
  // A window 390 wide gives 342 / 3 = 114, and one 320 wide gives 90, which takes the smaller
  // text. Rounding down keeps three tiles from exceeding the row and wrapping.
  const width = Math.floor((useWindowDimensions().width - MARGINS_AND_GAPS) / COLUMNS);

  // Only the first space becomes a line break, so "Procedures & Surgeries" puts "& Surgeries" on
  // the second of its two lines.
  return (
    <Touchable label={service.label} onPress={onPress} pressedOpacity={0.8} style={[styles.tile, { width }]}>
      <View style={styles.circle}>
        <Picture source={service.icon} size={20} />
      </View>
      <AppText
        variant={width < ROOMY_WIDTH ? "captionMedium" : "body3Medium"}
        numberOfLines={2}
        allowFontScaling={false}
        style={styles.label}
      >
        {service.label.replace(" ", "\n")}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    gap: 10,
    paddingVertical: 12,
    paddingLeft: 12,
    borderRadius: 16,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.cardShadow,
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: Colors.background.gray.secondary,
  },
  label: { lineHeight: 20 },
});
