/*
 * Wraps `Field` with a search icon, a search key on the keyboard and a fixed border, and keeps no
 * state, so the caller holds the text and does the filtering.
 */
import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";

import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";
import { Field, type FieldProps } from "./Field";

/** A bordered field that filters or searches the list beneath it. */
export function SearchBox({ boxStyle, style, ...props }: FieldProps) {
  // The defaults stand before the spread, so a caller can replace any of them, even the icon; the
  // two styles come after it and are merged instead.
  return (
    <Field
      autoCorrect={false}
      returnKeyType="search"
      placeholderTextColor={Colors.content.gray.secondary}
      leading={<Search size={20} color={Colors.content.gray.secondary} />}
      {...props}
      boxStyle={[styles.box, boxStyle]}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    height: 46,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  input: { ...typography.body3Regular, color: Colors.content.gray.emphasis },
});
