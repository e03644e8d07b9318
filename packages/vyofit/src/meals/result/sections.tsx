/*
 * Draws two cards of a meal scan result: the nutrients, as a donut chart with a box per macro, and
 * the detected ingredients. The displayed figures and ingredients come in as props beside the
 * `dish` record, so nothing is summed here. The record serves for what happens next: it goes along
 * to the nutrient screen, and its id, logged flag and own ingredient list decide whether editing
 * is offered and what the log-meal store receives.
 */
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { MacroDonutChartWithSegments } from "../../charts/MacroDonutChartWithSegments";
import { LEGEND_COLORS, MACROS } from "../../charts/macros";
import { logClick } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { formatPercent, formatWeight } from "../../shared-core/format/numbers";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { getDynamicFontSize } from "../../shared-core/format/window";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { Section, TextAction } from "../../shared-core/ui/Section";
import { IngredientFacts } from "../IngredientFacts";
import type { DishIngredient, DishRecord } from "../model";
import type { NutritionTotals } from "../totals";
import { useLogMealStore } from "../useLogMealStore";

const SCREEN = "Meal Scan Results";

/**
 * The chart and the boxes show `totals`, whereas the detail screen is handed `dish` as it came in.
 * A figure that differs between the two does not travel with the navigation.
 */
export function NutrientsSection({ dish, totals }: { dish: DishRecord; totals: NutritionTotals }) {
  const navigation = useFitNavigation();
  // The chart's size follows the window: at a width of 400 it is 0.33 × 400 = 132. The hook
  // re-renders on rotation or resizing, so the size keeps up.
  const { width } = useWindowDimensions();

  function viewAll() {
    logClick("CTA", "View All", SCREEN);
    navigation.navigate("NutrientDetail", { title: "Nutrition", type: "nutritions", mealInfo: dish });
  }

  return (
    <Card>
      <Section
        title="Nutrients"
        action={
          <TextAction iconAfter={ImageAssets.forward} onPress={viewAll}>
            View all
          </TextAction>
        }
      >
        <Row gap={4}>
          <MacroDonutChartWithSegments
            progress={totals.shares}
            value={totals.kcal}
            size={0.33 * width}
            strokeWidth={13}
            gapSize={5}
            animate={false}
          />
          {MACROS.map((macro) => (
            <NutrientBox
              key={macro}
              label={capitalizeFirst(macro)}
              grams={totals[macro]}
              percentage={totals.shares[macro]}
              color={LEGEND_COLORS[macro]}
            />
          ))}
        </Row>
      </Section>
    </Card>
  );
}

type BoxProps = { label: string; grams: number; percentage: number; color: string };

/**
 * Grams and percentage are formatted separately and neither is derived from the other. The caller
 * must pass a matching pair, as the loop above does by using one `macro` key for both.
 */
function NutrientBox({ label, grams, percentage, color }: BoxProps) {
  return (
    <Fill accessible gap={8} style={styles.macro}>
      <Caption numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.macroName}>
        {label}
      </Caption>
      <View style={[styles.grams, { backgroundColor: color }]}>
        <Caption variant="captionMedium" color={content.gray.emphasis}>
          {formatWeight(grams)}
        </Caption>
      </View>
      <FitText variant="body3Medium">{formatPercent(percentage)}</FitText>
    </Fill>
  );
}

/**
 * The rows show `ingredients`, while editing starts from the record's own `dish_ingredients`. Rows
 * are keyed by position, so two equal ingredients in the list do not clash.
 */
export function IngredientsSection({ dish, ingredients }: { dish: DishRecord; ingredients: DishIngredient[] }) {
  const navigation = useFitNavigation();
  const { id, is_logged, dish_ingredients } = dish;

  // The store is filled before the navigation, so it already holds this dish when the next screen
  // is asked for. A record without `dish_ingredients` hands over an empty list.
  function review(dishId: number) {
    logClick("CTA", "Edit Ingredients", SCREEN);
    useLogMealStore.getState().setLogMealContext(dishId, dish_ingredients ?? []);
    navigation.navigate("LogMeal");
  }

  // The test is against `undefined`, so an id of 0 would still get the button. For a dish that has
  // no id or is already logged, `edit` is `false` and the section has no button to show.
  const edit = id !== undefined && !is_logged && (
    <Touchable label="Edit ingredients" onPress={() => review(id)}>
      <ImageAssets.ic_edit size={18} color={content.primary.default} />
    </Touchable>
  );

  return (
    <Card>
      <Section title="Detected Ingredients" action={edit}>
        {ingredients.map((ingredient, index) => (
          <IngredientDetail key={index} {...ingredient} />
        ))}
      </Section>
    </Card>
  );
}

/**
 * The parent spreads an ingredient into props, so the props object as a whole is the ingredient
 * that is passed on.
 */
function IngredientDetail(ingredient: DishIngredient) {
  return (
    <Row accessible style={styles.ingredient}>
      <IngredientFacts ingredient={ingredient} nameLines={2} />
    </Row>
  );
}

const styles = StyleSheet.create({
  macroName: { fontSize: getDynamicFontSize(14, 430), lineHeight: 18 },
  macro: { alignItems: "center" },
  grams: { width: 50, height: 24, alignItems: "center", justifyContent: "center", borderRadius: 12 },
  ingredient: { padding: 12, borderRadius: 8, backgroundColor: background.gray.secondary },
});
