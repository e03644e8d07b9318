/*
 * Groups nutrients into one folding card per category. The open category is the only state: a
 * header sets it and each card compares itself with it, so opening one closes the other. Rows are
 * built for the open card alone.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import type { NutrientEntry } from "../meals/model";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { background, content } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";
import { Card, Row } from "../shared-core/ui/layout";

/**
 * Entries without a category share the empty name, and so one card, instead of being lost.
 */
const categoryOf = ({ category }: NutrientEntry) => category ?? "";

/** Nutrients by category, of which one is open at a time. */
export function CollapsibleSectionList({ nutrients }: { nutrients: NutrientEntry[] }) {
  // A Set keeps the order of first appearance: categories B, A, B give the cards B, A.
  const categories = [...new Set(nutrients.map(categoryOf))];
  // The initial value is read on the first render only, so a later list does not change which
  // category is open.
  const [open, setOpen] = useState(categories[0]);

  return categories.map((category) => {
    const isOpen = category === open;
    const Chevron = isOpen ? ImageAssets.ic_upArrow : ImageAssets.ic_downArrow;
    return (
      <Card key={category} gap={0} style={styles.section}>
        <Touchable
          label={category || "Nutrients"}
          aria-expanded={isOpen}
          onPress={() => setOpen(isOpen ? undefined : category)}
          style={styles.header}
        >
          <FitText variant="body2Bold" color={content.gray.emphasis}>
            {category}
          </FitText>
          <Chevron size={20} color={content.gray.secondary} />
        </Touchable>
        {isOpen &&
          nutrients
            .filter((entry) => categoryOf(entry) === category)
            .map((entry) => <DetailRow key={entry.id} {...entry} />)}
      </Card>
    );
  });
}

function DetailRow({ name, value, unit }: NutrientEntry) {
  // Using ?? keeps a zero: 0 with "mg" shows as "0 mg", while a missing or blank value shows as a
  // dash. The later trim drops the space left by a missing unit.
  const amount = String(value ?? "").trim();
  return (
    <Row accessible spread style={styles.row}>
      <FitText style={styles.name}>{name}</FitText>
      <FitText variant="body3Bold">{amount ? `${amount} ${unit ?? ""}`.trim() : "-"}</FitText>
    </Row>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 0 },
  header: { minHeight: 52, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  row: { paddingVertical: 12, borderTopWidth: 1, borderColor: background.primary.quaternary },
  name: { flexShrink: 1 },
});
