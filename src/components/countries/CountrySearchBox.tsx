/*
 * Puts a search icon and a bare text input in one bordered box. The query is not kept here: value
 * and change handler pass through from the caller.
 */
import Search from "lucide-react-native/icons/search";
import { StyleSheet, View } from "react-native";

import { BareInput, type BareInputProps } from "../fields/BareInput";
import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";

export function CountrySearchBox(props: BareInputProps) {
  // The order of the props matters. A caller can override the two set before the spread, but a
  // `style` of its own is replaced by the one after it.
  return (
    <View style={styles.box}>
      <Search size={18} color={Colors.content.gray.secondary} />
      <BareInput
        autoCorrect={false}
        placeholderTextColor={Colors.content.gray.tertiary}
        {...props}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.gray.secondary,
  },
  text: { ...typography.body3Regular, flex: 1, height: 44, color: Colors.content.gray.default },
});
