/*
 * Draws an animated doctor as SVG from a single frame counter, which a timer raises about eight
 * times a second until the component unmounts. The eyes, the tilt of the head and the mouth are
 * computed from that counter, so the picture needs no other state. Of the props, only the style is
 * used.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import Svg, { Circle, Ellipse, G, Path, Rect } from "react-native-svg";

import type { RemoteVideoProps } from "../types";

/**
 * At this pace one sway of the head takes 2π × 6, or about 38 frames, which is some 4.5 seconds.
 */
const FRAME_MS = 120;
const SKIN = "#D9A47F";
const HAIR = "#2E2623";

/** The sandbox's doctor, who sways, talks and blinks. */
export function DrawnDoctor({ style }: RemoteVideoProps) {
  const [frame, setFrame] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setFrame((count) => count + 1), FRAME_MS);
    return () => clearInterval(timer);
  }, []);

  // The eyes are nearly shut in one frame of 30, first in frame 29, so a blink lasts 120 ms and
  // comes every 30 × 120 ms = 3.6 s.
  const eye = frame % 30 === 29 ? 1 : 6;

  return (
    <View testID="doctor-video" style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice">
        <Rect width={390} height={844} fill="#CFE0EC" />
        <Rect x={24} y={190} width={84} height={104} rx={6} fill="#F1F6FB" stroke="#99B3CD" strokeWidth={5} />
        <Path d="M66 220v44M44 242h44" stroke="#5DB85B" strokeWidth={13} />
        <Path d="M-10 844V640c0-90 80-130 205-130s205 40 205 130v204z" fill="#FFFFFF" />
        <Path d="M140 514l55 190 55-190z" fill="#1F5891" />
        <Path d="M165 450h60v66c-14 34-46 34-60 0z" fill="#C8926D" />
        <Path
          d="M132 520c-26 50-26 96-12 134M258 520c26 40 28 80 20 110"
          stroke="#363B3F"
          strokeWidth={7}
          fill="none"
        />
        <Circle cx={122} cy={664} r={15} fill="#B2B8BE" stroke="#363B3F" strokeWidth={5} />
        <G transform={`rotate(${2 * Math.sin(frame / 6)} 195 480)`}>
          <Ellipse cx={195} cy={366} rx={94} ry={104} fill={HAIR} />
          <Ellipse cx={195} cy={388} rx={76} ry={92} fill={SKIN} />
          <Path d="M114 366c0-110 162-110 162 0-30-14-56-32-66-50-20 24-60 42-96 50z" fill={HAIR} />
          <Ellipse cx={166} cy={388} rx={6} ry={eye} fill={HAIR} />
          <Ellipse cx={224} cy={388} rx={6} ry={eye} fill={HAIR} />
          <Path d={`M174 432q21 ${18 + 10 * Math.abs(Math.sin(frame))} 42 0z`} fill="#8C3B34" />
        </G>
      </Svg>
    </View>
  );
}
