import type { LucideIcon } from "lucide-react-native";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { useRef, useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { Backdrop } from "@foundation/overlays/Backdrop";
import { Touchable } from "@foundation/press/Touchable";

import { IconButton } from "../buttons/IconButton";
import { AppModal } from "../dialogs/AppModal";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { overlays } from "../tokens/overlays";

type Option = { title: string; icon: LucideIcon; color: string; onPress: () => void };

const ROW = { width: 180, height: 48 };
const BUTTON = 24;

/** Three dots, and the menu that opens under them, or above them near the foot of the window. */
export function PopupMenu({ label, options }: { label: string; options: readonly Option[] }) {
  const anchor = useRef<View>(null);
  const window = useWindowDimensions();
  const [open, setOpen] = useState(false);
  const [place, setPlace] = useState<{ top: number; left: number }>();
  const close = () => setOpen(false);

  function openMenu() {
    const height = ROW.height * options.length;
    anchor.current?.measure((_x, _y, _width, _height, left, top) => {
      const fitsBelow = top + BUTTON + height + ROW.height < window.height;
      setPlace({ top: fitsBelow ? top + BUTTON : top - height, left: left + BUTTON - ROW.width });
    });
    setOpen(true);
  }

  return (
    <>
      <IconButton
        ref={anchor}
        icon={EllipsisVertical}
        size={18}
        label={label}
        aria-expanded={open}
        onPress={openMenu}
        style={styles.button}
      />
      <AppModal visible={open} label={label} onRequestClose={close}>
        <Backdrop color="transparent" onPress={close} />
        <View role="menu" style={[styles.menu, place]}>
          {options.map(({ title, icon: Icon, color, onPress }, index) => (
            <Touchable
              key={title}
              role="menuitem"
              exactTouchArea
              onPress={() => {
                close();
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
        </View>
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: BUTTON, height: BUTTON, alignItems: "center", justifyContent: "center" },
  menu: {
    position: "absolute",
    borderRadius: 8,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.floatingShadow,
  },
  row: { ...ROW, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16 },
  divided: { borderTopWidth: 1, borderTopColor: ClassicColors.divider_color },
});
