import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Field } from "@/components/fields/Field";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

import { CustomRadioButton } from "./CustomRadioButton";

type Props = { reasons: string[]; reason: string; onChange: (reason: string) => void };

const QUESTION = "Please let us know why you are leaving.";

/** The listed reasons, and after them "Other" with a box to write one. */
export function ReasonPicker({ reasons, reason, onChange }: Props) {
  const [chosen, setChosen] = useState<number>();
  const labels = reasons.length > 0 ? [...reasons, "Other"] : [];

  function choose(position: number) {
    if (position === chosen) return;
    setChosen(position);
    onChange(reasons[position] ?? "");
  }

  return (
    <View style={styles.body}>
      <CustomFontTextView role="heading" style={styles.question}>
        {QUESTION}
      </CustomFontTextView>
      <View role="radiogroup" aria-label={QUESTION}>
        {labels.map((label, position) => (
          <CustomRadioButton
            key={position}
            label={label}
            checked={position === chosen}
            onPress={() => choose(position)}
          />
        ))}
      </View>
      {chosen === reasons.length && (
        <Field
          multiline
          numberOfLines={6}
          textAlignVertical="top"
          placeholder=" Please tell us more about why you are leaving"
          placeholderTextColor={ClassicColors.faint_hint_color}
          value={reason}
          onChangeText={onChange}
          boxStyle={styles.box}
          style={styles.text}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  question: { ...commonStyles.semiBoldStyle, fontSize: 16, color: ClassicColors.title_color },
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.input_border_color,
    backgroundColor: ClassicColors.white,
  },
  text: {
    ...commonStyles.regularTextStyle,
    minHeight: 120,
    fontSize: 14,
    lineHeight: 20,
    color: ClassicColors.title_color,
  },
});
