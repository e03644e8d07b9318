/*
 * Lays out one ingredient in two rows, the name with its figures above and a pill for each macro
 * below. The weight shown is not a field of the ingredient but is added up from its macros on each
 * render.
 */
import { StyleSheet } from "react-native";

import { LEGEND_COLORS } from "../charts/macros";
import { formatKcal, formatWeight, leadingNumber } from "../shared-core/format/numbers";
import { capitalizeFirst } from "../shared-core/format/texts";
import { content } from "../shared-core/tokens/FitColors";
import { Caption, FitText, Strong } from "../shared-core/ui/FitText";
import { Disc, Fill, Row } from "../shared-core/ui/layout";
import type { DishIngredient } from "./model";

const NO_BREAK = "\u00a0";
/**
 * Sets the order of the pills and also which macros count towards the weight, so a change here
 * alters the total too.
 */
const ORDER = ["fat", "carbs", "protein"] as const;

/** An ingredient's name, energy and weight, over the grams of each macro. */
export function IngredientFacts({ ingredient, nameLines }: { ingredient: DishIngredient; nameLines?: number }) {
  // With 4 g of fat, 20 g of carbs and 6 g of protein the sum is 30.
  const weight = ORDER.reduce((sum, macro) => sum + leadingNumber(ingredient[macro]), 0);

  return (
    <Fill gap={10}>
      <Row>
        <FitText variant="body3Medium" color={content.gray.emphasis} numberOfLines={nameLines} style={styles.wide}>
          {ingredient.name}
        </FitText>
        <FitText color={content.gray.secondary}>
          {formatKcal(ingredient.kcal, "kcal")} ({formatWeight(weight)})
        </FitText>
      </Row>
      <Row gap={4}>
        {ORDER.map((macro) => (
          <MacroPill
            key={macro}
            label={capitalizeFirst(macro)}
            value={formatWeight(ingredient[macro], true)}
            color={LEGEND_COLORS[macro]}
          />
        ))}
      </Row>
    </Fill>
  );
}

/**
 * `replace` changes only the first space in the value, which keeps a number and its unit on one
 * line. The space after the label stays a plain one, so a narrow pill can wrap there.
 */
function MacroPill({ label, value, color }: { label: string; value: string; color: string }) {
  return (
    <Row gap={5} style={styles.wide}>
      <Disc size={6} color={color} />
      <Caption>
        <Strong color={content.gray.default}>{label}</Strong> {value.replace(" ", NO_BREAK)}
      </Caption>
    </Row>
  );
}

const styles = StyleSheet.create({ wide: { flex: 1 } });
