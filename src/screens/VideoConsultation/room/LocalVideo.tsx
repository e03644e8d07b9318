/*
 * Shows the patient's own camera in a small preview, or the initials when the camera is off. The
 * preview sits in a larger invisible area whose measured size sets how far it can be dragged.
 * Turning the camera off swaps the contents, sends the preview back to its corner and brings up a
 * hint for a few seconds.
 */
import SwitchCamera from "lucide-react-native/icons/switch-camera";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { Touchable } from "@foundation/press/Touchable";
import { LocalVideoView } from "@platform/videoRoom";

import { SpeechBubble } from "../call/SpeechBubble";
import { useDrag } from "../call/useDrag";

type Props = { isVideoEnabled: boolean; initials: string | undefined; onFlip: () => void };

const { background, content } = Colors;

const SIZE = { width: 110, height: 130 };
/**
 * Measured from the bottom inset to the foot of the preview's area. `ABOVE_PREVIEW` builds on it
 * and comes to 120 + 130 + 12 = 262, so what the room places there moves along when either size
 * changes.
 */
const ABOVE_BAR = 120;
const HINT_MS = 5000;

/** From the foot of the room to just over the preview in its corner. */
export const ABOVE_PREVIEW = ABOVE_BAR + SIZE.height + 12;

/** The patient's own picture. It can be dragged about the call, and returns to its corner when the camera goes off. */
export function LocalVideo({ isVideoEnabled, initials, onFlip }: Props) {
  const insets = useSafeAreaInsets();
  // Starting at the preview's own size makes both drag ranges 0 until the area is laid out. An
  // area of 358 by 500 then allows 248 to the left and 370 upwards. `Math.max` keeps the ranges
  // from going negative in an area smaller than the preview.
  const [area, setArea] = useState(SIZE);
  const drag = useDrag({ left: Math.max(0, area.width - SIZE.width), up: Math.max(0, area.height - SIZE.height) });

  // Lets the effect call the current `springBack` without depending on it. The effect then runs on
  // a change of the camera alone, and not on renders that merely bring a new function.
  const springBack = useEffectEvent(drag.springBack);
  useEffect(() => {
    if (!isVideoEnabled) springBack();
  }, [isVideoEnabled]);

  return (
    <View
      style={[styles.area, { bottom: insets.bottom + ABOVE_BAR }]}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
    >
      <GestureDetector gesture={drag.gesture}>
        <Animated.View testID="own-picture" style={[styles.preview, drag.style]}>
          {isVideoEnabled ? (
            <>
              <LocalVideoView style={styles.video} />
              <Touchable label="Switch camera" onPress={onFlip} style={styles.flip}>
                <Disc size={32} color={background.additional.white}>
                  <SwitchCamera size={18} color={content.primary.default} />
                </Disc>
              </Touchable>
            </>
          ) : (
            <>
              <Disc size={80} color={background.additional.white}>
                <AppText variant="h1Bold" color={content.primary.emphasis} style={styles.initials}>
                  {initials}
                </AppText>
              </Disc>
              <CameraHint />
            </>
          )}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * Mounted only in the camera-off branch, so the hint starts afresh each time the camera goes off.
 */
function CameraHint() {
  const [isShown, setShown] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setShown(false), HINT_MS);
    // Turning the camera on within the five seconds unmounts the hint, and this stops its timer.
    return () => clearTimeout(timer);
  }, []);

  if (!isShown) return null;
  return (
    <SpeechBubble points="right" color={background.primary.emphasis} style={styles.hint}>
      <AppText variant="captionRegular" color={content.additional.white} align="center" style={styles.hintText}>
        Turn on video for better experience
      </AppText>
    </SpeechBubble>
  );
}

/**
 * The area covers much of the call, so `box-none` lets touches beside the preview reach what lies
 * beneath. The hint is placed from the preview's right edge: 110 + 12 puts it 12 to the left of
 * the preview.
 */
const styles = StyleSheet.create({
  area: {
    position: "absolute",
    top: 150,
    left: 16,
    right: 16,
    alignItems: "flex-end",
    justifyContent: "flex-end",
    pointerEvents: "box-none",
  },
  preview: {
    ...SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: background.primary.quaternary,
    boxShadow: overlays.barShadow,
  },
  video: { ...SIZE, overflow: "hidden", borderRadius: 12 },
  flip: { position: "absolute", top: 4, right: 4 },
  initials: { fontSize: 32, lineHeight: 38 },
  hint: { position: "absolute", right: SIZE.width + 12, width: 133, minHeight: 48 },
  hintText: { lineHeight: 16 },
});
