import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../tokens/FitColors";
import { black } from "../tokens/rgba";
import { FitText } from "./FitText";
import { Row } from "./layout";

type Props<Value> = {
  label: string;
  options: readonly { value: Value; label: string }[];
  selected: Value;
  /** Not called for the option that is already selected. */
  onSelect: (value: Value) => void;
  /** Pills of their own, the selected one filled, instead of one track with the selected one raised. */
  separate?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A pill-shaped switch between a few options. */
export function Segments<Value>({ label, options, selected, onSelect, separate = false, style }: Props<Value>) {
  const chosenInk = separate ? content.gray.white : content.primary.default;

  return (
    <Row role="radiogroup" aria-label={label} gap={separate ? 8 : 0} style={[!separate && styles.track, style]}>
      {options.map((option) => {
        const checked = option.value === selected;
        return (
          <Touchable
            key={option.label}
            role="radio"
            checked={checked}
            onPress={() => checked || onSelect(option.value)}
            style={[styles.option, separate && styles.outlined, checked && (separate ? styles.filled : styles.raised)]}
          >
            <FitText variant="body3Medium" color={checked ? chosenInk : content.gray.secondary}>
              {option.label}
            </FitText>
          </Touchable>
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: "center", padding: 3, borderRadius: 22, backgroundColor: background.gray.tertiary },
  option: { minWidth: 60, alignItems: "center", paddingVertical: 8, paddingHorizontal: 20, borderRadius: 19 },
  raised: { backgroundColor: background.gray.white, boxShadow: `0 1px 3px ${black(0.15)}` },
  outlined: { borderWidth: 1, borderColor: stroke.gray.default },
  filled: { borderColor: stroke.primary.emphasis, backgroundColor: background.primary.default },
});
