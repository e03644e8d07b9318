/*
 * Loads a health card's detail for the period held in the date store, and loads it again when the
 * card type or period changes or the user returns to the screen.
 */
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { useToday } from "@foundation/timing/useToday";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { dataOf } from "../shared-core/api/replies";
import { toastFailure } from "../shared-core/toasts/toastManager";
import type { HealthCardDetail } from "./model";
import { periodOf, useDateSelectionStore } from "./useDateSelectionStore";

/** The detail of one kind of health card, for the chosen day or range. */
export function useNutritionData(cardType: string) {
  // At most one of the two is set: a range gives daysAgo, a single day gives date.
  const { daysAgo, date } = periodOf(useDateSelectionStore(), useToday());
  const isChosen = Boolean(daysAgo ?? date);

  const load = useLoad(
    async () => dataOf(await http.get<HealthCardDetail>(API_ENDPOINTS.NUTRITIONS(daysAgo, cardType, date))),
    [cardType, daysAgo, date],
    { enabled: isChosen, onError: toastFailure({ fallback: "Failed to fetch nutrition data" }) },
  );
  useOnReturn(load.revalidate);

  // Until a period is chosen no request is made, and callers see that wait as loading.
  return { ...load, loading: load.loading || !isChosen };
}
