import Circle from "lucide-react-native/icons/circle";
import CircleDot from "lucide-react-native/icons/circle-dot";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable } from "@foundation/press/Touchable";

type Props = { label: string; checked: boolean; onPress: () => void };

export function CustomRadioButton({ label, checked, onPress }: Props) {
  return (
    <Touchable role="radio" checked={checked} pressedOpacity={1} onPress={onPress} style={styles.row}>
      {checked ? (
        <CircleDot size={16} strokeWidth={3} color={ClassicColors.link_color} />
      ) : (
        <Circle size={16} color={ClassicColors.neutral_Gray} />
      )}
      <CustomFontTextView style={styles.label}>{label}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  label: { ...commonStyles.regularTextStyle, flex: 1, fontSize: 14, color: ClassicColors.neutral_dark },
});
