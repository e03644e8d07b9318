/*
 * Shows one large centred value, with an optional smaller unit nested in the same text so that
 * both flow on one line. Font scaling is off for the figure, which has a fixed size.
 */
import { StyleSheet } from "react-native";

import { content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";

export function BigFigure({
  unit,
  color = content.gray.emphasis,
  children,
}: {
  unit?: string;
  color?: string;
  children: string | number;
}) {
  return (
    <FitText variant="h1Bold" color={color} align="center" allowFontScaling={false} style={styles.figure}>
      {children}
      {unit ? <FitText variant="h2Medium" color={content.gray.secondary}>{` ${unit}`}</FitText> : null}
    </FitText>
  );
}

const styles = StyleSheet.create({
  figure: { fontSize: 64, lineHeight: 76 },
});
