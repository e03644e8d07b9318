import ChevronRight from "lucide-react-native/icons/chevron-right";
import { FlatList, StyleSheet, useWindowDimensions } from "react-native";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { background } from "../shared-core/tokens/FitColors";
import { Section, TextAction } from "../shared-core/ui/Section";
import { MealCard } from "./MealCard";
import type { LoggedMealSummary } from "./model";

export function MealsRow({ meals }: { meals: LoggedMealSummary[] }) {
  const navigation = useFitNavigation();
  const width = 0.8 * useWindowDimensions().width;

  function viewAll() {
    logClick("CTA", "View All", "Nutrients Detail Screen");
    navigation.navigate("MealListing", { sourceOfAction: "View All" });
  }

  function reportOpening({ id }: LoggedMealSummary) {
    logClick("button", "View details", "Nutrition Detail Screen");
    logScreenView("Logged Meal Results", FitScreenViewCategories.Fit.LOGGED_MEAL_RESULTS, "View details", {
      meal_id: id,
    });
  }

  return (
    <Section
      title="Meals"
      action={
        <TextAction iconAfter={ChevronRight} onPress={viewAll}>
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
        renderItem={({ item }) => (
          <MealCard meal={item} titleLines={2} onOpen={() => reportOpening(item)} style={[styles.tile, { width }]} />
        )}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  tiles: { gap: 12, paddingHorizontal: 16 },
  tile: { flexGrow: 1, backgroundColor: background.gray.white },
});
