/*
 * Shows either one dish's nutrients or a health card for the chosen day. A dish in the route's
 * params wins and is drawn from what was passed in, without loading. Otherwise CardDetail puts the
 * given date into the shared day choice, loads the data for its type and clears the choice on
 * leaving. DayChoiceRow works on that same choice, so the order of their effects matters.
 */
import { useEffect, useLayoutEffect } from "react";

import { useOnMount } from "@foundation/hooks/useOnMount";

import type { DishRecord } from "../meals/model";
import { useReviewedDish } from "../meals/useLogMealStore";
import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { SOMETHING_WENT_WRONG } from "../shared-core/api/replies";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { background, content } from "../shared-core/tokens/FitColors";
import { FitHeader } from "../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../shared-core/ui/FitScreen";
import { FitText } from "../shared-core/ui/FitText";
import { Section } from "../shared-core/ui/Section";
import { DayChoiceRow } from "./DayChoiceRow";
import { MealsRow } from "./MealsRow";
import { MetricBreakdown } from "./MetricBreakdown";
import { NutritionBreakdown } from "./NutritionBreakdown";
import { NutritionSkeleton } from "./NutritionSkeleton";
import { useDateSelectionStore } from "./useDateSelectionStore";
import { useNutritionData } from "./useNutritionData";

const { Fit } = FitScreenViewCategories;

/**
 * A type that is not listed here still gets its detail, but neither its view nor its pills are
 * logged.
 */
const SCREEN_NAMES = new Map([
  ["nutritions", Fit.NUTRITION_DETAILS_SCREEN],
  ["activity", Fit.ACTIVITY_DETAILS_SCREEN],
  ["sleep-insights", Fit.SLEEP_INSIGHTS_DETAILS_SCREEN],
  ["stress-check", Fit.STRESS_CHECK_DETAILS_SCREEN],
  ["calories-balance", Fit.CALORIES_BALANCE_DETAILS_SCREEN],
]);

/** One health card for a day or a range, or the nutrients of one dish. */
export function NutrientDetail({ navigation, route }: FitScreenProps<"NutrientDetail">) {
  // The defaults make a route without params open as the nutrition card.
  const { title = "Nutrition", type = "nutritions", selectedDate, mealInfo } = route.params ?? {};

  return (
    <FitScreen backgroundColor={background.primary.light}>
      <FitHeader title={title} onBack={navigation.goBack} />
      {mealInfo ? <DishDetail dish={mealInfo} /> : <CardDetail type={type} selectedDate={selectedDate} />}
    </FitScreen>
  );
}

/** Leaves the day choice alone: a card's detail may lie beneath it. */
function DishDetail({ dish }: { dish: DishRecord }) {
  const { totals, nutrients } = useReviewedDish(dish);
  useOnMount(() => logScreenView(Fit.NUTRIENTS_SCREEN, Fit.NUTRIENTS_SCREEN, "Food Scanned Screen"));

  // The notice appears only when the dish has nutrients that useReviewedDish holds back. A dish
  // that never had any gets none. The ternary also keeps a length of 0 from being rendered.
  return (
    <ScrollBody gap={24}>
      <NutritionBreakdown caption="Meal Calories" figures={totals} nutrients={nutrients} />
      {dish.nutrients?.length && !nutrients ? (
        <Section title="Detailed Nutrients">
          <FitText color={content.gray.secondary}>
            We only know these for the whole dish, not without the ingredients you removed.
          </FitText>
        </Section>
      ) : null}
    </ScrollBody>
  );
}

function CardDetail({ type, selectedDate }: { type: string; selectedDate: string | undefined }) {
  const { selectedDay, setSelectedDate, resetState } = useDateSelectionStore();
  const { data, error, loading, reload } = useNutritionData(type);
  const screenName = SCREEN_NAMES.get(type);

  // Has to be a layout effect: it runs before DayChoiceRow's ordinary effect, which would
  // otherwise find nothing chosen and pick today over the given date.
  useLayoutEffect(() => {
    if (selectedDate) setSelectedDate(new Date(selectedDate));
    // Runs on leaving and before another date is set. The store's functions must keep their
    // identity, or a plain render would clear the choice.
    return resetState;
  }, [selectedDate, setSelectedDate, resetState]);

  // Kept apart from the pill effect, so a change of day logs a click but no second view.
  useEffect(() => {
    if (screenName) logScreenView(screenName, screenName, "Fit Home");
  }, [screenName]);

  // Follows the stored day and not the press, so the today that DayChoiceRow picks by itself is
  // logged too.
  useEffect(() => {
    if (screenName && selectedDay) logClick("filter pill", selectedDay, screenName);
  }, [screenName, selectedDay]);

  function body() {
    // An error gives way while loading, so a retry shows the data still at hand, or else the
    // skeleton.
    if (error && !loading) return <FitLoadFailure error={error} message={SOMETHING_WENT_WRONG} onRetry={reload} />;
    if (!data) return <NutritionSkeleton />;
    if (type !== "nutritions") return <MetricBreakdown type={type} detail={data} />;
    return (
      <>
        <NutritionBreakdown caption="Total Calories Consumed" figures={data} nutrients={data.nutrients} />
        {data.meals?.length ? <MealsRow meals={data.meals} /> : null}
      </>
    );
  }

  // The day row stands outside the body, so another day can be chosen while loading or after a
  // failure.
  return (
    <>
      <DayChoiceRow />
      <ScrollBody gap={24}>{body()}</ScrollBody>
    </>
  );
}
