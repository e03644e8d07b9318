/*
 * Shows a dish's ingredients as checkboxes and works on a local copy of the selection until the
 * user confirms it. The dish is the last one in the store's reviews when the screen opens, and is
 * followed by its id from then on. Toggling changes `kept` alone; the update button writes it to
 * the store and goes back, while the header's back button leaves the store as it was. When the
 * review disappears from the store, the screen closes itself.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { useOnMount } from "@foundation/hooks/useOnMount";
import { Touchable } from "@foundation/press/Touchable";
import { useOnUncovered } from "@foundation/screen/useOnUncovered";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { showErrorToast, showSuccessToast } from "../shared-core/toasts/toastManager";
import { background, content, stroke } from "../shared-core/tokens/FitColors";
import { FitButton } from "../shared-core/ui/FitButton";
import { FitHeader } from "../shared-core/ui/FitHeader";
import { FitScreen, Footer, ScrollBody } from "../shared-core/ui/FitScreen";
import { Caption } from "../shared-core/ui/FitText";
import { Row, cardStyle } from "../shared-core/ui/layout";
import { IngredientFacts } from "./IngredientFacts";
import type { DishIngredient, IngredientId } from "./model";
import { reviewOf, useLogMealStore } from "./useLogMealStore";

const SCREEN = "Edit Ingredients";

/** Lets the user take ingredients out of a dish. Only "Update ingredients" keeps the changes. */
export function LogMeal({ navigation }: FitScreenProps<"LogMeal">) {
  // Another dish may be reviewed over this one meanwhile.
  const [dishId] = useState(() => useLogMealStore.getState().reviews.at(-1)?.dishId);
  const review = useLogMealStore((store) => reviewOf(store, dishId));
  // The defaults let the screen render an empty list when there is no review, until the effect
  // below has closed it.
  const { ingredients = [], selectedIngredientIds = [] } = review ?? {};
  // A missing review counts as over only if there was a dish to begin with, so opening without one
  // does not trigger the way back.
  const isOver = dishId !== undefined && !review;
  // The initial value is used on the first render only, so a later change in the store does not by
  // itself overwrite the user's toggles.
  const [kept, setKept] = useState(selectedIngredientIds);

  useOnMount(() => logScreenView(SCREEN, FitScreenViewCategories.Fit.EDIT_INGREDIENTS_SCREEN, "Food Scanned Screen"));
  // Takes the store's selection again when the screen comes back into view, since it may have
  // changed meanwhile. Toggles that were not saved are dropped.
  useOnUncovered(() => setKept(selectedIngredientIds));
  // The dish may be logged over this screen, from its notice.
  useEffect(() => {
    // Navigating is a side effect, so it waits for the render to finish.
    if (isOver) navigation.goBack();
  }, [isOver, navigation]);

  // The last ingredient can't be taken out: from [a, b], pressing a leaves [b], and pressing b
  // then only shows the error. An id that is put back goes to the end, giving [b, a], so `kept`
  // must not be relied on for the dish's order.
  function handleToggleIngredient(id: IngredientId) {
    if (!kept.includes(id)) setKept([...kept, id]);
    else if (kept.length > 1) setKept(kept.filter((other) => other !== id));
    else showErrorToast("At least one ingredient required");
  }

  function handleUpdateIngredients() {
    // A second press must not close the screen beneath as well.
    if (!navigation.isFocused()) return;
    logClick("button", "Update Ingredients", SCREEN);
    useLogMealStore.getState().setSelectedIngredientIds(dishId, kept);
    showSuccessToast("Ingredients updated successfully");
    navigation.goBack();
  }

  return (
    <FitScreen>
      <FitHeader title="Review Ingredients" onBack={navigation.goBack} ruled />
      <ScrollBody gap={12}>
        <Row style={styles.banner}>
          <ImageAssets.info size={16} color={content.info.emphasis} />
          <Caption color={content.info.emphasis} style={styles.advice}>
            Deselect ingredients that aren’t in your meal. They won’t be counted in your nutrition summary.
          </Caption>
        </Row>
        {ingredients.map((ingredient, index) => (
          <IngredientCard
            key={index}
            ingredient={ingredient}
            isSelected={kept.includes(ingredient.id)}
            onToggle={() => handleToggleIngredient(ingredient.id)}
          />
        ))}
      </ScrollBody>
      <Footer style={styles.footer}>
        <FitButton onPress={handleUpdateIngredients}>Update ingredients</FitButton>
      </Footer>
    </FitScreen>
  );
}

type CardProps = { ingredient: DishIngredient; isSelected: boolean; onToggle: () => void };

/**
 * Holds no state of its own: the parent's `kept` decides whether it is checked, and a press only
 * reports back.
 */
function IngredientCard({ ingredient, isSelected, onToggle }: CardProps) {
  const Box = isSelected ? ImageAssets.checkbox : ImageAssets.uncheck;
  return (
    <Touchable role="checkbox" checked={isSelected} onPress={onToggle} style={[styles.card, isSelected && styles.kept]}>
      <Box size={20} color={isSelected ? content.primary.default : content.gray.secondary} />
      <IngredientFacts ingredient={ingredient} />
    </Touchable>
  );
}

/**
 * In the card's style array `kept` comes after `card`, so its border colour and background win
 * over any that `cardStyle` sets.
 */
const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderColor: stroke.gray.disable },
  banner: { padding: 12, borderRadius: 8, backgroundColor: background.info.default },
  advice: { flex: 1, lineHeight: 16 },
  card: { ...cardStyle, flexDirection: "row", gap: 10, padding: 12 },
  kept: { borderColor: stroke.primary.default, backgroundColor: background.primary.quaternary },
});
