import { useEffect } from "react";
import { StatusBar, type StatusBarStyle } from "react-native";

import { useScreenFocused } from "./useScreenFocused";

type Look = { style: StatusBarStyle; animated?: boolean; backgroundColor?: string };

/** Sets the status bar's look whenever the screen gains focus. Nothing is undone: the next screen sets its own. */
export function useStatusBar({ style, animated = true, backgroundColor }: Look) {
  const focused = useScreenFocused();

  useEffect(() => {
    if (!focused) return;
    StatusBar.setBarStyle(style, animated);
    if (backgroundColor) StatusBar.setBackgroundColor(backgroundColor, animated);
  }, [focused, style, animated, backgroundColor]);
}
