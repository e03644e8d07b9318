/*
 * Shows a brand's linking pages in a web view and moves between three stages: browsing, failed and
 * linked. Addresses come in from the check before a load, from navigation changes and from load
 * errors, and each of these can set the linked stage when the address holds a success word. The
 * linked stage shows a panel that leads on to the dashboard; the failed stage offers a retry,
 * which mounts the web view again at the first url.
 */
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { withoutReturnAddresses } from "@foundation/text/withoutReturnAddresses";
import { WebView } from "@platform/webView";
import type { WebViewHandle } from "@platform/webView/types";

import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { showDashboard } from "../../shared-core/navigation/showDashboard";
import { background } from "../../shared-core/tokens/FitColors";
import { Centered } from "../../shared-core/ui/Centered";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Spinner } from "../../shared-core/ui/Spinner";
import { LinkedPanel } from "./LinkedPanel";

const SUCCESS =
  /connection_successful|integration_complete|successfully_connected|oauth_success|authorization_complete|setup_complete|linked_successfully/i;

/**
 * The address goes through withoutReturnAddresses before the test, because a page early in the
 * linking may carry a later address, success word included, as a parameter.
 */
const isLastPage = (address: string) => SUCCESS.test(withoutReturnAddresses(address));

/** The brand's own pages do the linking; the app only watches their addresses for the word that it is done. */
export function BrandIntegrationWebView({ navigation, route }: FitScreenProps<"BrandIntegrationWebView">) {
  const { url, title = "Brand Integration", brandName = "your brand" } = route.params;
  const page = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const [stage, setStage] = useState<"browsing" | "failed" | "linked">("browsing");

  // Steps back through the web pages first and leaves the screen when there are none. The ref is
  // empty while the web view is not mounted, and back then leaves the screen too.
  const goBack = () => (canGoBack && page.current ? page.current.goBack() : navigation.goBack());

  function follow(state: { url: string; canGoBack: boolean }) {
    setCanGoBack(state.canGoBack);
    if (isLastPage(state.url)) setStage("linked");
  }

  /** The last address may be a link back to the app, which is no page. */
  function mayLoad(address: string) {
    // Both conditions are needed. A web page with a success word still loads, and follow marks it
    // as linked; an address with another scheme and no success word is left to the web view.
    const isWayBack = !/^https?:/i.test(address) && isLastPage(address);
    if (isWayBack) setStage("linked");
    return !isWayBack;
  }

  function fail(address: string) {
    // The last address need not be a page that loads.
    const next = isLastPage(address) ? "linked" : "failed";
    // A load error that comes in after success must not replace the linked panel. The updater
    // reads the current stage, not the one from the render that made this callback.
    setStage((current) => (current === "linked" ? current : next));
    // The web view goes away with the browsing stage, so its history can no longer be stepped
    // through.
    setCanGoBack(false);
  }

  return (
    <FitScreen>
      <FitHeader ruled title={title} onBack={goBack} />
      {stage === "linked" && <LinkedPanel brandName={brandName} onDone={() => showDashboard(navigation)} />}
      {stage === "failed" && (
        <FitLoadFailure message="This page could not be loaded." onRetry={() => setStage("browsing")} />
      )}
      {stage === "browsing" && (
        <WebView
          ref={page}
          title={title}
          source={{ uri: url }}
          onShouldStartLoad={mayLoad}
          onNavigationStateChange={follow}
          onError={(error) => fail(error.url)}
          renderLoading={() => (
            <Centered style={[StyleSheet.absoluteFill, styles.cover]}>
              <Spinner size="large" />
              <FitText variant="body1SemiBold" align="center">{`Connecting to ${brandName}...`}</FitText>
              <Caption variant="body3Regular" align="center">
                This usually takes a few seconds. You'll be redirected automatically once connected.
              </Caption>
            </Centered>
          )}
        />
      )}
    </FitScreen>
  );
}

const styles = StyleSheet.create({
  cover: { backgroundColor: background.gray.white },
});
