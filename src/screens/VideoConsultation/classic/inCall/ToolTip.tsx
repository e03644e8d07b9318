/*
 * A speech bubble with a small centred caption, in the colours of the classic call.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";

import { SpeechBubble } from "../../call/SpeechBubble";

/**
 * `points` and `style` go straight to the bubble, so a caller places the tip through `style`. The
 * text is a plain string, and its line breaks are kept.
 */
type Props = { points: "left" | "right"; style?: StyleProp<ViewStyle>; children: string };

export function ToolTip({ children, ...bubble }: Props) {
  return (
    <SpeechBubble color={ClassicColors.white} {...bubble}>
      <CustomFontTextView variant="caption" style={styles.text}>
        {children}
      </CustomFontTextView>
    </SpeechBubble>
  );
}

const styles = StyleSheet.create({ text: { color: colorScheme.AppBlue, textAlign: "center" } });
