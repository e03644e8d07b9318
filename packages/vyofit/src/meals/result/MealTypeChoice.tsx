/*
 * Shows the current meal type in a pill that opens a bottom sheet of radio options, and reports
 * the pressed option to the parent. The choice itself is not held here: it arrives as `value` and
 * leaves through `onChange`, so the pill and the checked radio change once the parent passes the
 * new label down. Local state covers no more than whether the sheet is open.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitText } from "../../shared-core/ui/FitText";
import { Disc } from "../../shared-core/ui/layout";
import { MEAL_TYPES } from "../model";

/**
 * `value` is matched against the labels of `MEAL_TYPES` by exact equality. A string that matches
 * none leaves the radios unchecked, while the pill still shows it.
 */
export function MealTypeChoice({ value, onChange }: { value: string; onChange: (label: string) => void }) {
  const [isChoosing, setIsChoosing] = useState(false);

  // The view is logged on the press and not during render, so a re-render of an open sheet adds no
  // further log entry.
  function open() {
    logScreenView("Landing", FitScreenViewCategories.Fit.MEAL_TYPE_BOTTOM_SHEET, "Food Scanned Screen");
    setIsChoosing(true);
  }

  // Pressing the option that is already chosen also calls `onChange`, with the same label. Closing
  // through `onClose` leaves the value alone.
  function choose(label: string) {
    onChange(label);
    setIsChoosing(false);
  }

  return (
    <>
      <CustomDropdownPill value={value} onPress={open} />
      <CustomBottomSheet isVisible={isChoosing} title="Select Meal Type" onClose={() => setIsChoosing(false)}>
        <View role="radiogroup">
          {MEAL_TYPES.map(({ label }) => (
            <Touchable
              key={label}
              role="radio"
              checked={label === value}
              onPress={() => choose(label)}
              style={styles.option}
            >
              <FitText variant="body2Medium">{label}</FitText>
              <Disc size={20} style={styles.radio}>
                {label === value && <Disc size={10} color={background.primary.default} />}
              </Disc>
            </Touchable>
          ))}
        </View>
      </CustomBottomSheet>
    </>
  );
}

function CustomDropdownPill({ value, onPress }: { value: string; onPress: () => void }) {
  return (
    <Touchable label={`Meal type: ${value}`} onPress={onPress} style={styles.pill}>
      <FitText variant="body3Medium">{value}</FitText>
      <ImageAssets.ic_downArrow size={16} color={content.gray.secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 30,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: stroke.gray.default,
  },
  option: { minHeight: 48, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  radio: { borderWidth: 2, borderColor: stroke.primary.emphasis },
});
