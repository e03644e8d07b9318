/*
 * Shows a web page, or a failure message if it cannot be loaded or has no address. The outer
 * component counts attempts and uses the count as the inner one's key, so a retry throws away the
 * inner one with its web view and failure state and mounts a new one. The inner one asks for that
 * only when the connection returns after a failure.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View, StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { onReconnected } from "@platform/reachability/onReconnected";
import { WebView } from "@platform/webView";
import type { WebViewHandle, WebViewProps } from "@platform/webView/types";

type Props = Pick<WebViewProps, "title" | "incognito"> & {
  url: string | undefined;
  /** The back key first steps back through the pages. */
  ownsBackKey?: boolean;
};

/** A web page, sent no token. It exists only while its screen shows. One that failed loads again on reconnection. */
export function WebPage(props: Props) {
  // Kept outside Page, whose own state is lost with each new key.
  const [attempt, setAttempt] = useState(0);
  return useScreenFocused() && <Page key={attempt} {...props} onRetry={() => setAttempt(attempt + 1)} />;
}

function Page({ url, ownsBackKey = false, onRetry, ...view }: Props & { onRetry: () => void }) {
  const page = useRef<WebViewHandle>(null);
  // Without a url the page counts as failed from the start, and no web view is mounted.
  const [failed, setFailed] = useState(!url);
  const [canGoBack, setCanGoBack] = useState(false);
  // A page that has loaded may hold what was typed.
  const retryFailed = useEffectEvent(() => failed && onRetry());

  // The key is claimed only while the web view is on show and has a page to go back to.
  useBackKey(() => page.current?.goBack(), ownsBackKey && canGoBack && !failed);
  // Subscribes once per mount. As an effect event, retryFailed still sees the current `failed` and
  // `onRetry`, not those of the first render.
  useEffect(() => onReconnected(() => retryFailed()), []);

  // Testing `url` again narrows it to a string for the source below.
  if (failed || !url) {
    return (
      <View style={styles.cover}>
        <CustomFontTextView role="alert" variant="heading" style={styles.failure}>
          {"Failed to load content\nPlease check your internet connection\nand try again later."}
        </CustomFontTextView>
      </View>
    );
  }
  return (
    <WebView
      {...view}
      ref={page}
      source={{ uri: url }}
      onNavigationStateChange={(state) => setCanGoBack(state.canGoBack)}
      onError={() => setFailed(true)}
      renderLoading={() => <Loader size="large" color={ClassicColors.app_blue} style={styles.cover} />}
    />
  );
}

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    padding: 16,
    backgroundColor: ClassicColors.white,
  },
  failure: { textAlign: "center", color: ClassicColors.neutral_Gray },
});
