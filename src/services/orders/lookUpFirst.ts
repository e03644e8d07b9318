import { failureText, gotNoReply } from "@/api/core/failures";
import { log } from "@platform/log";

/**
 * Looks up what an order will cost or draw on, before it is sent. A failing server gives nothing, and stops no order. Without a
 * reply, this fails: the order might get through a moment later, on terms that were never shown.
 */
export const lookUpFirst = <Found>(lookUp: Promise<Found>) =>
  lookUp.catch((failure: unknown) => {
    if (gotNoReply(failure)) throw failure;
    log.warn("Could not look up the terms of an order:", failureText(failure));
    return undefined;
  });

/** A medicine or a test can only be searched for by its name, which many others may share. */
export const HITS_TO_LOOK_THROUGH = 50;

/** Looks up a cart's items. One that is not found keeps its price. */
export async function lookUpAll<Item, Found>(items: readonly Item[], lookUp: (item: Item) => Promise<Found[]>) {
  const found = await Promise.all(items.map((item) => lookUpFirst(lookUp(item))));
  return found.flatMap((hits) => hits ?? []);
}
