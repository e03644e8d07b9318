/*
 * Shows meals as a sideways strip of cards, with a link to the full list. The link and the cards
 * each log under their own screen name, and the cards leave the navigating to MealCard.
 */
import { FlatList, StyleSheet, useWindowDimensions } from "react-native";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { background } from "../shared-core/tokens/FitColors";
import { Section, TextAction } from "../shared-core/ui/Section";
import { MealCard } from "./MealCard";
import type { LoggedMealSummary } from "./model";

export function MealsRow({ meals }: { meals: LoggedMealSummary[] }) {
  const navigation = useFitNavigation();

  function viewAll() {
    logClick("CTA", "View All", "Nutrients Detail Screen");
    // MealListing logs this value with its screen view.
    navigation.navigate("MealListing", { sourceOfAction: "View All" });
  }

  return (
    <Section
      title="Meals"
      action={
        <TextAction iconAfter={ImageAssets.forward} onPress={viewAll}>
          View all Meals
        </TextAction>
      }
    >
      <FlatList
        horizontal
        data={meals}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
        renderItem={({ item }) => <NutrientMealCard item={item} />}
      />
    </Section>
  );
}

function NutrientMealCard({ item }: { item: LoggedMealSummary }) {
  // On a window 400 wide a card takes 320. With 16 of padding before it and a gap of 12 after it,
  // 52 of the next card shows, a hint that the strip scrolls.
  const width = 0.8 * useWindowDimensions().width;

  // MealCard calls this before it navigates, so both entries are logged ahead of the move.
  function reportOpening() {
    logClick("button", "View details", "Nutrition Detail Screen");
    logScreenView("Logged Meal Results", FitScreenViewCategories.Fit.LOGGED_MEAL_RESULTS, "View details", {
      meal_id: item.id,
    });
  }

  return <MealCard item={item} titleLines={2} onOpen={reportOpening} customStyle={[styles.tile, { width }]} />;
}

/**
 * The negative margin widens the strip by 16 on both sides and the padding gives it back, so the
 * first card lines up with the title while cards scroll to the outer edge.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  tiles: { gap: 12, paddingHorizontal: 16 },
  tile: { flexGrow: 1, backgroundColor: background.gray.white },
});
