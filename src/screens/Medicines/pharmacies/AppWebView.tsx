/*
 * One web page serves two routes; only "AppWebView" keeps clear of the top edge as well as the
 * bottom.
 */
import { Screen } from "@/components/layout/Screen";
import type { ScreenProps } from "@/navigation/routeParams";
import { WebPage } from "@/widgets/web/WebPage";

export function AppWebView({ route: { name, params } }: ScreenProps<"AppWebView" | "PaymentWebView">) {
  return (
    <Screen edges={name === "AppWebView" ? ["top", "bottom"] : ["bottom"]}>
      <WebPage title="Web page" url={params.url} />
    </Screen>
  );
}
