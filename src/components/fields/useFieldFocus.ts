import { useState } from "react";
import type { TextInputProps } from "react-native";

type Handlers = Pick<TextInputProps, "onFocus" | "onBlur">;

/** Follows an input's focus, then tells the caller's own handlers. Spread the second value on the input. */
export function useFieldFocus({ onFocus, onBlur }: Handlers = {}): [focused: boolean, Handlers] {
  const [focused, setFocused] = useState(false);

  return [
    focused,
    {
      onFocus(event) {
        setFocused(true);
        onFocus?.(event);
      },
      onBlur(event) {
        setFocused(false);
        onBlur?.(event);
      },
    },
  ];
}
