import { gotNoReply } from "@/api/core/failures";

/** A medicine or a test can only be searched for by its name, which many others may share. */
export const HITS_TO_LOOK_THROUGH = 50;

/**
 * Looks up a cart's items. One that the server cannot find is left out and keeps its price, since a failing search must not
 * stop an order. Without a reply, this fails: the order might get through a moment later, at a price that was never shown.
 */
export async function lookUpAll<Item, Found>(items: readonly Item[], lookUp: (item: Item) => Promise<Found[]>) {
  const found = items.map((item) =>
    lookUp(item).catch((failure: unknown) => {
      if (gotNoReply(failure)) throw failure;
      return [];
    }),
  );
  return (await Promise.all(found)).flat();
}
