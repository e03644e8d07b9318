/*
 * Draws a bordered card with an optional title row above its content, and exports the styles it is
 * built from so that other layouts can share the same outline and rows.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { besideText } from "@foundation/text/enlarged";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = { title?: string; /** At the right of the title. */ aside?: ReactNode; children: ReactNode };

/**
 * Without a title the whole row is left out, and `aside` with it. An empty string still counts as
 * a title, because only undefined is tested.
 */
export function OutlinedCard({ title, aside, children }: Props) {
  return (
    <View style={[outlined.box, outlined.card]}>
      {title !== undefined && (
        <View style={[outlined.spread, besideText().row]}>
          <AppText role="heading" variant="body2Bold" color={Colors.content.gray.emphasis}>
            {title}
          </AppText>
          {aside}
        </View>
      )}
      {children}
    </View>
  );
}

export const outlined = StyleSheet.create({
  box: { padding: 16, borderWidth: 1, borderRadius: 12, borderColor: Colors.stroke.gray.default },
  card: { gap: 14 },
  flush: { padding: 0 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  spread: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
