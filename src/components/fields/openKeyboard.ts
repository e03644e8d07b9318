import { Keyboard, type TextInput } from "react-native";

/**
 * Takes the user to a field. Android's back key closes the keyboard but leaves the field focused, and focusing that
 * again would do nothing.
 */
export function openKeyboard(input: Pick<TextInput, "focus" | "blur"> | null) {
  if (!Keyboard.isVisible()) input?.blur();
  input?.focus();
}
