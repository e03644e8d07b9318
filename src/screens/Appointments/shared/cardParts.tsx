/*
 * Draws the pieces that an appointment card is put together from. The pieces hold no state and
 * take strings that are ready for display, so wording and formatting lie with the caller. A
 * missing subtitle, fact, note, price or tag leaves its element out altogether, so the flex gaps
 * do not open up around nothing. `cardFrame` is exported apart from the private styles because the
 * loading placeholders use the same frame.
 */
import { isValidElement, type ReactElement, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { calendar } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";

import { STATUS_TONE_MAP } from "./statusColors";

// What a booking's card in the list and its card on the detail screen are both made of.

type HeadingProps = { picture: string | undefined; title: string | undefined; subtitle?: string; lines: number };

/**
 * `||` makes an empty `picture` fall back to the calendar icon just as a missing one does. A real
 * picture fills the 40-point square, while the icon is drawn at 20 and centred in it. `lines`
 * limits the title and the subtitle separately, so 2 allows up to four lines in all.
 */
export function BookingHeading({ picture, title, subtitle, lines }: HeadingProps) {
  return (
    <View style={styles.heading}>
      <View style={styles.picture}>
        <Picture source={picture || calendar} recyclingKey={picture} size={picture ? 40 : 20} contentFit="cover" />
      </View>
      <View style={styles.texts}>
        <AppText variant="body2Bold" color={Colors.content.gray.emphasis} numberOfLines={lines}>
          {title}
        </AppText>
        {subtitle ? (
          <AppText color={Colors.content.gray.secondary} numberOfLines={lines}>
            {subtitle}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

type FactProps = {
  /** A picture of `src/assets`, or an icon. */
  icon: number | ReactElement;
  text: string | undefined;
  /**
   * Limits `text` only; `note` has its own fixed limit of two lines.
   */
  lines?: number;
  /** A smaller line under the text. */
  note?: string;
};

/** One line about a booking, after its icon. Nothing is drawn without a text. */
export function Fact({ icon, text, lines = 1, note }: FactProps) {
  // An empty string counts as no text too, and the icon goes with it, so callers can pass optional
  // facts unchecked.
  if (!text) return null;

  // An element is drawn as it comes and keeps its own size and colour. An asset number goes
  // through `Picture`, which sets 16 points and the grey tint.
  return (
    <View style={styles.fact}>
      <View style={styles.icon}>
        {isValidElement(icon) ? icon : <Picture source={icon} size={16} tintColor={Colors.content.gray.default} />}
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={lines}>{text}</AppText>
        {note ? (
          <AppText variant="captionRegular" color={Colors.content.gray.secondary} numberOfLines={2}>
            {note}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/** `end` stands at the right edge, whatever the children are. */
export function CardRow({ end, children }: { end?: ReactNode; children: ReactNode }) {
  // The children's wrapper has `flex: 1` and takes all the width that `end` leaves, which is what
  // pushes `end` to the edge.
  return (
    <View style={styles.row}>
      <View style={styles.start}>{children}</View>
      {end}
    </View>
  );
}

/**
 * The style caps the label at 40% of its parent's width, so a long status cannot crowd out what
 * stands beside it.
 */
export const StatusText = ({ label, color }: { label: string | undefined; color: string }) => (
  <AppText variant="captionMedium" color={color} style={styles.status}>
    {label}
  </AppText>
);

export function PriceAndTag({ price, tag, paid }: { price: string | undefined; tag: string; paid: boolean }) {
  // `paid` chooses only the colours of the tag; its wording comes from `tag` and is not checked
  // against it.
  const tone = STATUS_TONE_MAP[paid ? "success" : "warning"];

  return (
    <View style={styles.price}>
      {price ? (
        <AppText variant="body2Bold" color={Colors.content.gray.emphasis}>
          {price}
        </AppText>
      ) : null}
      {tag ? (
        <View style={[styles.tag, { backgroundColor: tone.bg, borderColor: tone.border }]}>
          <AppText variant="captionMedium" color={tone.text}>
            {tag}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

export const { cardFrame } = StyleSheet.create({
  cardFrame: {
    gap: 12,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
});

/**
 * `picture` clips its content, or the image would cover the rounded corners. `texts` may shrink,
 * so that long text wraps or is cut within the row instead of running out of it.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 5,
    backgroundColor: Colors.background.primary.quaternary,
  },
  texts: { flexShrink: 1, gap: 2 },
  fact: { flexDirection: "row", flexShrink: 1, gap: 8 },
  icon: { width: 16, height: 18, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  start: { flex: 1 },
  status: { maxWidth: "40%", textAlign: "right" },
  price: { flexDirection: "row", alignItems: "center", gap: 8 },
  tag: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, borderWidth: 1 },
});
