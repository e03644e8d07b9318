import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { formField } from "./formField";

type Props = { label?: string; required?: boolean; children?: ReactNode };

/** The line above a field of the redesigned forms. */
export function FieldLabel({ label, required, children }: Props) {
  return (
    <View style={formField.heading}>
      <AppText variant="body3Medium">{label}</AppText>
      {required && (
        <AppText variant="body3Medium" color={Colors.content.danger.emphasis} style={styles.star}>
          *
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  star: { marginLeft: 2 },
});
