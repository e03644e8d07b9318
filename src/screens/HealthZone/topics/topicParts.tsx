/*
 * Draws the small pieces from which topic lists are built: a pill button with a chosen and an
 * unchosen look, a follow toggle made from it, and a row that shows a category beside whatever its
 * caller nests inside. Nothing here holds state. Whether a topic is followed and what a press does
 * both come in as props, so a pill changes only when its parent renders it with a new value.
 */
import Check from "lucide-react-native/icons/check";
import Plus from "lucide-react-native/icons/plus";
import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle, StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import type { HealthZoneCategory } from "@/model/healthZone";
import { Picture } from "@foundation/pictures/Picture";

const { link_color: NAVY, white: WHITE, border_color: PALE, black: BLACK } = ClassicColors;

type TagState = { disabled?: boolean; loading?: boolean };

type TagProps = TagState & {
  text: string;
  label?: string;
  /**
   * Switches the whole look at once: navy fill, white ink and a tick when true, pale fill, black
   * ink and a plus otherwise.
   */
  marked?: boolean;
  /**
   * Drops the icon and leaves `selected` undefined, so the button is given no on or off state. The
   * colours still follow `marked`.
   */
  plain?: boolean;
  commits?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A pill that is filled and ticked once it is chosen. A `plain` one only acts. */
export function TopicTag({ text, marked = false, plain = false, style, ...button }: TagProps) {
  const ink = marked ? WHITE : BLACK;
  const Mark = marked ? Check : Plus;
  // The spread comes first, so the look, the colour and the selected state below it win over props
  // of the same name. While the button is loading, the mark is left out.
  return (
    <Button
      {...button}
      look="navy"
      color={marked ? NAVY : PALE}
      selected={plain ? undefined : marked}
      before={!plain && !button.loading && <Mark size={14} color={ink} />}
      style={[styles.tag, style]}
      textStyle={[styles.tagText, { color: ink }]}
    >
      {text}
    </Button>
  );
}

type FollowProps = TagState & { name?: string; followed?: boolean; onPress: () => void };

export function FollowButton({ name, followed = false, ...button }: FollowProps) {
  // One word serves as the visible text, the start of the label and `commits`, so the three cannot
  // drift apart. A followed topic named "Diabetes" is labelled "Followed Diabetes".
  const text = followed ? "Followed" : "Follow";
  return <TopicTag {...button} text={text} label={`${text} ${name}`} marked={followed} commits={text} />;
}

/** A category's picture and name, and what stands at the row's end. */
export function TopicRow({ category, children }: PropsWithChildren<{ category: HealthZoneCategory }>) {
  return (
    <View style={styles.row}>
      <Disc size={44} color={Colors.background.gray.tertiary}>
        <Picture source={category.icon} size={30} />
      </Disc>
      <CustomFontTextView variant="strong" style={styles.name}>
        {category.category_name}
      </CustomFontTextView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { gap: 4, minWidth: 83, minHeight: 30, paddingHorizontal: 12, borderRadius: 32 },
  tagText: { fontSize: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  name: { flex: 1 },
});
