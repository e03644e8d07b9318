import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { content, stroke } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";

/** A row's picture and name; its children stand at the right. */
export function ListItem({
  name,
  icon,
  iconSize,
  children,
}: PropsWithChildren<{ name: string; icon?: string; iconSize: number }>) {
  return (
    <Row gap={12} style={styles.row}>
      {icon ? <Picture source={icon} size={iconSize} /> : null}
      <FitText variant="body2Medium" color={content.gray.emphasis} style={styles.name}>
        {name}
      </FitText>
      {children}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, paddingVertical: 10, borderBottomWidth: 1, borderColor: stroke.gray.disable },
  name: { flex: 1 },
});
