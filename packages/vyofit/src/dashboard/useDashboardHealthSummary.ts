import { useRef } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { dataOf, hasErrorStatus } from "../shared-core/api/replies";
import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { formatDateForApi } from "../shared-core/format/dates";
import { leadingNumber } from "../shared-core/format/numbers";
import type { WearableSummary } from "../shared-core/health/pull";
import { toastFailure } from "../shared-core/toasts/toastManager";
import { vyoFit } from "../vyoFit";
import type { FitHomeSummary } from "./model";

const toastLoadFailure = toastFailure({ fallback: "Failed to fetch health summary. Please try again." });

const fetchHealthSummary = async (date: string) =>
  dataOf(await http.get<FitHomeSummary>(API_ENDPOINTS.HEALTH_SUMMARY, { params: { date } }));

/** The module spaces these syncs out itself, and reports their failures. */
const offerSync = (wearable?: WearableSummary | null) => void vyoFit.syncHealthData(wearable).catch(log.warn);

/** The weight planner starts from it. */
function rememberWeight({ userProfile }: FitHomeSummary) {
  const weight = leadingNumber(userProfile?.weight);
  if (weight > 0) useAuthStore.getState().setUser({ weight, weightUnit: userProfile?.display_weight_unit ?? "kg" });
}

export function useDashboardHealthSummary(day: Date) {
  const date = formatDateForApi(day);
  const newestRequest = useRef<Promise<FitHomeSummary>>(undefined);

  function request() {
    newestRequest.current = fetchHealthSummary(date);
    return newestRequest.current;
  }

  const load = useLoad(request, [date], {
    onSuccess(summary) {
      rememberWeight(summary);
      offerSync(summary.wearable);
    },
    onError(failure) {
      // Figures that stay on screen must not pass for fresh ones.
      if (hasErrorStatus(failure) || load.data) toastLoadFailure(failure);
      offerSync();
    },
  });

  /** Resolves to the reloaded wearable, and never rejects. */
  async function refetch(silent = false) {
    load.renew(silent);
    return (await newestRequest.current?.catch(() => undefined))?.wearable;
  }

  return {
    dashboardData: load.loading ? undefined : load.data,
    error: load.error,
    isLoading: load.loading,
    profileSetupRequired: load.data !== undefined && !load.data.isProfileSetup,
    /** Stays known through a reload, so that the header can show the sync that caused it. */
    wearable: load.data?.wearable ?? undefined,
    refetch,
  };
}
