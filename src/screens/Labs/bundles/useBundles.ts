import { getLabCitiesDetails, getLabtestBundles } from "@/api/labs";
import type { ServerId } from "@/model/flags";
import { asBundleItem, itemKeyOf } from "@/model/lab";
import { useSelectedLocation, useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useRefocus } from "@foundation/screen/useRefocus";

import { cityIdOf } from "../city/cities";

/** A city's labs. */
export function useBookableLabs(onSettled?: () => void) {
  const token = useToken();
  const location = useSelectedLocation();
  const labs = useLoad(
    async () => {
      const cityId = await cityIdOf(location);
      return cityId ? getLabCitiesDetails(cityId, token) : [];
    },
    [location],
    { enabled: Boolean(token), onSuccess: onSettled, onError: onSettled },
  );
  useRefocus(() => !labs.pending && labs.revalidate());
  return labs;
}

/** The bundles of one lab, or of all the city's labs. */
export function useBundles(labId?: ServerId) {
  const token = useToken();
  const location = useSelectedLocation();

  return usePagedList(
    async (page) => {
      const cityId = await cityIdOf(location);
      const items = cityId ? (await getLabtestBundles(token, page, labId, cityId)).map(asBundleItem) : [];
      return { items, hasMore: items.length > 0 };
    },
    [location, labId],
    { enabled: Boolean(token), keyOf: itemKeyOf },
  );
}
