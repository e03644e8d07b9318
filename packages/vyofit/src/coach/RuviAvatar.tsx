/*
 * Draws the coach's picture cropped to a disc, with a thin border on request.
 */
import { StyleSheet } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { stroke } from "../shared-core/tokens/FitColors";
import { Disc } from "../shared-core/ui/layout";

/**
 * The picture gets the disc's own size, so it covers the disc and the frame's hidden overflow cuts
 * off its corners.
 */
export function RuviAvatar({ size = 46, rimmed = false }) {
  return (
    <Disc size={size} style={[styles.frame, rimmed && styles.rim]}>
      <Picture source={ImageAssets.ruvi_avatar} size={size} contentFit="cover" />
    </Disc>
  );
}

const styles = StyleSheet.create({
  // The browser would drag the picture instead of the pill that holds it.
  frame: { overflow: "hidden", pointerEvents: "none" },
  rim: { borderWidth: 1, borderColor: stroke.primary.emphasis },
});
