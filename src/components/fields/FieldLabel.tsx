import type { ReactNode } from "react";
import { View } from "react-native";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { formField } from "./formField";

type Props = { label?: string; required?: boolean; children?: ReactNode };

/** Keeps the star on the line of the last word. */
const UNBROKEN_GAP = "\u202F";

/** The line above a field of the redesigned forms. */
export function FieldLabel({ label, required, children }: Props) {
  return (
    <View style={formField.heading}>
      <AppText variant="body3Medium">
        {label}
        {required && (
          <AppText variant="body3Medium" color={Colors.content.danger.emphasis}>
            {UNBROKEN_GAP}*
          </AppText>
        )}
      </AppText>
      {children}
    </View>
  );
}
