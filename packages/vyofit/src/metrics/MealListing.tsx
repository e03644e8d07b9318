import { FlashList } from "@shopify/flash-list";
import { useEffect } from "react";
import { StyleSheet } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { SOMETHING_WENT_WRONG } from "../shared-core/api/replies";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { content } from "../shared-core/tokens/FitColors";
import { FitHeader } from "../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../shared-core/ui/FitLoadFailure";
import { FitScreen } from "../shared-core/ui/FitScreen";
import { FitText } from "../shared-core/ui/FitText";
import { DayChoiceRow } from "./DayChoiceRow";
import { MealCard } from "./MealCard";
import { MealCardSkeleton } from "./NutritionSkeleton";
import { useNutritionData } from "./useNutritionData";

const TITLE = "List of Meals";

export function MealListing({ navigation, route }: FitScreenProps<"MealListing">) {
  const sourceOfAction = route.params?.sourceOfAction;
  const { data, loading, error, reload } = useNutritionData("nutritions");

  // Depends on where the user came from and not on the day, so choosing another day does not log
  // the screen again.
  useEffect(() => logScreenView(TITLE, FitScreenViewCategories.Fit.LIST_OF_MEALS, sourceOfAction), [sourceOfAction]);

  // The order matters: loading comes before the error, so a retry shows placeholders, and the
  // error comes before the text, so a failed load is not taken for a day without meals.
  function insteadOfMeals() {
    if (loading) {
      return (
        <Skeleton repeat={7} pulse={{ from: 0.4 }} style={styles.placeholders}>
          <MealCardSkeleton />
        </Skeleton>
      );
    }
    if (error) return <FitLoadFailure error={error} message={SOMETHING_WENT_WRONG} onRetry={reload} />;
    return (
      <FitText color={content.gray.secondary} align="center" style={styles.empty}>
        No meals available for this date.
      </FitText>
    );
  }

  return (
    <FitScreen>
      <FitHeader title={TITLE} onBack={navigation.goBack} />
      <DayChoiceRow />
      <FlashList
        data={data?.meals ?? []}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => (
          <MealCard item={item} onOpen={() => logClick("button", "View Details", TITLE)} customStyle={styles.tile} />
        )}
        ListEmptyComponent={insteadOfMeals()}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </FitScreen>
  );
}

/**
 * The space between meals is a margin on each tile, because FlashList positions its cells itself.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  tile: { marginBottom: 12 },
  placeholders: { gap: 12 },
  empty: { marginTop: 100 },
});
