/*
 * Draws the search box for lab tests; the text itself is owned by the parent.
 */
import { StyleSheet } from "react-native";

import { SearchBox } from "@/components/fields/SearchBox";
import { CloseIcon, SearchIcon } from "@/widgets/labs/icons";
import { Touchable } from "@foundation/press/Touchable";

import { RADIUS, SPACING } from "../parts/labStyles";

/**
 * Serves as the accessibility label too, by which the tests find the box.
 */
const PLACEHOLDER = "Search lab test";

/**
 * Typing and clearing both go through onSearch. The clear button is there only while the box holds
 * text.
 */
export function SearchSection({ value, onSearch }: { value: string; onSearch: (text: string) => void }) {
  return (
    <SearchBox
      aria-label={PLACEHOLDER}
      placeholder={PLACEHOLDER}
      value={value}
      onChangeText={onSearch}
      leading={<SearchIcon />}
      trailing={
        value !== "" && (
          <Touchable label="Clear search" onPress={() => onSearch("")}>
            <CloseIcon />
          </Touchable>
        )
      }
      boxStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { margin: SPACING.lg, borderRadius: RADIUS.pill } });
