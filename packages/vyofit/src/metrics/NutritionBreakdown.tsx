/*
 * Shows the energy and macros of a meal or period at the top of a card, and below it a list of
 * nutrients when there are any. Figures arrive as props and are only read: they become plain
 * numbers with a label and a colour, which the circles then draw. Nothing is fetched or kept here.
 */
import { StyleSheet, View } from "react-native";

import { LEGEND_COLORS, MACROS } from "../charts/macros";
import type { Figures, NutrientEntry } from "../meals/model";
import { formatKcal, formatWeight, leadingNumber } from "../shared-core/format/numbers";
import { capitalizeFirst } from "../shared-core/format/texts";
import { content } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";
import { Card, Disc, Row } from "../shared-core/ui/layout";
import { Section } from "../shared-core/ui/Section";
import { CollapsibleSectionList } from "./CollapsibleSectionList";

/**
 * What one circle needs, with the figure already read as a number.
 */
interface MacroEntry {
  label: string;
  /** In grams. */
  value: number;
  color: string;
}

/**
 * The circles follow the order of MACROS, and a new macro there also needs a figure and a legend
 * colour under the same key.
 */
const createMacroData = (figures: Figures) =>
  MACROS.map((macro): MacroEntry => ({
    label: capitalizeFirst(macro),
    value: leadingNumber(figures[macro]),
    color: LEGEND_COLORS[macro],
  }));

type Props = { caption: string; figures: Figures; nutrients: NutrientEntry[] | undefined };

export function NutritionBreakdown({ caption, figures, nutrients }: Props) {
  // Energy that reads as 0 shows "-" instead of a zero. The nutrient section goes, title included,
  // for an undefined list as well as an empty one.
  return (
    <>
      <Card gap={4} style={styles.summary}>
        <FitText variant="h1Bold" color={content.primary.default} align="center">
          {leadingNumber(figures.kcal) ? formatKcal(figures.kcal, "kcal") : "-"}
        </FitText>
        <FitText color={content.gray.secondary} align="center">
          {caption}
        </FitText>
        <Row style={styles.macros}>
          {createMacroData(figures).map((entry) => (
            <MacroNutrientCircle key={entry.label} data={entry} size={77} />
          ))}
        </Row>
      </Card>
      {nutrients?.length ? (
        <Section title="Detailed Nutrients">
          <CollapsibleSectionList nutrients={nutrients} />
        </Section>
      ) : null}
    </>
  );
}

/**
 * The number and its label are grouped as one element for screen readers. The disc has a fixed
 * size, so the number's font scaling is capped at 1.2 to keep it inside.
 */
function MacroNutrientCircle({ data: { label, value, color }, size }: { data: MacroEntry; size: number }) {
  return (
    <View accessible style={styles.macro}>
      <Disc size={size} color={color}>
        <FitText variant="h2SemiBold" color={content.gray.black} maxFontSizeMultiplier={1.2}>
          {formatWeight(value)}
        </FitText>
      </Disc>
      <FitText color={content.gray.secondary}>{label}</FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { paddingVertical: 20, borderRadius: 24 },
  macros: { marginTop: 16 },
  macro: { flex: 1, alignItems: "center", gap: 8 },
});
