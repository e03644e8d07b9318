import { ModalLayer, type ModalLayerProps } from "@foundation/overlays/ModalLayer";

import { ToastHost } from "../feedback/ToastHost";

/** A layer over the whole app. It draws the toasts itself, since on Android it is a window above the app's own. */
export function AppModal({ children, ...props }: ModalLayerProps) {
  return (
    <ModalLayer {...props}>
      {children}
      <ToastHost inModal />
    </ModalLayer>
  );
}
