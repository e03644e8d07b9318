import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable } from "@foundation/press/Touchable";

type Props = { text: string; color?: string; onPress: () => void };

export function OutlinedButton({ text, color = ClassicColors.app_blue, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.box, { borderColor: color }]}>
      <CustomFontTextView style={[styles.text, { color }]}>{text}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: "center",
    justifyContent: "center",
    minHeight: 44,
    margin: 16,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 3,
    backgroundColor: ClassicColors.white,
  },
  text: { ...commonStyles.semiBoldStyle, fontSize: 14, textAlign: "center" },
});
