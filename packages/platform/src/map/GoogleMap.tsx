/*
 * Fits the native map to the shared map props: `moveTo` becomes an animation, and the library's
 * own callbacks feed `onReady` and `onRest`.
 */
import { useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import NativeMap from "react-native-maps";

import type { MapViewProps } from "./types";

const MOVE_MS = 1000;

export function GoogleMap({ ref, initialRegion, onReady, onRest }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // Until the native map is mounted the ref is null, and a move is dropped without an error.
  useImperativeHandle(ref, () => ({ moveTo: (region) => map.current?.animateToRegion(region, MOVE_MS) }), []);

  return (
    <NativeMap
      ref={map}
      accessibilityLabel="Map"
      initialRegion={initialRegion}
      onMapReady={() => onReady()}
      onRegionChangeComplete={(region) => onRest(region)}
      style={StyleSheet.absoluteFill}
    />
  );
}
