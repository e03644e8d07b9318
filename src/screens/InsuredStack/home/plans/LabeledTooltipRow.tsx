import Info from "lucide-react-native/icons/info";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { Touchable } from "@foundation/press/Touchable";

import { CustomTooltip } from "./CustomTooltip";

type Props = { label: string; value: string; toolTipText: string | undefined };

export function LabeledTooltipRow({ label, value, toolTipText }: Props) {
  const [explained, setExplained] = useState(false);

  return (
    <View style={styles.row}>
      <CustomFontTextView variant="caption">{label}</CustomFontTextView>
      <CustomFontTextView numberOfLines={1} variant="label" style={styles.value}>
        {value}
      </CustomFontTextView>
      <Touchable label={`About ${label}`} aria-expanded={explained} onPress={() => setExplained(!explained)}>
        <Info size={16} color={colorScheme.AppGrayColor} />
      </Touchable>
      {explained && toolTipText ? (
        <CustomTooltip toolTipText={toolTipText} onClose={() => setExplained(false)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: ClassicColors.separator_color,
  },
  value: { flex: 1, textAlign: "right" },
});
