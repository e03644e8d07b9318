import { type ComponentProps, type ReactNode, useRef, useState } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { Backdrop } from "@foundation/overlays/Backdrop";

import { AppModal } from "../dialogs/AppModal";

type Frame = Record<"left" | "top" | "width" | "height", number>;

/** Opens a `Menu` beside its button. `placeBeside` gets the button's frame in the window. */
export function useMenu(placeBeside: (button: Frame) => ViewStyle) {
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState<ViewStyle>();

  function open() {
    button.current?.measure((_x, _y, width, height, left, top) => setPlace(placeBeside({ left, top, width, height })));
    setOpen(true);
  }

  return { button, open, layer: { isOpen, place, close: () => setOpen(false) } };
}

type Props = Pick<ComponentProps<typeof AppModal>, "animationType"> & {
  layer: ReturnType<typeof useMenu>["layer"];
  label: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lies over the whole app, so that no scroll view or sheet can clip it. A press beside it closes it. */
export function Menu({ layer: { isOpen, place, close }, label, animationType, style, children }: Props) {
  return (
    <AppModal visible={isOpen} label={label} animationType={animationType} onRequestClose={close}>
      <Backdrop color="transparent" onPress={close} />
      <View role="menu" style={[styles.menu, style, place]}>
        {children}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({ menu: { position: "absolute" } });
