/*
 * Loads the user's orders of one type page by page, and revalidates them when the user returns to
 * the screen.
 */
import { getUserPharmacyOrders } from "@/api/orders";
import type { OrderRecord } from "@/model/order";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnReturn } from "@foundation/screen/useOnReturn";

export type OrderType = "lab" | "medicine";

/** Each order once: in its first place, with its latest data. */
const removeDuplicateOrders = (orders: OrderRecord[]) => [
  ...new Map(orders.map((order) => [order.id, order])).values(),
];

export function useOrderListing(orderType: OrderType) {
  const token = useToken();

  async function fetchPage(page: number) {
    const reply = await getUserPharmacyOrders(token, page, orderType);
    // A missing reply counts as an empty last page, since `last_page` then falls back to `page`
    // and `page < page` is false. With a `last_page` of 3, page 2 has more and page 3 has not.
    return { items: removeDuplicateOrders(reply?.data ?? []), hasMore: page < (reply?.last_page ?? page) };
  }

  const orders = usePagedList(fetchPage, [orderType], { keyOf: ({ id }) => id });
  useOnReturn(orders.revalidate);
  return orders;
}
