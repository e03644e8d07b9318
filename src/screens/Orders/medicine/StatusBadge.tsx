/*
 * Draws an order's status as a small rounded label in the caller's colours, with each
 * space-separated word capitalised.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { capitalize } from "@/services/texts/text";

type Props = { status: string | undefined; color: string; backgroundColor: string };

export function StatusBadge({ status, ...colors }: Props) {
  // Without a status, an empty View still takes the badge's place, so the surrounding row keeps
  // its number of children.
  if (!status) return <View />;
  return (
    <CustomFontTextView variant="label" style={[styles.badge, colors]}>
      {status.split(" ").map(capitalize).join(" ")}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({ badge: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 } });
