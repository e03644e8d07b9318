import { type ReactNode, use, useEffect, useId, useLayoutEffect } from "react";
import { Modal, type ModalProps } from "react-native";

import { DoubleTapShield, shieldLastTap } from "../press/DoubleTapShield";
import { useAnnouncement } from "../text/announce";
import { EnclosingLayers, openLayer } from "./openLayers";

export type LayerWindowProps = Pick<ModalProps, "animationType" | "onShow"> & {
  label?: string;
  /** Called by the back key. Without it the key does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
};

/** A transparent window over the whole app. Mount it to show it, so that the latest is on top in the browser too. */
export function LayerWindow({ label, animationType = "fade", onRequestClose, onShow, children }: LayerWindowProps) {
  const id = useId();
  const enclosing = use(EnclosingLayers);
  useLayoutEffect(() => openLayer(id), [id]);
  // Closing, it uncovers what lies under the finger.
  useEffect(() => {
    shieldLastTap();
    return shieldLastTap;
  }, []);
  // Android's windows take no name.
  useAnnouncement(label);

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
        <DoubleTapShield>{children}</DoubleTapShield>
      </EnclosingLayers>
    </Modal>
  );
}
