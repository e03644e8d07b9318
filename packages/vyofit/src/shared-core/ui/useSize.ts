import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The size of the view that takes `onLayout`; 0 by 0 until it is known. A covered screen keeps its last size. */
export function useSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });

  function onLayout({
    nativeEvent: {
      layout: { width, height },
    },
  }: LayoutChangeEvent) {
    if (width > 0 && (width !== size.width || height !== size.height)) setSize({ width, height });
  }

  return { ...size, onLayout };
}
