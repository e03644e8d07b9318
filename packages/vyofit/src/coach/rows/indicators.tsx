/*
 * Shows that a reply is on its way: three pulsing dots for text, a glowing microphone for voice.
 * Both sit in the same labelled row beside the coach's picture, and their animations run from
 * mount until the row is taken away.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withDelay, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

import { background, content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { MicIcon } from "../icons";
import { CoachRow } from "./Bubble";

/**
 * The -1 repeats without end, and true plays every second run backwards, so the value swings back
 * instead of jumping.
 */
const swing = (to: number, duration: number) =>
  withRepeat(withTiming(to, { duration, easing: Easing.inOut(Easing.ease) }), -1, true);

/**
 * A swing there and back takes 600 ms, so delays 200 apart spread the dots evenly over it. The
 * functions are built once, not on each render.
 */
const DOT_PULSES = [0, 200, 400].map((delay) => () => withDelay(delay, swing(0.7, 300)));
const glow = () => swing(1, 500);

export function TypingIndicator() {
  return (
    <Awaited label="Ruvi is typing">
      {DOT_PULSES.map((pulse, dot) => (
        <Dot key={dot} pulse={pulse} />
      ))}
    </Awaited>
  );
}

/**
 * A component of its own, so that each dot has its own animation hooks.
 */
function Dot({ pulse }: { pulse: () => number }) {
  const scale = useAnimation(1, pulse);
  const motion = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View style={[styles.dot, motion]} />;
}

export function CoachVoiceReplyIndicator() {
  return (
    <Awaited label="Ruvi is speaking">
      <FitText variant="h2Regular">(</FitText>
      <MicSpeakingIcon color={content.gray.default} />
      <FitText variant="h2Regular">)</FitText>
    </Awaited>
  );
}

/**
 * The opacity swings between 0.4 and 1. It sits on a wrapping view, so the icon itself need not be
 * animated.
 */
function MicSpeakingIcon({ size = 22, color }: { size?: number; color: string }) {
  const opacity = useAnimation(0.4, glow);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={fade}>
      <MicIcon size={size} color={color} />
    </Animated.View>
  );
}

/**
 * `accessible` joins the children into one element, so a screen reader speaks the label and not
 * the brackets around the microphone.
 */
function Awaited({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <CoachRow>
      <Row accessible role="progressbar" aria-label={label} gap={4} style={styles.row}>
        {children}
      </Row>
    </CoachRow>
  );
}

const styles = StyleSheet.create({
  row: { height: 32, paddingHorizontal: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: background.primary.default },
});
