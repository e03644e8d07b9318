/*
 * Shows a price on one line, with the regular price struck through ahead of it when there is a
 * discount to show.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { Colors } from "@/components/tokens/Colors";
import type { TypographyVariant } from "@/components/tokens/typography";

/**
 * Both prices come ready formatted and are compared as text, so they must be formatted alike:
 * "500" and "500.00" would count as different and show a struck price.
 */
type Props = { regular?: string; final: string; variant?: TypographyVariant; color?: string };

/** A price, after the struck regular one where that differs. */
export function PriceTag({ regular, final, variant = "body3Medium", color = Colors.content.gray.emphasis }: Props) {
  return (
    <View style={styles.tag}>
      {regular !== undefined && regular !== final && (
        <StrikeThroughText textStyle={styles.regular}>{regular}</StrikeThroughText>
      )}
      <AppText variant={variant} color={color}>
        {final}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: "row", alignItems: "center", gap: 6 },
  regular: { color: Colors.content.gray.secondary },
});
