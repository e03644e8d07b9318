/*
 * Builds titled bullet lists on top of `BulletList`. The one-column form adds the heading and the
 * classic text style; the two-column form capitalizes the entries, decides how many to pass on and
 * renders through the first. Whether the list is unfolded is state of the two-column form alone.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useState, type ComponentProps } from "react";
import { StyleSheet, View } from "react-native";

import { capitalize } from "@/services/texts/text";

import { ChevronLink } from "../buttons/ChevronLink";
import { CardHeading } from "../layout/CardHeading";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";
import { BulletList } from "./BulletList";

type Props = Omit<ComponentProps<typeof BulletList>, "items"> & {
  title?: string;
  showHeader?: boolean;
  list: readonly string[] | null | undefined;
};

/**
 * In two columns, seven entries leave the eighth cell, at the end of the fourth row, for the link.
 */
const COLLAPSED_LENGTH = 7;

/** A bulleted section of the classic profiles. */
export function OneColumnInfoComponent({ title = "", showHeader, list, textStyle, style, ...bullets }: Props) {
  return (
    <View>
      {showHeader && <CardHeading title={title} />}
      <BulletList {...bullets} items={list ?? []} textStyle={[styles.text, textStyle]} style={[styles.list, style]} />
    </View>
  );
}

/** The same in two columns. A long list is cut short, and its last cell unfolds the rest. */
export function TwoColumnInfoComponent({ list, ...props }: Omit<Props, "columns" | "trailing">) {
  const [expanded, setExpanded] = useState(false);
  const items = (list ?? []).map(capitalize);
  // Negative for a short list, such as 3 - 7 = -4, so only a value above 0 brings up the link.
  const remaining = items.length - COLLAPSED_LENGTH;

  // Nine entries show seven and "Show 2 more". Unfolded, all nine show and the link moves behind
  // them. Without a link `trailing` is false, for which `BulletList` draws no cell.
  return (
    <OneColumnInfoComponent
      {...props}
      columns={2}
      list={expanded ? items : items.slice(0, COLLAPSED_LENGTH)}
      trailing={
        remaining > 0 && (
          <ChevronLink
            text={expanded ? "Show less" : `Show ${remaining} more`}
            chevron={expanded ? undefined : ChevronRight}
            expanded={expanded}
            onPress={() => setExpanded(!expanded)}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: ClassicDimensions.large },
  text: {
    ...commonStyles.regularTextStyle,
    fontSize: ClassicDimensions.general_font_size,
    lineHeight: 19,
    color: ClassicColors.neutral_dark,
  },
});
