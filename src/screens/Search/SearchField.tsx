import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";

import { Field, type FieldProps } from "@/components/fields/Field";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";

export function SearchField({ boxStyle, ...props }: FieldProps) {
  return (
    <Field
      autoCorrect={false}
      returnKeyType="search"
      placeholderTextColor={Colors.content.gray.tertiary}
      leading={<Search size={20} color={Colors.content.gray.secondary} />}
      {...props}
      boxStyle={[styles.box, boxStyle]}
      style={styles.input}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    height: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  input: { ...typography.body3Regular, color: Colors.content.gray.emphasis },
});
