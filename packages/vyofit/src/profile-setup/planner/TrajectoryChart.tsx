import { useId } from "react";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedProps, withDelay, withTiming } from "react-native-reanimated";
import Svg, { Circle, Defs, Line, LinearGradient, Path, Rect, Stop, Text } from "react-native-svg";

import { useAnimation } from "@foundation/motion/useAnimation";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { formatWeeks } from "./planRules";
import { DOT_INSET, trajectoryOf } from "./trajectory";

const ACCENT = background.accent.default;
const DASH = 700;
const LABEL = { fontFamily: "DMSans-Medium", fontSize: 10 };

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

// With reduced motion the library ends each of these at once.
const drawLine = () => withDelay(100, withTiming(0, { duration: 900, easing: Easing.bezier(0.65, 0, 0.35, 1) }));
const fadeIn = (delay: number, duration: number) => () => withDelay(delay, withTiming(1, { duration }));
const [showStart, showArea, showEnd] = [fadeIn(100, 400), fadeIn(700, 500), fadeIn(950, 400)];

function useFade(animate: () => number) {
  const opacity = useAnimation(0, animate);
  return useAnimatedProps(() => ({ opacity: opacity.get() }));
}

type Props = { current: number; target: number; weeks: number; width: number; height: number };

export function TrajectoryChart({ current, target, weeks, width, height }: Props) {
  const gradient = useId();
  const dashOffset = useAnimation(DASH, drawLine);
  const drawing = useAnimatedProps(() => ({ strokeDashoffset: dashOffset.get() }));
  const startFade = useFade(showStart);
  const areaFade = useFade(showArea);
  const endFade = useFade(showEnd);

  const { startY, endX, endY, curve, area } = trajectoryOf(current, target, width, height);
  const badgeText = `${target} kg in ${formatWeeks(weeks)}`;
  const badgeWidth = badgeText.length * 6.1 + 12;
  const badge = { x: Math.max(0, endX - badgeWidth - 4), y: Math.max(0, endY - 22) };

  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id={gradient} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={ACCENT} stopOpacity={0.28} />
          <Stop offset={1} stopColor={ACCENT} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {[0, height / 3, (2 * height) / 3, height].map((y) => (
        <Line
          key={y}
          x1={0}
          x2={width}
          y1={y}
          y2={y}
          stroke={stroke.gray.rest}
          strokeWidth={0.5}
          strokeDasharray="4 4"
        />
      ))}
      <AnimatedPath d={area} fill={`url(#${gradient})`} animatedProps={areaFade} />
      <AnimatedPath
        d={curve}
        fill="none"
        stroke={ACCENT}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray={DASH}
        animatedProps={drawing}
      />
      <AnimatedCircle
        cx={DOT_INSET}
        cy={startY}
        r={5}
        fill={background.gray.white}
        stroke={stroke.primary.emphasis}
        strokeWidth={2}
        animatedProps={startFade}
      />
      <AnimatedCircle cx={endX} cy={endY} r={5} fill={ACCENT} animatedProps={endFade} />
      <Text
        {...LABEL}
        x={14}
        y={startY < 20 ? startY + 16 : startY - 6}
        fill={content.gray.secondary}
      >{`${current} kg today`}</Text>
      <Rect {...badge} width={badgeWidth} height={16} rx={4} fill={background.primary.emphasis} />
      <Text {...LABEL} x={badge.x + badgeWidth / 2} y={badge.y + 11} textAnchor="middle" fill={content.gray.white}>
        {badgeText}
      </Text>
    </Svg>
  );
}
