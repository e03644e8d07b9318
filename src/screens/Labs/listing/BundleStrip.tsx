/*
 * Shows lab test bundles as a sideways strip with a heading and a link to the full list. The paged
 * state comes from the caller, and the strip asks it for more as its end comes near. With nothing
 * to show, it shrinks to a small failure notice or to nothing, so that it never leaves a heading
 * over an empty row.
 */
import { useNavigation } from "@react-navigation/native";
import { FlashList } from "@shopify/flash-list";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { type LabCartItem, itemKeyOf } from "@/model/lab";
import type { PagedListState } from "@foundation/loading/usePagedList";
import { Touchable } from "@foundation/press/Touchable";

import { BundleListItem } from "../bundles/BundleListItem";

/** What the next card shows of itself, so that the strip is seen to go on. */
const PEEK = 112;

export function BundleStrip({ bundles }: { bundles: PagedListState<LabCartItem> }) {
  const navigation = useNavigation();
  // A window 390 wide gives cards of 278. After the 16 of padding and the 12 between cards, 84 of
  // the second card is in view when the strip spans the window.
  const card = { width: useWindowDimensions().width - PEEK };

  // An empty list without an error, as before the first page arrives, renders nothing. Once there
  // are items, a later error is not shown here.
  if (bundles.items.length === 0)
    return bundles.error !== undefined && <LoadFailure compact error={bundles.error} onRetry={bundles.reload} />;
  return (
    <>
      <View style={[outlined.spread, styles.heading]}>
        <AppText role="heading" variant="body1SemiBold" style={styles.title}>
          Exclusive Test Bundles
        </AppText>
        <Touchable onPress={() => navigation.navigate("AllLabtestBundle")}>
          <CustomFontTextView variant="link">View All</CustomFontTextView>
        </Touchable>
      </View>
      <View style={styles.strip}>
        <FlashList
          horizontal
          data={bundles.items}
          keyExtractor={itemKeyOf}
          renderItem={({ item }) => (
            <BundleListItem bundleItem={item} viewAll={false} containerStyle={[styles.card, card]} />
          )}
          onEndReached={bundles.loadMore}
          onEndReachedThreshold={0.5}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        />
      </View>
    </>
  );
}

/**
 * The negative margin lets cards scroll 16 past the container on both sides, and the left padding
 * brings the first card back in line with the heading.
 */
const styles = StyleSheet.create({
  heading: { marginVertical: 16 },
  title: { flexShrink: 1 },
  strip: { marginHorizontal: -16 },
  cards: { paddingLeft: 16 },
  card: { minHeight: 212, marginRight: 12 },
});
