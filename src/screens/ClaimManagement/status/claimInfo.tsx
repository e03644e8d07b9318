/*
 * Holds the building blocks that the claim listing and the claim details share: a card, a heading
 * with a date, a labelled row and a sideways strip of tiles. The strip is itself built on the
 * card, so a change to the card's look reaches all of its users.
 */
import type { PropsWithChildren } from "react";
import { ScrollView, View, StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { getFormattedDate } from "@/services/dates/format";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { claimModuleStyle } from "../claimModuleStyle";

type CardProps = PropsWithChildren<{ onPress?: () => void; style?: StyleProp<ViewStyle> }>;

/**
 * Without `onPress` the card is a plain view, so it does not present itself as something to press.
 * The caller's style comes last and overrides the card's own.
 */
export function ClaimInfoCard({ onPress, style, children }: CardProps) {
  const look = [claimModuleStyle.card, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Touchable onPress={onPress} style={look}>
      {children}
    </Touchable>
  );
}

export function ClaimHeading({ type, date }: { type: string | undefined; date: string | undefined }) {
  // These styles come after the fixed ones in each array, so they can replace the side-by-side
  // layout.
  const room = besideText();

  return (
    <View style={[styles.spread, room.row]}>
      <CustomFontTextView variant="title" style={[styles.fill, room.text]}>
        {type}
      </CustomFontTextView>
      <CustomFontTextView variant="muted">{getFormattedDate(date)}</CustomFontTextView>
    </View>
  );
}

/**
 * The value must already be text, as amounts are when the details screen passes them. An undefined
 * value leaves the right side blank but keeps the row. The last row of a card sets `hideBorder`,
 * so that no divider lies against the card's edge.
 */
export function InfoRow({
  heading,
  detail,
  hideBorder,
}: {
  heading: string;
  detail: string | undefined;
  hideBorder?: boolean;
}) {
  return (
    <>
      <View style={styles.spread}>
        <CustomFontTextView variant="body" style={styles.fill}>
          {heading}
        </CustomFontTextView>
        <CustomFontTextView variant="strong">{detail}</CustomFontTextView>
      </View>
      {!hideBorder && <Divider />}
    </>
  );
}

/** A heading over a card of tiles that scroll sideways. */
export function TileRow({ heading, children }: PropsWithChildren<{ heading: string }>) {
  // The inner card gets no `onPress`, which leaves presses to the tiles.
  return (
    <>
      <CustomFontTextView role="heading" variant="strong">
        {heading}
      </CustomFontTextView>
      <ClaimInfoCard>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {children}
        </ScrollView>
      </ClaimInfoCard>
    </>
  );
}

const styles = StyleSheet.create({
  spread: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1 },
  tiles: { gap: 12 },
});
