import type { LucideIcon } from "lucide-react-native";
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { content } from "../tokens/FitColors";
import { FitText } from "./FitText";
import { Row } from "./layout";

/** A heading over its content. `action` stands at the heading's far end. */
export function Section({ title, action, children }: PropsWithChildren<{ title: string; action?: ReactNode }>) {
  return (
    <View style={styles.section}>
      <Row spread>
        <FitText role="heading" variant="body2SemiBold" color={content.gray.emphasis}>
          {title}
        </FitText>
        {action}
      </Row>
      {children}
    </View>
  );
}

type ActionProps = {
  children: string;
  label?: string;
  icon?: LucideIcon;
  iconAfter?: LucideIcon;
  underlined?: boolean;
  onPress: () => void;
};

/** A few words in the primary colour to press, with a small icon before or after them. */
export function TextAction({ children, icon: Before, iconAfter: After, underlined, onPress, label }: ActionProps) {
  const color = content.primary.default;
  return (
    <Touchable label={label} onPress={() => onPress()} style={styles.action}>
      {Before && <Before size={16} color={color} />}
      <FitText variant="body3Medium" color={color} style={underlined && styles.underlined}>
        {children}
      </FitText>
      {After && <After size={16} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  action: { flexDirection: "row", alignItems: "center", gap: 4 },
  underlined: { textDecorationLine: "underline" },
});
