/*
 * Draws a repeating tile of streets and lets a finger drag it. The region in state sets the offset
 * of the pattern, and a drag works out a new region from the place where it began. The end of a
 * drag and the handle's `moveTo` share one function, which also reports the resting region. The
 * region's deltas are passed along but do not change the scale.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import Svg, { Defs, Path, Pattern, Rect } from "react-native-svg";

import type { MapViewProps, Region } from "./types";

/**
 * Both axes use this scale, so a drag of 40 points moves the region by 0.001 degrees.
 */
const POINTS_PER_DEGREE = 40_000;
/** The side of the square of streets that repeats. */
const TILE = 360;

const BLOCKS = "M14 14h92v62H14zM134 104h92v62h-92zM254 14h92v62h-92zM14 284h92v62H14zM254 194h92v62h-92z";
const PARKS = "M134 194h92v152h-92zM254 104h42v62h-42z";
const LANES = "M0 90h360M0 270h120M240 270h120M120 0v360M60 180v90M310 90v90M180 0v90";
/**
 * Roads along the edges show half their width in each tile, and the neighbouring tile supplies the
 * other half. That is why the lines at 0 and at 360 are both needed.
 */
const ROADS = "M0 0h360M0 180h360M0 360h360M0 0v360M240 0v360M360 0v360";

/** Invented streets, for where there is no map service. It can be dragged like a real one. */
export function DrawnMap({ ref, initialRegion, onReady, onRest }: MapViewProps) {
  const [region, setRegion] = useState(initialRegion);
  // Holds where the finger went down and the region at that moment. It is a ref because changing
  // it needs no new drawing.
  const grip = useRef({ x: 0, y: 0, region });
  // Lets the effect below run once, on mounting, and still call the current `onReady`.
  const ready = useEffectEvent(onReady);

  function moveTo(next: Region) {
    setRegion(next);
    onRest(next);
  }

  useImperativeHandle(ref, () => ({ moveTo }));
  useEffect(() => {
    ready();
  }, []);

  // Measures from the grip and not from the last move, so rounding does not add up. A finger that
  // goes 80 points down and 80 to the right adds 0.002 to the latitude and takes 0.002 from the
  // longitude, which makes the streets follow it.
  function draggedTo({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const { x, y, region: from } = grip.current;
    return {
      ...from,
      latitude: from.latitude + (pageY - y) / POINTS_PER_DEGREE,
      longitude: from.longitude - (pageX - x) / POINTS_PER_DEGREE,
    };
  }

  // The remainder keeps the offset within one tile: a longitude of 0.01 is 400 points, which gives
  // -40. A negative remainder does no harm, because the pattern repeats in both directions.
  const left = -((region.longitude * POINTS_PER_DEGREE) % TILE);
  const top = (region.latitude * POINTS_PER_DEGREE) % TILE;

  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        grip.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, region };
      }}
      onResponderMove={(event) => setRegion(draggedTo(event))}
      onResponderRelease={(event) => moveTo(draggedTo(event))}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <Pattern id="streets" x={left} y={top} width={TILE} height={TILE} patternUnits="userSpaceOnUse">
            <Rect width={TILE} height={TILE} fill="#F0EEE9" />
            <Path d={BLOCKS} fill="#E4E1DA" />
            <Path d={PARKS} fill="#CFE8C9" />
            <Path d={LANES} stroke="#FFFFFF" strokeWidth={6} />
            <Path d={ROADS} stroke="#FFFFFF" strokeWidth={14} />
            <Path d="M0 180h360" stroke="#FBE3A6" strokeWidth={10} />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#streets)" />
      </Svg>
    </View>
  );
}
