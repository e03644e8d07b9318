import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Svg, { Line } from "react-native-svg";

const DEFAULT_COLOR = "#9999C2";

/** A dashed separator. @public */
export function DashComponent({ style, color }: { style?: StyleProp<ViewStyle>; color?: string }) {
  return (
    <View style={[styles.box, style]}>
      <Svg height={1} width="100%" style={styles.line}>
        <Line x1={0} x2="100%" y1={0.5} y2={0.5} stroke={color || DEFAULT_COLOR} strokeDasharray="4 3" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 1, justifyContent: "center" },
  // Out of the flow, or the browser would give the drawing a width of its own.
  line: { position: "absolute" },
});
