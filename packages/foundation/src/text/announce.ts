import { Children, useEffect, useRef } from "react";
import { AccessibilityInfo, type TextProps } from "react-native";

/**
 * Has a screen reader say what has just appeared, which Android's does not read by itself. The browser's reads it by its role
 * or its live region, and this does nothing there.
 */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Announces a text when it appears, unless it `was` there already, and again whenever it changes. */
export function useAnnouncement(text: string | null | undefined, was?: string) {
  const said = useRef<typeof text>(was);

  useEffect(() => {
    if (text && text !== said.current) announce(text);
    said.current = text;
  }, [text]);
}

/** Gives a `Text` the voice that its role or `aria-live` promises: an alert or a status speaks up at once, any other when it changes. */
export function useLiveText({ role, "aria-live": live, children }: TextProps) {
  const speaksUp = role === "alert" || role === "status";
  const isLive = speaksUp || live === "polite";
  const words = isLive ? Children.toArray(children).filter((part) => typeof part !== "object") : [];
  const text = words.join("");
  useAnnouncement(text, speaksUp ? "" : text);
}
