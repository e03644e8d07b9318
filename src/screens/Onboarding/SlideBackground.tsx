/*
 * Fills its parent with a flat colour and, where a glow is given, lays an elliptical gradient over
 * it.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Defs, Ellipse, RadialGradient, Stop } from "react-native-svg";

import { DESIGN_FRAME, type Glow } from "./slides";

/**
 * The id becomes part of the gradient's name, which keeps the gradients of different slides apart.
 * The design frame is stretched to the view without keeping its proportions, so a cx of 206 out of
 * 412 is the middle on any screen.
 */
export function SlideBackground({ base, glow, id }: { base: string; glow?: Glow; id: string }) {
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: base }]}>
      {glow && (
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${DESIGN_FRAME.width} ${DESIGN_FRAME.height}`}
          preserveAspectRatio="none"
        >
          <Defs>
            <RadialGradient id={`glow_${id}`}>
              <Stop offset={0} stopColor={glow.color} stopOpacity={glow.opacity} />
              <Stop offset={glow.end} stopColor={glow.color} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Ellipse cx={glow.cx} cy={glow.cy} rx={glow.rx} ry={glow.ry} fill={`url(#glow_${id})`} />
        </Svg>
      )}
    </View>
  );
}
