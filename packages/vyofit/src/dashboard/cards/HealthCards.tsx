/*
 * Turns the summary's entries into cards, in the order they come. An entry with nutrition becomes
 * a meal card or an invitation to scan, and others become a metric card if they hold one. The
 * handlers here log the press and navigate, handing the picked day on to the detail screen.
 */
import { useDateSelectionStore } from "../../metrics/useDateSelectionStore";
import { FitScreenViewCategories, logClick, logScreenView } from "../../shared-core/analytics";
import { leadingNumber } from "../../shared-core/format/numbers";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { type FitHomeSummary, type HealthCardEntry, type MetricEntry, metricOf } from "../model";
import { TourTarget } from "../tour/TourTarget";
import { useConnectWearable } from "../useConnectWearable";
import { ActivityCard } from "./ActivityCard";
import { DefaultNutritionCard, NutritionCard } from "./NutritionCard";

const { Fit } = FitScreenViewCategories;

/**
 * Maps a card's slug to its name in analytics. A slug that isn't listed gives undefined as the
 * label, but the card still opens.
 */
const CARD_LABELS = new Map([
  ["nutritions", Fit.NUTRATION_CARD_CLICKED],
  ["activity", Fit.ACTIVITY_CARD_CLICKED],
  ["sleep-insights", Fit.SLEEP_CARD_CLICKED],
  ["stress-check", Fit.STRESS_CARD_CLICKED],
  ["calories-balance", Fit.CALORIES_BALANCE_CARD_CLICKED],
]);

export function HealthCards({ summary, date }: { summary: FitHomeSummary; date: Date }) {
  const navigation = useFitNavigation();
  const connectWearable = useConnectWearable(summary);

  // The day travels twice: as a Date in the store and as an ISO text in the route's parameters. A
  // missing slug becomes an empty text, which matches no label above.
  function handleCardPress({ title, slug = "" }: Pick<MetricEntry, "title" | "slug">) {
    logClick("card", CARD_LABELS.get(slug), "landing", "Fit Screen");
    // Chosen already here, so that the first request of the detail is for this day.
    useDateSelectionStore.getState().setSelectedDate(date);
    navigation.navigate("NutrientDetail", { title, type: slug, selectedDate: date.toISOString() });
  }

  // Shares its route with the managing of cards in the footer; isMetricMode sets the two apart.
  function addMetric() {
    logClick("CTA", "Add Metric", "Fit Home");
    logScreenView("Additional Activity", Fit.ADDITIONAL_ACTIVITY_METRICS_SCREEN, "Fit Home");
    navigation.navigate("BrandSelection", { title: "Activity Metrics", showAddRemoveIcon: true, isMetricMode: true });
  }

  // The scan-meal target wraps both forms, so the tour finds it with or without meals. A count of
  // "2" gives the meal card, and 0 the invitation, which opens no detail.
  function renderMetricCard(entry: HealthCardEntry, index: number) {
    const { nutritions } = entry;
    if (nutritions) {
      return (
        <TourTarget key={index} id="scan-meal">
          {leadingNumber(nutritions.meals_count) > 0 ? (
            <NutritionCard data={nutritions} selectedDate={date} onCardPress={() => handleCardPress(nutritions)} />
          ) : (
            <DefaultNutritionCard data={nutritions} />
          )}
        </TourTarget>
      );
    }
    // An entry without a metric yields nothing here and is skipped, though it still uses up its
    // index as a key.
    const card = metricOf(entry);
    return (
      card && (
        <ActivityCard
          key={index}
          card={card}
          onCardPress={() => handleCardPress(card)}
          onConnectPress={connectWearable}
          onMetricButtonPressed={addMetric}
        />
      )
    );
  }

  return summary.healthCards?.map(renderMetricCard);
}
