import { useId, useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Defs, LinearGradient, Stop, Text } from "react-native-svg";

import { commonStyles } from "@/components/tokens/commonStyles";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";

const ELLIPSIS = "...";
/** Of an average bold letter, as a share of the font size. */
const LETTER_WIDTH = 0.56;

type Props = { text: string; fontSize?: number; hasImage: boolean };

/** Vector text cannot cut itself to its box, so it is cut by length. */
export function GradientText({ text, fontSize = 16, hasImage }: Props) {
  const id = useId().replace(/\W/g, "");
  const [width, setWidth] = useState(Infinity);
  const limit = Math.min(hasImage ? 32 : 36, Math.floor(width / (LETTER_WIDTH * fontSize)));
  const shown = text.length > limit ? text.slice(0, limit - ELLIPSIS.length) + ELLIPSIS : text;

  return (
    <View
      accessible
      role="heading"
      aria-label={text}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || Infinity)}
      style={styles.canvas}
    >
      <Svg width="100%" height={fontSize + 4}>
        <Defs>
          <LinearGradient id={id} x1="0%" y1="0%" x2="200%" y2="0%">
            <Stop offset="0%" stopColor={insuredHomeColors.planTitle.from} />
            <Stop offset="100%" stopColor={insuredHomeColors.planTitle.to} />
          </LinearGradient>
        </Defs>
        <Text y={fontSize - 1} fontSize={fontSize} fontFamily={commonStyles.BoldStyle.fontFamily} fill={`url(#${id})`}>
          {shown}
        </Text>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ canvas: { flex: 1 } });
