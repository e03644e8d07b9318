import { useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { WEB_ADDRESS, WHATSAPP_SEND_LINK } from "@/services/addresses/siteAddresses";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { useToken } from "@/state/hooks";
import { usePageTries } from "@foundation/loading/usePageTries";
import { withoutReturnAddresses } from "@foundation/text/withoutReturnAddresses";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { WebView } from "@platform/webView";

import { extractHtmlFromDataUrl, gatewayHeaders } from "./gatewayAddress";

/** A word in an address by which the gateway tells how a payment went. */
export interface GatewayMarker {
  word: string;
  /**
   * Runs before the address loads, where Android asks, and once it has loaded. "left" says that the screen is being left, and
   * "stayed" only keeps the address from loading. "loads" lets it load, for an outcome whose own page has to reach the server.
   * An address whose marker has no `act` just loads.
   */
  act?: (url: string, hasLoaded: boolean) => "left" | "stayed" | "loads";
}

type Props = {
  url: string;
  /** The first match decides. */
  markers: readonly GatewayMarker[];
  /** The page is asked for without the user's token. */
  anonymous?: boolean;
  loadingText?: string;
};

/**
 * A payment gateway's pages. Once a marker has left the screen, no other acts. An address may name the page to return to, as in
 * "/pay?return_url=/payment_success". That tells nothing of the payment, so the markers don't see it.
 */
export function GatewayView({ url, markers, anonymous, loadingText = PLEASE_WAIT }: Props) {
  const token = useToken();
  const [htmlContent, setHtmlContent] = useState(() => extractHtmlFromDataUrl(url));
  const hasNavigated = useRef(false);
  const shown = useRef(url);
  const tries = usePageTries();

  /** Acts on the outcome that an address may tell of. False keeps the address from loading. */
  function follow(requested: string, hasLoaded: boolean) {
    // A link to another app tells nothing of the payment, whatever its text.
    if (!/^https?:/i.test(requested)) return true;
    const address = withoutReturnAddresses(requested);
    const act = markers.find(({ word }) => address.includes(word))?.act;
    if (!act || hasNavigated.current) return !act;
    const outcome = act(address, hasLoaded);
    hasNavigated.current = outcome === "left";
    return outcome === "loads";
  }

  function handleShouldStartLoad(requested: string) {
    if (!requested) return true;
    const html = extractHtmlFromDataUrl(requested);
    if (html) {
      setHtmlContent(html);
      return false;
    }
    if (requested.startsWith(WHATSAPP_SEND_LINK)) {
      openLink(requested).catch(() => undefined);
      return false;
    }
    return follow(requested, false);
  }

  /** Android tells of each address twice, as its load starts and ends. The page that was opened is no outcome. */
  function handleShown(address: string) {
    if (address !== shown.current) follow(address, true);
    shown.current = address;
  }

  if (tries.failed) return <LoadFailure message="The payment page did not load." onRetry={tries.retry} />;
  if (tries.pausing) return <Loader size="large" style={styles.page} />;
  return (
    <WebView
      key={tries.key}
      title="Payment page"
      source={
        htmlContent
          ? { html: htmlContent, baseUrl: WEB_ADDRESS }
          : { uri: url, headers: anonymous ? undefined : gatewayHeaders(url, token) }
      }
      onShouldStartLoad={handleShouldStartLoad}
      onNavigationStateChange={(page) => handleShown(page.url)}
      onLoadEnd={tries.handlers.onLoadEnd}
      onError={({ description }) => {
        log.warn("WebView error: ", description);
        tries.handlers.onError();
      }}
      renderLoading={() => <BlockingLoader text={loadingText} />}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ClassicColors.background_color },
});
