/*
 * Provides the white card that groups a section of the checkout, along with the style sheet that
 * goes with it. The header, made of title, aside, subtitle and divider, appears as a unit above
 * the children.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

type Props = {
  /**
   * Decides whether there is a header at all: without a title, the subtitle and aside are not
   * drawn either. An empty string still counts as a title.
   */
  title?: string;
  subtitle?: string;
  /** At the right of the title. */
  aside?: ReactNode;
  /** Told of a tap that none of the card's controls takes. */
  onTap?: () => void;
  children: ReactNode;
};

/** A white section of the older checkout and its confirmations. */
export function ClassicCard({ title, subtitle, aside, onTap, children }: Props) {
  // The whole card is pressable, but pressable controls inside it take their own touches first, so
  // onTap gets the rest. It is kept out of the accessibility tree and tab order as a single
  // element, leaving the contents reachable one by one.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onTap} style={classic.card}>
      {title !== undefined && (
        <>
          <View>
            <View style={classic.spread}>
              <CustomFontTextView role="heading" variant="heading">
                {title}
              </CustomFontTextView>
              {aside}
            </View>
            {subtitle !== undefined && <CustomFontTextView variant="note">{subtitle}</CustomFontTextView>}
          </View>
          <Divider />
        </>
      )}
      {children}
    </Pressable>
  );
}

/**
 * The const assertion keeps "row" and "center" as literal types; widened to string, they would not
 * fit the style types below, where this object is used both whole and spread.
 */
const row = { flexDirection: "row", alignItems: "center", gap: 12 } as const;

export const classic = StyleSheet.create({
  page: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: ClassicColors.white, cursor: "auto" },
  row,
  spread: { ...row, justifyContent: "space-between" },
  fill: { flex: 1 },
  button: { height: 48 },
  buttonText: { ...commonStyles.semiBoldStyle, fontSize: 15 },
});
