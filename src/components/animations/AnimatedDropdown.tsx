/*
 * Draws a select box whose list opens over the content below it. The parent owns the chosen value
 * and the component holds only whether the list is open: a press on an item reports it through
 * onSelect, and the label changes once the parent passes the new selectedValue. The list is
 * mounted only while open, so its growth starts anew at each opening.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { carven_up } from "@/assets/imageAssets";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { DropdownItemComponent } from "./DropdownItemComponent";

/**
 * The id serves as the React key and must be unique within the list; value is what selection
 * compares, and label is what the user reads.
 */
export interface DropdownItem<Value = string> {
  id: string;
  value: Value;
  label: string;
}

/**
 * The item type is generic, so onSelect receives the caller's own item with any additional fields,
 * not just its value.
 */
type Props<Item extends DropdownItem<unknown>> = {
  items: readonly Item[];
  selectedValue?: Item["value"] | null;
  onSelect: (item: Item) => void;
  placeholder?: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
};

/**
 * The panel's greatest height; longer lists scroll inside it.
 */
const PANEL_HEIGHT = 348;

/** A button that shows the chosen item and opens the list of items below itself. */
export function AnimatedDropdown<Item extends DropdownItem<unknown>>({
  items,
  selectedValue,
  onSelect,
  placeholder,
  disabled = false,
  ...look
}: Props<Item>) {
  const [open, setOpen] = useState(false);
  // Strict equality means that object values match only by reference, so a rebuilt but equal
  // object shows as not chosen. If several items share the value, all are marked but the button
  // shows the first one's label.
  const isChosen = (item: Item) => item.value === selectedValue;
  const chosen = items.find(isChosen);

  // The parent is told before the list closes. Choosing the current item again still calls
  // onSelect.
  function handleSelect(item: Item) {
    onSelect(item);
    setOpen(false);
  }

  // While open, the container rises from zIndex 1 to 2, so its list covers a neighbouring dropdown
  // instead of sliding under it. An empty placeholder falls back to "Select an option", but a
  // chosen item's empty label is shown as it is.
  return (
    <View style={[styles.container, open && styles.raised, look.containerStyle]}>
      <Touchable
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(!open)}
        style={[styles.box, styles.button, disabled && styles.disabledButton, look.buttonStyle]}
      >
        <AppText
          style={[styles.text, chosen ? look.textStyle : look.placeholderStyle, disabled && styles.disabledText]}
        >
          {chosen?.label ?? (placeholder || "Select an option")}
        </AppText>
        <Picture source={carven_up} tintColor={Colors.content.gray.tertiary} style={styles.arrow} />
      </Touchable>
      {open && (
        <Panel style={look.dropdownStyle}>
          {items.map((item) => (
            <DropdownItemComponent
              key={item.id}
              label={item.label}
              selected={isChosen(item)}
              onPress={() => handleSelect(item)}
              style={[look.itemStyle, isChosen(item) && look.selectedItemStyle]}
              textStyle={[look.textStyle, isChosen(item) && look.selectedTextStyle]}
            />
          ))}
        </Panel>
      )}
    </View>
  );
}

const grow = () => withTiming(1, { duration: 200 });

/**
 * Kept as a separate component so that mounting it starts the animation. Closing unmounts it at
 * once, with no shrinking.
 */
function Panel({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const opening = useAnimation(0, grow);
  // One value drives all three properties: at 0.5 the panel is half opaque, at most 174 high and
  // scaled to half its height.
  const growth = useAnimatedStyle(() => ({
    opacity: opening.get(),
    maxHeight: PANEL_HEIGHT * opening.get(),
    transform: [{ scaleY: opening.get() }],
  }));

  // The animated style comes last, so a maxHeight, opacity or transform in the caller's
  // dropdownStyle gives way to it.
  return (
    <Animated.View style={[styles.box, styles.panel, style, growth]}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The panel is absolute at top "100%", so opening it doesn't push later content down, and
 * transformOrigin "top" makes it unfold from the button's edge. The arrow picture points up and is
 * turned by 180 degrees to point down, whether open or closed.
 */
const styles = StyleSheet.create({
  container: { zIndex: 1 },
  raised: { zIndex: 2 },
  box: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  button: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingHorizontal: 16, paddingVertical: 12 },
  disabledButton: { opacity: 0.6, backgroundColor: Colors.background.gray.secondary },
  text: { flex: 1, lineHeight: 22 },
  disabledText: { color: "#9A9A9A" },
  arrow: { width: 11, height: 6, transform: [{ rotate: "-180deg" }] },
  panel: {
    position: "absolute",
    top: "100%",
    left: 0,
    right: 0,
    zIndex: 1000,
    padding: 8,
    overflow: "hidden",
    transformOrigin: "top",
    boxShadow: "0 4px 8px rgba(0, 0, 0, 0.1)",
  },
});
