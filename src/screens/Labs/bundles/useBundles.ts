import { useRef } from "react";

import { getLabtestBundles } from "@/api/labs";
import { type ServerId, isSameId } from "@/model/flags";
import { asBundleItem, itemKeyOf } from "@/model/lab";
import { useSelectedLocation, useToken } from "@/state/hooks";
import { cityIdOf } from "@/widgets/cities/servedCities";
import { useAction } from "@foundation/loading/useAction";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnReturn } from "@foundation/screen/useOnReturn";

/** The bundles of one lab, or of all the city's labs. */
export function useBundles(labId?: ServerId, onMoreSettled?: () => void) {
  const token = useToken();
  const location = useSelectedLocation();
  const lastPage = useRef(1);

  async function loadPage(page: number) {
    const cityId = await cityIdOf(location);
    const items = cityId ? (await getLabtestBundles(token, page, labId, cityId)).map(asBundleItem) : [];
    if (items.length > 0) lastPage.current = page;
    return { items, hasMore: items.length > 0 };
  }
  const bundles = usePagedList(
    (page) => (page > 1 ? loadPage(page).finally(onMoreSettled) : loadPage(page)),
    [location, labId],
    { keyOf: itemKeyOf },
  );

  // Starting over would lose the place in the list, so a return brings only its last page up to date.
  const renewal = useAction(() => loadPage(lastPage.current), {
    onSuccess: ({ items }) =>
      bundles.updateItems((shown) => shown.map((old) => items.find(({ id }) => isSameId(id, old.id)) ?? old)),
  });
  useOnReturn(() => bundles.items.length > 0 && renewal.run());

  return bundles;
}
