import ArrowLeft from "lucide-react-native/icons/arrow-left";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { content } from "../tokens/FitColors";
import { FitText } from "./FitText";
import { Row } from "./layout";

export function BackArrow({ onPress, color = content.gray.emphasis }: { onPress: () => void; color?: string }) {
  return (
    <Touchable label="Go back" onPress={() => onPress()}>
      <ArrowLeft size={24} color={color} />
    </Touchable>
  );
}

type Props = { title: string; onBack?: () => void; color?: string; style?: StyleProp<ViewStyle> };

export function FitHeader({ title, onBack, color = content.gray.emphasis, style }: Props) {
  return (
    <Row style={[styles.header, style]}>
      <View style={styles.end}>{onBack && <BackArrow onPress={onBack} color={color} />}</View>
      <FitText role="heading" variant="h2Medium" color={color} align="center" numberOfLines={1} style={styles.title}>
        {title}
      </FitText>
      <View style={styles.end} />
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, paddingHorizontal: 16 },
  end: { width: 24 },
  title: { flex: 1 },
});
