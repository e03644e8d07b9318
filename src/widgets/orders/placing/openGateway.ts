import type { AppNavigation, ParamsOf } from "@/navigation/routeParams";

/** Leads to an order's payment. A patient who has followed a link meanwhile gets there by ordering once more. */
export function openGateway(
  navigation: Pick<AppNavigation, "isFocused" | "navigate">,
  params: ParamsOf<"LabPaymentWebView">,
) {
  if (navigation.isFocused()) navigation.navigate("LabPaymentWebView", params);
}
