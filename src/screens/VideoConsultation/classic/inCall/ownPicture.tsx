/*
 * Shows the patient's own tile in the corner of the call: the live camera, which can be dragged,
 * or a still tile with the initials while there is no camera picture. Both share one base style
 * and the same mark for a muted microphone, so switching the video changes the content but hardly
 * the place.
 */
import MicOff from "lucide-react-native/icons/mic-off";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";

import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { overlays } from "@/components/tokens/overlays";
import { LocalVideoView } from "@platform/videoRoom";

import { useDrag } from "../../call/useDrag";
import { callColors } from "../classicColors";
import { ToolTip } from "./ToolTip";

/**
 * Positioned absolutely, so it needs a tile around it and doesn't shift what is in there.
 */
const MutedMark = () => <MicOff size={15} color={callColors.strike} style={styles.muted} />;

/** The patient's camera, which can be dragged anywhere. */
export function DragPreview({ isMuted }: { isMuted: boolean }) {
  // The gesture and the style come from the same hook and belong together: the detector feeds the
  // movement, and the animated style applies it to the tile.
  const drag = useDrag();
  return (
    <GestureDetector gesture={drag.gesture}>
      <Animated.View style={[styles.tile, styles.clipped, drag.style]}>
        <LocalVideoView style={StyleSheet.absoluteFill} />
        {isMuted && <MutedMark />}
      </Animated.View>
    </GestureDetector>
  );
}

type Props = { initials: string | undefined; isMuted: boolean; isShowToolTip: boolean };

/** Stands in for the camera while it is off. */
export function VideoDisable({ initials, isMuted, isShowToolTip }: Props) {
  // The tip is shown beside the tile, not in it: it starts at 122, which is 15 past the tile's
  // width of 107. That is why this tile must not take the `clipped` style, which would cut the tip
  // off.
  return (
    <View style={[styles.tile, styles.still]}>
      <Disc size={62} color={colorScheme.AppBlue}>
        <CustomFontTextView variant="heading" style={styles.initials}>
          {initials}
        </CustomFontTextView>
      </Disc>
      {isShowToolTip && (
        <ToolTip points="left" style={styles.tip}>
          {"Turn on video for\n better experience"}
        </ToolTip>
      )}
      {isMuted && <MutedMark />}
    </View>
  );
}

/**
 * In the style arrays later entries win, so `still` makes the initials tile 3 smaller each way
 * than the camera's.
 */
const styles = StyleSheet.create({
  tile: {
    position: "absolute",
    top: 16,
    left: 16,
    width: 110,
    height: 130,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.barShadow,
  },
  clipped: { overflow: "hidden" },
  still: { width: 107, height: 127 },
  initials: { fontSize: 24, color: ClassicColors.white },
  tip: { position: "absolute", left: 122, width: 140 },
  muted: { position: "absolute", right: 8, bottom: 8 },
});
