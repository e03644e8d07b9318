/*
 * Pairs an icon button with a menu that it opens. `useMenu` supplies the button's ref, the `open`
 * handler and the `layer` that holds the open state, and calls back with a position from which the
 * menu's own position is worked out. Choosing a row closes the layer and then runs that option's
 * `onPress`.
 */
import type { LucideIcon } from "lucide-react-native";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { StyleSheet, useWindowDimensions } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { IconButton } from "../buttons/IconButton";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { overlays } from "../tokens/overlays";
import { Menu, useMenu } from "./Menu";

/**
 * The title is also the React key of its row, so titles within one menu must differ.
 */
type Option = { title: string; icon: LucideIcon; color: string; onPress: () => void };

/**
 * Used both for the row style and for the placement sum below, which predicts the menu's height
 * without measuring it. A row of another height would put a menu that opens upwards in the wrong
 * place.
 */
const ROW_HEIGHT = 48;
const BUTTON = 24;

/** Three dots, and the menu that opens under them, or above them near the foot of the window. */
export function PopupMenu({ label, options }: { label: string; options: readonly Option[] }) {
  const window = useWindowDimensions();
  const { button, open, layer } = useMenu(({ left, top }) => {
    // With three options the menu counts as 144 high. In a window 800 high, a button at top 500
    // gives 500 + 24 + 144 + 48 = 716, so the menu opens below at 524. At top 620 the sum is 836,
    // so it opens above at 620 - 144 = 476.
    const height = ROW_HEIGHT * options.length;
    // The extra row height keeps a margin free at the foot of the window.
    const fitsBelow = top + BUTTON + height + ROW_HEIGHT < window.height;
    // Anchoring by `right` lines up the right edges of menu and button whatever width the titles
    // need: in a window 400 wide, a button at left 360 gives 400 - 360 - 24 = 16.
    return { top: fitsBelow ? top + BUTTON : top - height, right: window.width - left - BUTTON };
  });

  return (
    <>
      <IconButton
        ref={button}
        icon={EllipsisVertical}
        size={18}
        label={label}
        aria-expanded={layer.isOpen}
        onPress={open}
        style={styles.button}
      />
      <Menu layer={layer} label={label} style={styles.menu}>
        {options.map(({ title, icon: Icon, color, onPress }, index) => (
          <Touchable
            key={title}
            role="menuitem"
            exactTouchArea
            onPress={() => {
              // Closing comes first, so the menu has already been told to leave when the option's
              // own action starts.
              layer.close();
              onPress();
            }}
            style={[styles.row, index > 0 && styles.divided]}
          >
            <Icon size={18} color={color} />
            <CustomFontTextView variant="text" style={{ color }}>
              {title}
            </CustomFontTextView>
          </Touchable>
        ))}
      </Menu>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: BUTTON, height: BUTTON, alignItems: "center", justifyContent: "center" },
  menu: { minWidth: 180, borderRadius: 8, backgroundColor: ClassicColors.white, boxShadow: overlays.floatingShadow },
  row: { height: ROW_HEIGHT, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16 },
  divided: { borderTopWidth: 1, borderTopColor: ClassicColors.divider_color },
});
