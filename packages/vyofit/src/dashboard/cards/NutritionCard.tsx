/*
 * Shows a day's nutrition on the dashboard, or an invitation to scan a meal when there is none.
 * The parent chooses between the two by the number of meals. The first card shows the macros'
 * shares as a legend and a donut, opens the detail when pressed, and has a link of its own to the
 * list of meals. The second leads to the camera.
 */
import { StyleSheet, useWindowDimensions } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { useNow } from "@foundation/timing/useNow";

import { MacroDonutChartWithSegments } from "../../charts/MacroDonutChartWithSegments";
import { LEGEND_COLORS, MACROS } from "../../charts/macros";
import { useDateSelectionStore } from "../../metrics/useDateSelectionStore";
import { logClick } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { getDefaultMealLabel } from "../../shared-core/format/dates";
import { formatPercent, leadingNumber } from "../../shared-core/format/numbers";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Disc, Fill, Row, cardStyle } from "../../shared-core/ui/layout";
import { TextAction } from "../../shared-core/ui/Section";
import { useNavigateToCamera } from "../../useNavigateToCamera";
import type { NutritionEntry } from "../model";
import { HealthCard } from "./HealthCard";

type Props = { data: NutritionEntry; selectedDate: Date; onCardPress: () => void };

export function NutritionCard({ data: { title, score, meals_count }, selectedDate, onCardPress }: Props) {
  const navigation = useFitNavigation();
  const { width } = useWindowDimensions();
  // Without a score the shares are an empty object, so the legend still lists each macro and the
  // donut still gets an object to read.
  const shares = score?.progress ?? {};
  // The count may come as a number or as text. It is converted before the comparison with 1 below,
  // as the text "1" would otherwise give "1 meals logged".
  const mealCount = leadingNumber(meals_count);

  // The day is put in the store before navigating, because the route's parameters don't carry it;
  // the list would otherwise open on whichever day was chosen last.
  function listMeals() {
    useDateSelectionStore.getState().setSelectedDate(selectedDate);
    navigation.navigate("MealListing", { sourceOfAction: "Fit Home" });
  }

  // The donut scales with the window: at a width of 390 its size is 131, its stroke 12 and its gap
  // 14. The link to the meals lies inside the pressable card and takes its own presses, so it
  // doesn't open the detail as well.
  return (
    <HealthCard title={title} onPress={onCardPress}>
      <Row style={styles.body}>
        <Fill gap={16}>
          {MACROS.map((macro) => (
            <Row key={macro} accessible>
              <Disc size={15} color={LEGEND_COLORS[macro]} />
              <FitText variant="body1SemiBold" color={content.gray.emphasis}>
                {formatPercent(shares[macro])}
              </FitText>
              <FitText color={content.gray.secondary}>{capitalizeFirst(macro)}</FitText>
            </Row>
          ))}
        </Fill>
        <MacroDonutChartWithSegments
          progress={shares}
          value={score?.value}
          size={Math.round(0.336 * width)}
          strokeWidth={Math.round(0.031 * width)}
          gapSize={Math.round(0.035 * width)}
          kcalLabel="Kcal intake"
          ruled={false}
        />
      </Row>
      <Row style={styles.meals}>
        <TextAction icon={ImageAssets.noun_spoon_fork} iconAfter={ImageAssets.forward} onPress={listMeals}>
          {`${mealCount} meal${mealCount === 1 ? "" : "s"} logged`}
        </TextAction>
      </Row>
    </HealthCard>
  );
}

/** Stands in for the nutrition card on a day without meals. */
export function DefaultNutritionCard({ data }: { data: NutritionEntry }) {
  // The meal in the heading goes by the present time and not by the picked day, which isn't passed
  // in. As the time comes from a hook, the heading can change while the card is shown.
  const now = useNow();
  const { navigateToCamera } = useNavigateToCamera();

  // Logged here because the camera hook is shared with the header's scan button, and this press is
  // to be told apart as coming from the card.
  function scanMeal() {
    logClick("card", "Scan Meal", "Fit Home");
    navigateToCamera();
  }

  // The frame is a plain row, so the link is the one part that reacts to a press. The meal's label
  // is lowered to fit into the sentence, as in "Scan your lunch".
  return (
    <Row gap={16} style={styles.invitation}>
      <Picture source={ImageAssets.nutrition_desi} style={styles.plate} />
      <Fill gap={10} style={styles.words}>
        <FitText role="heading" variant="body1SemiBold" color={content.gray.emphasis}>
          Scan your {getDefaultMealLabel(now).toLowerCase()}
        </FitText>
        <FitText color={content.gray.secondary}>{data.subTitle}</FitText>
        <TextAction icon={ImageAssets.camera} underlined onPress={scanMeal}>
          Scan Meal
        </TextAction>
      </Fill>
    </Row>
  );
}

/**
 * With no padding and hidden overflow the picture reaches the card's edge and is clipped to its
 * corners. The words bring their own padding, none of it on the left, where the row's gap of 16
 * parts them from the picture.
 */
const styles = StyleSheet.create({
  body: { padding: 16 },
  meals: { minHeight: 44, marginHorizontal: 16, borderTopWidth: 1, borderColor: stroke.gray.disable },
  invitation: { ...cardStyle, padding: 0, overflow: "hidden", backgroundColor: background.primary.light },
  plate: { width: 77, height: 156 },
  words: { alignItems: "flex-start", paddingVertical: 16, paddingRight: 16 },
});
