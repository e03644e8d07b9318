import { NavigationContext } from "@react-navigation/native";
import { Children, use, useEffect, useEffectEvent, useRef } from "react";
import { AccessibilityInfo, type TextProps } from "react-native";

/**
 * Has a screen reader say what has just appeared, which Android's does not read by itself. The browser's reads it by its role
 * or its live region, and this does nothing there.
 */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Announces a text when it appears, unless it `was` there already, and again whenever it changes. A covered screen is silent. */
export function useAnnouncement(text: string | null | undefined, was?: string) {
  const screen = use(NavigationContext);
  const said = useRef<typeof text>(was);

  const tell = useEffectEvent(() => {
    if (text && text !== said.current && screen?.isFocused() !== false) announce(text);
    said.current = text;
  });
  useEffect(() => tell(), [text]);
}

/** Gives a `Text` the voice that its role or `aria-live` promises: an alert or a status speaks up at once, any other when it changes. */
export function useLiveText({ role, "aria-live": live, children }: TextProps) {
  const speaksUp = role === "alert" || role === "status";
  const isLive = speaksUp || live === "polite";
  const words = isLive ? Children.toArray(children).filter((part) => typeof part !== "object") : [];
  const text = words.join("");
  useAnnouncement(text, speaksUp ? "" : text);
}
