/*
 * Shows an icon, a heading, a description and whatever the caller adds below them, in a column
 * that is centred from top to bottom in the free space.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { Picture } from "@foundation/pictures/Picture";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  /** In place of the green tick. */
  icon?: ReactNode;
  title: string;
  description: string;
  /** The buttons that lead on. */
  children?: ReactNode;
};

/** Tells how something ended, or would end. */
export function Outcome({ icon = <Picture source={SUCCESS_CHECK} size={80} />, title, description, children }: Props) {
  // The tick stands in for an undefined `icon` alone: with null no picture is drawn, though its
  // wrapper keeps the margin.
  return (
    <View style={styles.outcome}>
      <View style={styles.icon}>{icon}</View>
      <AppText role="heading" variant="body1SemiBold" align="center">
        {title}
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center" style={styles.description}>
        {description}
      </AppText>
      {children}
    </View>
  );
}

/**
 * The column sets no `alignItems`, so its children stretch to the full width, buttons included
 * unless their own style differs. That is why the icon needs a wrapper to centre it.
 */
const styles = StyleSheet.create({
  outcome: { flexGrow: 1, justifyContent: "center", gap: 8, padding: 16 },
  icon: { alignItems: "center", marginBottom: 8 },
  description: { marginHorizontal: 8, marginBottom: 8, lineHeight: 20 },
});
