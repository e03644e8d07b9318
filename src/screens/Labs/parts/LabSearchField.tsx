/*
 * A search box whose text is held by the caller: typing and clearing both report through
 * `onSearch`, and the field changes once the new `value` comes back.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { SearchBox } from "@/components/fields/SearchBox";

type Props = { value: string; onSearch: (text: string) => void; placeholder: string };

export function LabSearchField({ onSearch, ...input }: Props) {
  // The placeholder doubles as the accessible name. The clear button is there only while there is
  // text.
  return (
    <SearchBox
      {...input}
      aria-label={input.placeholder}
      onChangeText={onSearch}
      trailing={
        input.value !== "" && <IconButton icon={X} size={16} label="Clear search" onPress={() => onSearch("")} />
      }
      boxStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { margin: 16, borderRadius: 24 } });
