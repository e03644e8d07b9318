import { getOrderDetailsById } from "@/api/orders";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

export function useOrderDetails(orderId: ServerId | undefined, load = getOrderDetailsById) {
  const token = useToken();
  const order = useLoad(() => load(orderId ?? "", token), [orderId], { enabled: orderId !== undefined });
  useOnReturn(order.revalidate);
  return order;
}
