/*
 * Gives `SearchBox` the rounded look of the search screens. A caller's placeholder colour and
 * `boxStyle` come after the defaults, so they win.
 */
import { StyleSheet } from "react-native";

import type { FieldProps } from "@/components/fields/Field";
import { SearchBox } from "@/components/fields/SearchBox";
import { Colors } from "@/components/tokens/Colors";

export const SearchField = ({ boxStyle, ...props }: FieldProps) => (
  <SearchBox placeholderTextColor={Colors.content.gray.tertiary} {...props} boxStyle={[styles.box, boxStyle]} />
);

const styles = StyleSheet.create({ box: { height: 44, borderRadius: 20 } });
