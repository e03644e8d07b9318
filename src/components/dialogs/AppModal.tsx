import type { ReactNode } from "react";
import { Modal, type ModalProps } from "react-native";

import { ToastHost } from "../feedback/ToastHost";

type Props = Pick<ModalProps, "animationType" | "onShow"> & {
  visible: boolean;
  label?: string;
  /** Called by the back key. Without it the key does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
};

/**
 * A transparent layer over the whole app. It exists only while shown, so that the latest one is on top in the browser
 * too, and draws the toasts itself, since on Android it is a window above the app's own.
 */
export function AppModal({ visible, label, animationType = "fade", onRequestClose, onShow, children }: Props) {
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
      {children}
      <ToastHost inModal />
    </Modal>
  );
}
