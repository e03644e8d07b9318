/*
 * Draws one marketing offer: a picture behind an optional discount pill, a title and a
 * description. A press opens the offer's link if it has one. The height is a minimum taken from
 * the width, which `HeroBanner` also uses to reserve room, so the two agree until long text makes
 * a card taller.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { MarketingItem } from "@/model/homeCards";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { openLink } from "@platform/links";
import { log } from "@platform/log";

/** The pictures are twice as wide as they are high. */
export const heroCardHeight = (width: number) => width / 2;

const INK = Colors.content.primary.default;

export function HeroCard({ offer, width }: { offer: MarketingItem; width: number }) {
  // `discount_type` decides how the pill reads: a discount of 20 shows as "20" for `FLAT` and as
  // "20%" for anything else.
  const { title, description, discount, discount_type, cta_color, cta_link } = offer;
  // `||` and not `??`, so that an empty string also falls through to the next source.
  const picture = offer.image || offer.background_image || offer.background;

  function open() {
    // A link that fails to open is logged here, since nothing awaits the promise.
    if (cta_link) openLink(cta_link).catch((error: unknown) => log.warn("Could not open a banner's link:", error));
  }

  // The label stands in only when the card has no text for a screen reader. Without a link the
  // card does not fade when pressed, as nothing will open.
  return (
    <Touchable
      role="link"
      label={title || description || discount ? undefined : "Offer"}
      onPress={open}
      pressedOpacity={cta_link ? 0.9 : 1}
      style={[styles.card, { width, minHeight: heroCardHeight(width) }]}
    >
      {Boolean(picture) && <Picture source={picture} contentFit="fill" style={StyleSheet.absoluteFill} />}
      <View style={styles.texts}>
        {Boolean(discount) && (
          <View style={[styles.pill, { borderColor: cta_color || INK }]}>
            <AppText variant="captionMedium" color={INK}>
              {discount_type === "FLAT" ? discount : `${discount}%`}
            </AppText>
          </View>
        )}
        <AppText variant="h2SemiBold" color={INK}>
          {title}
        </AppText>
        <AppText color={INK} style={styles.description}>
          {description}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The text is kept to 210 points wide, however wide the card and its picture are.
 */
const styles = StyleSheet.create({
  card: {
    padding: 16,
    paddingTop: 22,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: Colors.background.primary.quaternary,
  },
  texts: { alignItems: "flex-start", gap: 6, maxWidth: 210 },
  pill: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderStyle: "dashed", borderRadius: 12 },
  description: { lineHeight: 20 },
});
