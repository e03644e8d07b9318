import type { PropsWithChildren } from "react";
import { ScrollView, View, StyleSheet } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { getFormattedDate } from "@/services/dates/format";

export function ClaimHeading({ type, date }: { type: string | undefined; date: string | undefined }) {
  return (
    <View style={claimInfo.spread}>
      <CustomFontTextView variant="title" style={claimInfo.fill}>
        {type}
      </CustomFontTextView>
      <CustomFontTextView variant="muted">{getFormattedDate(date)}</CustomFontTextView>
    </View>
  );
}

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
      <View style={claimInfo.spread}>
        <CustomFontTextView variant="body" style={claimInfo.fill}>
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
  return (
    <>
      <CustomFontTextView role="heading" variant="strong">
        {heading}
      </CustomFontTextView>
      <View style={claimInfo.card}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={claimInfo.tiles}>
          {children}
        </ScrollView>
      </View>
    </>
  );
}

export const claimInfo = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ClassicColors.white },
  spread: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1 },
  tiles: { gap: 12 },
});
