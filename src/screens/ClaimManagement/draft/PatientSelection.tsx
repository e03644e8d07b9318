/*
 * Offers the choice between a claim for oneself and one for a family member as a pair of radio
 * buttons. The parent holds the choice as a boolean and gets the new value through `onSelect`.
 */
import { StyleSheet, View } from "react-native";

import { IC_RADIO_CHECKED, IC_RADIO_UNCHECKED } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/**
 * Each label is paired with the value of `forFamily` that it stands for, so the same comparison
 * sets both the picture and the state told to screen readers.
 */
const PATIENT_TYPES = [
  ["Myself", false],
  ["Family Member", true],
] as const;

export function PatientSelection({
  forFamily,
  onSelect,
}: {
  forFamily: boolean;
  /**
   * Also called when the option already chosen is pressed.
   */
  onSelect: (forFamily: boolean) => void;
}) {
  return (
    <>
      <CustomFontTextView variant="strong">Select Patient type:</CustomFontTextView>
      <View role="radiogroup" style={styles.types}>
        {PATIENT_TYPES.map(([text, value]) => (
          <Touchable
            key={text}
            role="radio"
            checked={value === forFamily}
            onPress={() => onSelect(value)}
            style={styles.type}
          >
            <Picture source={value === forFamily ? IC_RADIO_CHECKED : IC_RADIO_UNCHECKED} size={20} />
            <CustomFontTextView variant="text">{text}</CustomFontTextView>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  types: { flexDirection: "row", gap: 32, marginTop: -6 },
  type: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 28 },
});
