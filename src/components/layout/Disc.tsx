import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Colors } from "../tokens/Colors";

type Props = { size: number; color?: string; children: ReactNode };

/** A filled circle behind an icon or an initial. It is decoration: screen readers skip it. */
export function Disc({ size, color = Colors.background.primary.quaternary, children }: Props) {
  return (
    <View
      aria-hidden
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center" },
});
