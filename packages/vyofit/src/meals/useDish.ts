/*
 * Loads a dish by its id, reports a failed load as a toast, and lets the caller put another dish
 * in its place.
 */
import { useLoad } from "@foundation/loading/useLoad";

import { extractErrorMessage } from "../shared-core/api/replies";
import { showErrorToast } from "../shared-core/toasts/toastManager";
import { fetchDish } from "./dishRequests";
import type { DishRecord } from "./model";

/**
 * One shared object, so mealInfo keeps its identity between renders while there is no data.
 */
const NOT_LOADED: DishRecord = {};

export const toastDishFailure = (failure: unknown) =>
  showErrorToast(extractErrorMessage(failure, "Failed to load dish"));

export function useDish(id: number | undefined) {
  // An undefined id turns loading off.
  const load = useLoad(() => fetchDish(id), [id], { enabled: id !== undefined, onError: toastDishFailure });

  return {
    mealInfo: load.data ?? NOT_LOADED,
    loading: load.loading,
    error: load.loading ? undefined : load.error,
    refetch: load.reload,
    replace: (dish: DishRecord) => load.update(() => dish),
  };
}
