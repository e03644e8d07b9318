/*
 * Shows the marketing offers as a row of cards that snaps into place, with a dot for each when
 * there are several. `HeroBanner` sizes the cards from the window and reserves the height, and
 * `Carousel` keeps track of the page in view. The carousel is unmounted during a reload, so it
 * comes back at its first page.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { Colors } from "@/components/tokens/Colors";
import { bannersOfType } from "@/model/homeBanners";
import type { HomeBanner, MarketingItem } from "@/model/homeCards";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

import { HeroCard, heroCardHeight } from "./HeroCard";

/**
 * Part of the snap interval as well as the layout, so both uses must keep the same value.
 */
const GAP = 8;
const MARGIN = 16;
const DOTS_HEIGHT = 15;

/**
 * A page is one card plus one gap. With cards 358 wide, settling at offset 732 gives 732 / 366,
 * which is page 2, the third dot.
 */
function Carousel({ offers, cardWidth }: { offers: MarketingItem[]; cardWidth: number }) {
  const { fontScale } = useWindowDimensions();
  const [page, setPage] = useState(0);
  // Dots shrink as the user's font grows: at a scale of 2 they are 5 by 1.5.
  const dotSize = { width: 10 / fontScale, height: 3 / fontScale };

  return (
    <>
      <SettlingScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth + GAP}
        decelerationRate="fast"
        contentContainerStyle={styles.cards}
        onSettled={(offset) => setPage(Math.round(offset / (cardWidth + GAP)))}
      >
        {offers.map((offer, index) => (
          <HeroCard key={offer.id ?? index} offer={offer} width={cardWidth} />
        ))}
      </SettlingScrollView>
      {offers.length > 1 && (
        <View style={styles.dots}>
          {offers.map((_, index) => (
            <View key={index} style={[styles.dot, dotSize, index === page && styles.activeDot]} />
          ))}
        </View>
      )}
    </>
  );
}

/** The marketing carousel. While it reloads its room stays, so that the page does not jump under the user. */
export function HeroBanner({ banners, loading }: { banners: HomeBanner[]; loading: boolean }) {
  // A window 390 wide gives cards of 358, and a reserved height of 179 + 15 = 194.
  const cardWidth = useWindowDimensions().width - 2 * MARGIN;
  const offers = bannersOfType(banners, "marketing_banner");
  // Comes before the loading check, so room is kept only while there are offers to keep it for.
  if (offers.length === 0) return null;
  return (
    <View style={{ minHeight: heroCardHeight(cardWidth) + DOTS_HEIGHT }}>
      {!loading && <Carousel offers={offers} cardWidth={cardWidth} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: MARGIN },
  dots: { flexDirection: "row", alignItems: "flex-end", justifyContent: "center", gap: 4, height: DOTS_HEIGHT },
  dot: { borderRadius: 2, backgroundColor: Colors.background.primary.tertiary },
  activeDot: { backgroundColor: Colors.content.primary.default },
});
