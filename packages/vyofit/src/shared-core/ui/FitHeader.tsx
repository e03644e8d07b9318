import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { NavigationIcons } from "../assets/glyphs";
import { content, stroke } from "../tokens/FitColors";
import { FitText } from "./FitText";
import { Row } from "./layout";

type ArrowProps = { onPress: () => void; color?: string; label?: string };

export function BackArrow({ onPress, color = content.gray.emphasis, label = "Go back" }: ArrowProps) {
  return (
    <Touchable label={label} onPress={() => onPress()}>
      <NavigationIcons.backArrow size={24} color={color} />
    </Touchable>
  );
}

type Props = {
  title: string;
  onBack?: () => void;
  backLabel?: string;
  /** Draws a line underneath. */
  ruled?: boolean;
  color?: string;
  /** Where it differs from the title's. */
  arrowColor?: string;
};

export function FitHeader({
  title,
  onBack,
  backLabel,
  ruled = false,
  color = content.gray.emphasis,
  arrowColor = color,
}: Props) {
  return (
    <Row style={[styles.header, ruled && styles.ruled]}>
      <View style={styles.end}>{onBack && <BackArrow onPress={onBack} color={arrowColor} label={backLabel} />}</View>
      <FitText role="heading" variant="h2Medium" color={color} align="center" numberOfLines={2} style={styles.title}>
        {title}
      </FitText>
      <View style={styles.end} />
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, paddingHorizontal: 16 },
  ruled: { borderBottomWidth: 1, borderColor: stroke.gray.disable },
  end: { width: 24 },
  title: { flex: 1 },
});
