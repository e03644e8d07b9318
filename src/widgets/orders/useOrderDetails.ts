import { getOrderDetailsById } from "@/api/orders";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

export function useOrderDetails(orderId: ServerId | undefined, load = getOrderDetailsById) {
  const token = useToken();
  return useLoad(() => load(orderId ?? "", token), [orderId], { enabled: orderId !== undefined });
}
