import { getUpdatedUser } from "@/api/account";
import { fetchHomeCarouselCards, fetchHomeScreenData } from "@/api/home";
import { flattenBanners } from "@/model/homeBanners";
import { useAppDispatch, useSelectedLocation, useToken } from "@/state/hooks";
import { updateTypesenseConfigs } from "@/state/slices/appConfig";
import { mergeUser } from "@/state/slices/user";
import { useLoad } from "@foundation/loading/useLoad";
import { useRefocus } from "@foundation/screen/useRefocus";
import { log } from "@platform/log";
import { vyoFit } from "@vyofit/vyoFit";

function useCarouselBanners(locationName: string, token: string | undefined) {
  return useLoad(() => fetchHomeCarouselCards({ token }).then(flattenBanners), [locationName], { keepPrevious: true });
}

function useHomeScreenData(locationName: string, token: string | undefined) {
  const dispatch = useAppDispatch();

  return useLoad(() => fetchHomeScreenData({ locationName, token }), [locationName], {
    enabled: Boolean(locationName),
    keepPrevious: true,
    onSuccess({ typesenseSenseConfigs, wallet_balance, wearable }) {
      if (typesenseSenseConfigs) dispatch(updateTypesenseConfigs(typesenseSenseConfigs));
      // A guest's record must stay empty.
      if (token && wallet_balance != null) dispatch(mergeUser({ wallet_amount: wallet_balance }));
      if (wearable) vyoFit.syncHealthData(wearable).catch((error: unknown) => log.warn("Health sync failed:", error));
    },
  });
}

function useUpdatedUser(locationName: string, token: string | undefined) {
  const dispatch = useAppDispatch();

  return useLoad(() => getUpdatedUser(token), [locationName], {
    enabled: Boolean(token),
    onSuccess({ data }) {
      if (!data) return;
      // The balance comes with the home data alone.
      const { wallet_amount: _, ...user } = data;
      dispatch(mergeUser(user));
    },
  });
}

/** Keeps the cards, the home data and the user's record fresh: on every visit, and for another user or city. */
export function useHome() {
  const token = useToken();
  const city = useSelectedLocation().name;
  const cards = useCarouselBanners(city, token);
  const home = useHomeScreenData(city, token);
  const user = useUpdatedUser(city, token);
  const loads = [cards, home, user];

  useRefocus(() => loads.forEach((load) => load.revalidate()));

  return {
    banners: cards.data ?? [],
    bannersLoading: cards.pending,
    screenData: home.data,
    refreshing: loads.some((load) => load.refreshing),
    refresh: () => loads.forEach((load) => load.refresh()),
  };
}
