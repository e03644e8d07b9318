import { getOrderDetailsById } from "@/api/orders";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useRefocus } from "@foundation/screen/useRefocus";

export function useOrderDetails(orderId: ServerId | undefined, load = getOrderDetailsById) {
  const token = useToken();
  const order = useLoad(() => load(orderId ?? "", token), [orderId], { enabled: orderId !== undefined });
  useRefocus(order.revalidate);
  return order;
}
