/*
 * Draws the text twice: once invisibly and without a limit, to measure its full height, and once
 * for the user, cut to the limit. The action to expand is offered only if the measured text has
 * more lines than the limit. The invisible copy is positioned absolutely, so it takes up no room,
 * and it is hidden from screen readers.
 */
import { useState } from "react";
import { LayoutAnimation, StyleSheet, View, useWindowDimensions } from "react-native";

import { MAX_FONT_SCALE } from "@foundation/text/withFace";

import { content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { TextAction } from "../../shared-core/ui/Section";
import { useSize } from "../../shared-core/ui/useSize";

const LINES = 6;
const LINE_HEIGHT = 20;

/** A text that is cut after six lines until the user asks for more. */
export function Description({ text }: { text: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { height, onLayout } = useSize();
  const fontScale = Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);
  // At a font scale of 1, a height of 120 is 6 lines and fits, while 140 is 7 and is too long.
  // Rounding absorbs small fractions in the measured height.
  const isTooLong = Math.round(height / (LINE_HEIGHT * fontScale)) > LINES;

  function toggle() {
    // Has to be set before the state changes, as it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  }

  return (
    <View style={styles.block}>
      <FitText aria-hidden onLayout={onLayout} style={[styles.text, styles.gauge]}>
        {text}
      </FitText>
      <FitText numberOfLines={isExpanded ? undefined : LINES} style={styles.text}>
        {text}
      </FitText>
      {isTooLong && <TextAction onPress={toggle}>{isExpanded ? "view less" : "view more"}</TextAction>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  text: { lineHeight: LINE_HEIGHT, color: content.gray.secondary },
  gauge: { position: "absolute", left: 0, right: 0, opacity: 0, pointerEvents: "none" },
});
