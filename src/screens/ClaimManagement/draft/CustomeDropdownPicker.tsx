/*
 * Shows a field and, while it is open, a scrolling list of choices beneath it. The picker holds
 * neither the choice nor the open state: presses go up through `onToggle` and `onSelect`, and the
 * parent answers with new props. Its one piece of state is the field's position, recorded at
 * layout and handed to `onOpened` when the list has been laid out.
 */
import { useRef } from "react";
import { ScrollView, View, StyleSheet } from "react-native";

import { PICKER, TextInputView } from "@/components/fields/TextInputView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

type Props<Item> = {
  heading: string;
  placeHolder: string;
  data: readonly Item[];
  textOf: (item: Item) => string | undefined;
  /**
   * Compared with the items by identity, so it must be the very object from `data` for its row to
   * be marked.
   */
  selected: Item | undefined;
  open: boolean;
  onToggle: () => void;
  /**
   * Picking a row does not close the list; the parent has to set `open` to false.
   */
  onSelect: (item: Item) => void;
  /** Told how far down the form the field lies, once its list is there to be seen. */
  onOpened?: (top: number) => void;
};

export function CustomeDropdownPicker<Item>({
  heading,
  placeHolder,
  data,
  textOf,
  selected,
  open,
  onToggle,
  onSelect,
  onOpened,
}: Props<Item>) {
  // A ref, since a new position needs no render. It is measured within the parent view, so it
  // serves as a scroll offset only where that parent is the scrolled content.
  const top = useRef(0);

  return (
    <View onLayout={({ nativeEvent }) => (top.current = nativeEvent.layout.y)}>
      <TextInputView
        type={PICKER}
        heading={heading}
        value={selected && textOf(selected)}
        placeHolder={placeHolder}
        placeholderStyle={styles.black}
        onPress={onToggle}
      />
      {open && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          onLayout={() => onOpened?.(top.current)}
          style={styles.panel}
        >
          {data.map((item, index) => (
            <Touchable
              key={index}
              selected={item === selected}
              exactTouchArea
              // The list may have moved under a double tap on the field.
              commits={onOpened !== undefined}
              onPress={() => onSelect(item)}
              style={[styles.row, item === selected && styles.chosen]}
            >
              <CustomFontTextView variant="text">{textOf(item)}</CustomFontTextView>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Five rows of 44 take 220 and fit the panel; a sixth makes 264, more than 250, and the list
 * scrolls.
 */
const styles = StyleSheet.create({
  black: { color: ClassicColors.black },
  panel: {
    maxHeight: 250,
    marginTop: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.input_border_color,
  },
  row: { justifyContent: "center", minHeight: 44, paddingHorizontal: 14 },
  chosen: { backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR },
});
