/*
 * Shows one value out of a list of texts in a box that opens a menu of them. The caller owns the
 * value: `choose` reports the pressed option and closes the layer, and the box changes once the
 * new `value` arrives. On opening, the function given to `useMenu` decides from the box's position
 * whether the list goes below or above it.
 */
import { Keyboard, ScrollView, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { carven_up } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { Menu, useMenu } from "../options/Menu";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { overlays } from "../tokens/overlays";
import { windowHeight } from "../tokens/windowMetrics";
import { formField } from "./formField";

type Props = {
  /** Also what a screen reader calls the control. */
  placeholder: string;
  /** What a screen reader calls the open list, if not `placeholder`. */
  listTitle?: string;
  /**
   * Each text is also its row's key and is compared with `value`, so they have to be distinct.
   */
  options: readonly string[];
  /**
   * An empty text means that nothing is chosen, and the placeholder is shown instead.
   */
  value: string;
  onChange: (option: string) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * A minimum for the drawn rows but an exact figure for placing the list, so a row that grows with
 * its text is not reckoned with.
 */
const ROW_HEIGHT = 44;
const MAX_LIST_HEIGHT = 200;
const GAP = 4;
const { gray } = Colors.content;

export function Select({ placeholder, listTitle = placeholder, options, value, onChange, style, textStyle }: Props) {
  const { button, open, layer } = useMenu(({ left, top, width, height }) => {
    const below = top + height + GAP;
    // Three options need 3 * 44 = 132; five would need 220, so the list stops at 200 and scrolls.
    const listHeight = Math.min(options.length * ROW_HEIGHT, MAX_LIST_HEIGHT);
    // With a window of 800, a box 40 high and three options: at 600 the list starts at 644, ends
    // at 776 and stays below. At 650 it would end at 826, so it goes above, at 650 - 4 - 132 =
    // 514.
    return { left, width, top: below + listHeight > windowHeight ? top - GAP - listHeight : below };
  });

  function openList() {
    // The placing uses the window height and takes no account of a keyboard, which could otherwise
    // cover a list that opens downwards.
    Keyboard.dismiss();
    open();
  }

  function choose(option: string) {
    onChange(option);
    layer.close();
  }

  return (
    <>
      <Touchable
        ref={button}
        label={value ? `${placeholder}, ${value}` : placeholder}
        aria-expanded={layer.isOpen}
        onPress={openList}
        style={[formField.box, styles.box, Boolean(value) && formField.filled, style]}
      >
        <AppText color={value ? gray.secondary : gray.disable} numberOfLines={1} style={[styles.value, textStyle]}>
          {value || placeholder}
        </AppText>
        <Picture
          source={carven_up}
          tintColor={gray.tertiary}
          style={[styles.chevron, !layer.isOpen && styles.turned]}
        />
      </Touchable>
      <Menu layer={layer} label={listTitle} animationType="none" style={styles.list}>
        <ScrollView keyboardShouldPersistTaps="handled" persistentScrollbar>
          {options.map((option) => (
            <Touchable
              key={option}
              role="menuitem"
              exactTouchArea
              onPress={() => choose(option)}
              style={[styles.row, option === value && styles.chosen]}
            >
              <AppText style={textStyle}>{option}</AppText>
            </Touchable>
          ))}
        </ScrollView>
      </Menu>
    </>
  );
}

/**
 * `box` is applied after `formField.box`, so its `auto` height wins and the control can grow
 * beyond 40 with larger text.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", height: "auto", minHeight: 40 },
  value: { flex: 1 },
  chevron: { width: 11, height: 6 },
  turned: { transform: [{ rotate: "180deg" }] },
  list: {
    maxHeight: MAX_LIST_HEIGHT,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  row: { minHeight: ROW_HEIGHT, justifyContent: "center", paddingHorizontal: 12 },
  chosen: { backgroundColor: Colors.background.primary.light },
});
