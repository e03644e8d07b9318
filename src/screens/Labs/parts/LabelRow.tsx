import type { ReactNode } from "react";
import { View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import type { TypographyVariant } from "@/components/tokens/typography";

import { labStyles } from "./labStyles";

type Props = { label: string; variant?: TypographyVariant; color?: string; lines?: number; children: ReactNode };

/** A name at the left and its amount at the right. A plain amount is drawn like the name. */
export function LabelRow({ label, lines = 1, children, ...look }: Props) {
  return (
    <View style={outlined.spread}>
      <AppText {...look} numberOfLines={lines} style={labStyles.fill}>
        {label}
      </AppText>
      {typeof children === "string" ? <AppText {...look}>{children}</AppText> : children}
    </View>
  );
}
