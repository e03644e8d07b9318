import { createContext, Fragment, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withSequence, withTiming } from "react-native-reanimated";

import { useAnimation } from "../motion/useAnimation";

const swingTo = (opacity: number, duration: number) => withRepeat(withTiming(opacity, { duration }), -1, true);

const PACES = {
  slow: () => swingTo(1, 1000),
  steady: () => swingTo(1, 700),
  soft: () => swingTo(0.85, 700),
  faint: () => swingTo(0.7, 800),
  quick: () => swingTo(1, 500),
  flicker: () => swingTo(0.8, 250),
  fadeInThenQuick: () => withSequence(withTiming(1, { duration: 500 }), swingTo(0.5, 500)),
};

/** `from` is the opacity at the start. */
type Pulse = { from: number; pace?: keyof typeof PACES };

type Props = {
  label?: string;
  /** Draws the children this many times, as the rows of a list. */
  repeat?: number;
  /** Pulses as a whole, borders included, instead of block by block. */
  pulse?: Pulse;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const PulsesAsWhole = createContext(false);

/** Holds the blocks that stand in for loading content, and announces them as one busy indicator. */
export function Skeleton({ label = "Loading", repeat = 1, pulse, style, children }: Props) {
  const outline = (
    <View accessible role="progressbar" aria-label={label} style={style}>
      {Array.from({ length: repeat }, (_, index) => (
        <Fragment key={index}>{children}</Fragment>
      ))}
    </View>
  );
  return pulse ? <Pulsing {...pulse}>{outline}</Pulsing> : outline;
}

function Pulsing({ from, pace = "slow", children }: Pulse & { children: ReactNode }) {
  const opacity = useAnimation(from, PACES[pace]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={fade}>
      <PulsesAsWhole value>{children}</PulsesAsWhole>
    </Animated.View>
  );
}
