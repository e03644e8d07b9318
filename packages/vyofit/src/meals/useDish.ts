import { useLoad } from "@foundation/loading/useLoad";

import { extractErrorMessage } from "../shared-core/api/replies";
import { showErrorToast } from "../shared-core/toasts/toastManager";
import { fetchDish } from "./dishRequests";
import type { DishRecord } from "./model";

interface DishState {
  mealInfo: DishRecord;
  loading: boolean;
  error: string | null;
}

const initialDishState: DishState = { mealInfo: {}, loading: true, error: null };

const reasonOf = (failure: unknown) => extractErrorMessage(failure, "Failed to load dish");

export const toastDishFailure = (failure: unknown) => showErrorToast(reasonOf(failure));

export function useDish(id: number | undefined) {
  const load = useLoad(() => fetchDish(id), [id], { enabled: id !== undefined, onError: toastDishFailure });

  function state(): DishState {
    if (id === undefined) return { ...initialDishState, loading: false, error: "No dish ID provided" };
    const { data: mealInfo = initialDishState.mealInfo, loading, error } = load;
    return { mealInfo, loading, error: error && !loading ? reasonOf(error) : null };
  }

  return { ...state(), refetch: load.reload, replace: (dish: DishRecord) => load.update(() => dish) };
}
