/*
 * Chooses between the day's figures and the invitation, and makes the whole section one button
 * that logs the press and opens the Fit tab. The section is absent without data or when its
 * `show_section` flag is not set.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { isSet } from "@/model/flags";
import type { DailyMetrics } from "@/model/home";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { Touchable } from "@foundation/press/Touchable";
import { useFrozenInView } from "@foundation/screen/useFrozenInView";

import { pressOnHome } from "../pressOnHome";
import { FitMetricsCard } from "./FitMetricsCard";
import { FitPromoCard } from "./FitPromoCard";

/** Today's fitness figures, or an invitation to the Fit tab while there are none. */
export function FitStats({ daily_matrics }: { daily_matrics?: DailyMetrics | null }) {
  const navigation = useNavigation();
  // One figure above zero is enough. Missing values and text that is no number count as none,
  // because `NaN > 0` is false.
  const hasFigures = daily_matrics?.metrics?.some(({ value }) => Number(value) > 0) ?? false;
  // The invitation is taller, so it doesn't take the place of figures in view.
  const hadFigures = useFrozenInView(hasFigures);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!daily_matrics || !isSet(daily_matrics.show_section)) return null;

  function openFit() {
    AnalyticsService.logUserAction("click", "Card", pressOnHome("Card"));
    navigateToSpecificTab({ navigation }, "DurAdez");
  }

  return (
    <Touchable onPress={openFit} pressedOpacity={0.9} style={styles.section}>
      {hasFigures || hadFigures ? (
        <FitMetricsCard title={daily_matrics.title} metrics={daily_matrics.metrics ?? []} />
      ) : (
        <FitPromoCard />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 16 },
});
