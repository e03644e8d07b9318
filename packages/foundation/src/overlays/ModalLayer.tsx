import { type ReactNode, use, useId, useLayoutEffect } from "react";
import { Modal, type ModalProps } from "react-native";

import { TapWatch } from "../press/DoubleTapShield";
import { EnclosingLayers, openLayer } from "./openLayers";

export type ModalLayerProps = Pick<ModalProps, "animationType" | "onShow"> & {
  visible: boolean;
  label?: string;
  /** Called by the back key. Without it the key does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
};

/** A transparent layer over the whole app. It exists only while shown, so the latest is on top in the browser too. */
export function ModalLayer({
  visible,
  label,
  animationType = "fade",
  onRequestClose,
  onShow,
  children,
}: ModalLayerProps) {
  const id = useId();
  const enclosing = use(EnclosingLayers);
  useLayoutEffect(() => (visible ? openLayer(id) : undefined), [visible, id]);

  if (!visible) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      animationType={animationType}
      onShow={onShow}
      onRequestClose={() => onRequestClose?.()}
    >
      <EnclosingLayers value={[...enclosing, id]}>
        <TapWatch>{children}</TapWatch>
      </EnclosingLayers>
    </Modal>
  );
}
