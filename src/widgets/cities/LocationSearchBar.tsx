/*
 * The search field above a city list, styled by `look`. The text is controlled by the caller:
 * typing and clearing both go through `onChangeText`, and the field shows whatever `value` comes
 * back.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import type { FieldProps } from "@/components/fields/Field";
import { SearchBox } from "@/components/fields/SearchBox";
import { Colors } from "@/components/tokens/Colors";

import type { PickerLook } from "./pickerLooks";

export type CitySearch = Pick<FieldProps, "onFocus" | "onBlur"> & {
  value: string;
  onChangeText: (text: string) => void;
};

const styles = StyleSheet.create({
  search: { height: 44, margin: 16, marginTop: 4, borderRadius: 20 },
  labs: { margin: 16, borderRadius: 24 },
  delivery: { marginHorizontal: 16 },
});

/**
 * Spread after the common placeholder and before the caller's props. `delivery` therefore replaces
 * "Search locality or City" with its own wording, while the other two looks keep it.
 */
const FIELDS: Record<PickerLook, FieldProps> = {
  search: { placeholderTextColor: Colors.content.gray.tertiary },
  labs: { autoCapitalize: "words" },
  delivery: { placeholder: "Search for city" },
};

export function LocationSearchBar({ look, ...search }: CitySearch & { look: PickerLook }) {
  // Only `labs` offers the clear button, and only while there is text. Pressing it asks the caller
  // for an empty value, and the button goes once that arrives.
  const clearable = look === "labs" && search.value !== "";

  return (
    <SearchBox
      placeholder="Search locality or City"
      {...FIELDS[look]}
      {...search}
      trailing={
        clearable && <IconButton icon={X} size={16} label="Clear search" onPress={() => search.onChangeText("")} />
      }
      boxStyle={styles[look]}
    />
  );
}
