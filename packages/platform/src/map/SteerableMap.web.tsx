/*
 * Wraps the drawn map in a frame that can take the keyboard focus. An arrow key moves the inner
 * map through its handle, and the inner map reports back through `rest`, which stores the region
 * as the start of the next step.
 */
import { type KeyboardEvent, useImperativeHandle, useRef } from "react";

import { DrawnMap } from "./DrawnMap";
import type { MapHandle, MapViewProps, Region } from "./types";

const STEP = 0.001;

const DIRECTIONS: Partial<Record<string, [north: number, east: number]>> = {
  ArrowUp: [1, 0],
  ArrowDown: [-1, 0],
  ArrowLeft: [0, -1],
  ArrowRight: [0, 1],
};

/** The drawn map, which the arrow keys move as well. */
export function SteerableMap({ ref, onRest, ...props }: MapViewProps) {
  const map = useRef<MapHandle>(null);
  // Follows resting places only, so it does not change while a drag is under way.
  const shown = useRef(props.initialRegion);
  useImperativeHandle(ref, () => ({ moveTo: (region) => map.current?.moveTo(region) }), []);

  function rest(region: Region) {
    shown.current = region;
    onRest(region);
  }

  function step({ key }: KeyboardEvent) {
    // Another key yields an empty array and so two undefined values. The test is for undefined
    // because 0 is a valid direction.
    const [north, east] = DIRECTIONS[key] ?? [];
    if (north === undefined || east === undefined) return;
    const { latitude, longitude } = shown.current;
    map.current?.moveTo({ ...shown.current, latitude: latitude + north * STEP, longitude: longitude + east * STEP });
  }

  return (
    <div role="application" aria-label="Map" tabIndex={0} onKeyDown={step} style={FRAME}>
      <DrawnMap {...props} ref={map} onRest={rest} />
    </div>
  );
}

/**
 * `touchAction: "none"` keeps the browser from scrolling the page in place of dragging the map.
 */
const FRAME = { position: "absolute", inset: 0, cursor: "grab", touchAction: "none", userSelect: "none" } as const;
