import type { HomeBanner } from "@/model/homeCards";
import { loadUser } from "@/services/account/loadUser";
import { useActivityChanges } from "@/services/orders/activityChanges";
import { homeBanners, homeScreenData } from "@/services/startUp/homeContent";
import { useAppDispatch, useSelectedLocation, useToken } from "@/state/hooks";
import { updateTypesenseConfigs } from "@/state/slices/appConfig";
import { mergeUser } from "@/state/slices/user";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { useShortWait } from "@foundation/timing/useShortWait";
import { log } from "@platform/log";
import { vyoFit } from "@vyofit/vyoFit";

/** Always the same list, so that Home can tell whether its banners have changed. */
const NO_BANNERS: HomeBanner[] = [];

const useCarouselBanners = (token: string | undefined) =>
  useLoad(() => homeBanners.load({ token }), [], { arrived: () => homeBanners.arrived({ token }) });

function useHomeScreenData(locationName: string, token: string | undefined) {
  const dispatch = useAppDispatch();

  return useLoad(() => homeScreenData.load({ locationName, token }), [], {
    enabled: Boolean(locationName),
    arrived: () => homeScreenData.arrived({ locationName, token }),
    onSuccess({ typesenseSenseConfigs, wallet_balance, wearable }) {
      if (typesenseSenseConfigs) dispatch(updateTypesenseConfigs(typesenseSenseConfigs));
      if (wallet_balance != null) dispatch(mergeUser({ wallet_amount: wallet_balance }));
      if (wearable) vyoFit.syncHealthData(wearable).catch((error: unknown) => log.warn("Health sync failed:", error));
    },
  });
}

function useUpdatedUser(token: string | undefined) {
  const dispatch = useAppDispatch();

  return useLoad(() => loadUser(token), [], {
    enabled: Boolean(token),
    onSuccess(data) {
      if (!data) return;
      // The balance comes with the home data alone.
      const { wallet_amount: _, ...user } = data;
      dispatch(mergeUser(user));
    },
  });
}

/**
 * Keeps the cards, the home data and the user's record fresh: for another user, and on every visit. That covers another city,
 * which is always chosen on another screen. What the user changes elsewhere shows by the time they come back.
 */
export function useHome() {
  const token = useToken();
  const cards = useCarouselBanners(token);
  const home = useHomeScreenData(useSelectedLocation().name, token);
  const user = useUpdatedUser(token);
  const loads = [cards, home, user];

  const awaitsFirst = [cards, home].some(({ data, loading }) => loading && data === undefined);
  const arriving = useShortWait(awaitsFirst);
  const renewing = loads.some((load) => load.refreshing);

  useOnReturn(() => loads.forEach((load) => load.revalidate()));
  useActivityChanges(cards.revalidate);

  return {
    banners: cards.data ?? NO_BANNERS,
    bannersLoading: cards.pending,
    screenData: home.data,
    /** Whether the services still wait for what stands above them. */
    arriving,
    /** Whether what arrives takes its usual place, though it moves the rest. */
    mayMove: arriving || renewing,
    /** Why something is missing, or out of date. */
    error: cards.error ?? home.error,
    refreshing: renewing || (awaitsFirst && !arriving),
    refresh: () => loads.forEach((load) => load.refresh()),
  };
}
