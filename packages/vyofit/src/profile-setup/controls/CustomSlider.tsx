/*
 * A slider that keeps no value of its own: the parent passes the value in, and touches, drags and
 * steps go back out through onChange as numbers held between min and max. The measured width links
 * the two directions, as one formula places the thumb for a value and its inverse reads a value
 * from a touch.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";

import { stepping } from "@platform/stepping";

import { within } from "../../shared-core/format/numbers";
import { background, stroke } from "../../shared-core/tokens/FitColors";
import { Row } from "../../shared-core/ui/layout";
import { useSize } from "../../shared-core/ui/useSize";
import type { ScaleProps } from "./RulerPicker";

const INSET = 16;
const THUMB = 36;
/**
 * The marks are decoration, spread evenly whatever the range, and do not stand for particular
 * values.
 */
const MARKS = Array.from({ length: 12 }, (_, mark) => mark);

/** Whole numbers along a track, set by a touch anywhere on it, a drag or the arrow keys. */
export function CustomSlider({ label, value, valueText, min, max, onChange }: ScaleProps) {
  const { width, onLayout } = useSize();
  // At least 1, because touchAt divides by it and a width of 0 would make it negative.
  const track = Math.max(1, width - 2 * INSET);
  // Centres the thumb on the value: with a width of 332 and a range of 30 to 180, 105 lies
  // halfway, at 16 + 150 - 18 = 148. At the minimum the sum is -2, so the limit keeps the thumb
  // inside the border.
  const thumbLeft = within(
    INSET + ((value - min) / (max - min)) * track - THUMB / 2,
    1,
    Math.max(1, width - THUMB - 1),
  );

  // A touch within the inset counts as the nearest end. With the same width and range, x = 91 is a
  // quarter of the way, 67.5, which rounds to 68.
  const touchAt = ({ x }: { x: number }) => onChange(Math.round(min + within((x - INSET) / track, 0, 1) * (max - min)));
  // It takes the touch at once, so that neither a scroller nor a sheet around it can.
  const drag = Gesture.Pan().runOnJS(true).minDistance(0).onBegin(touchAt).onUpdate(touchAt);

  return (
    <GestureDetector gesture={drag}>
      <View
        accessible
        role="slider"
        aria-label={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={valueText}
        {...stepping((by) => onChange(within(value + by, min, max)))}
        onLayout={onLayout}
        style={styles.slider}
      >
        <LinearGradient
          colors={["#EAF1F8", background.gray.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.pill}
        />
        <Row spread style={styles.marks}>
          {MARKS.map((mark) => (
            <View key={mark} style={styles.mark} />
          ))}
        </Row>
        <LinearGradient
          colors={[background.primary.default, background.accent.default]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.track}
        />
        {width > 0 && <View style={[styles.thumb, { left: thumbLeft }]} />}
      </View>
    </GestureDetector>
  );
}

/**
 * The thumb's top of 22 centres it in the slider: (80 - 36) / 2.
 */
const styles = StyleSheet.create({
  slider: { height: 80, justifyContent: "center", paddingHorizontal: INSET, borderRadius: 18 },
  pill: { ...StyleSheet.absoluteFill, borderRadius: 18, borderWidth: 1, borderColor: stroke.gray.rest },
  marks: { position: "absolute", top: 8, left: INSET, right: INSET },
  mark: { width: 1, height: 6, opacity: 0.4, backgroundColor: stroke.primary.default },
  track: { height: 8, borderRadius: 4 },
  thumb: {
    position: "absolute",
    top: 22,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 4,
    borderColor: stroke.primary.emphasis,
    backgroundColor: background.gray.white,
  },
});
