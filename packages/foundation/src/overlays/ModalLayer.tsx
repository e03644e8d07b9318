import { useScreenFocused } from "../screen/useScreenFocused";
import { LayerWindow, type LayerWindowProps } from "./LayerWindow";

export type ModalLayerProps = LayerWindowProps & { visible: boolean };

/** A transparent layer over the whole app, which stays behind with its own screen. */
export function ModalLayer({ visible, ...window }: ModalLayerProps) {
  return useScreenFocused() && visible && <LayerWindow {...window} />;
}
