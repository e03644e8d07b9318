import type { ReactElement, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewHandle {
  goBack(): void;
}

/** A page with scripts and DOM storage on, free to go to any origin that `onShouldStartLoad` allows. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Headers go with this address only, not with the pages that it leads to. */
  source: WebViewSource;
  /** Keeps no cookies and no cache. */
  incognito?: boolean;
  /** Names the page for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Asked before the page goes to another address, redirects and other apps' links included. Return false to stay.
   * Android asks neither about a posted form nor about a change of the fragment.
   */
  onShouldStartLoad?: (url: string) => boolean;
  /** Hears of each address that is shown, perhaps twice. */
  onNavigationStateChange?: (state: { url: string; canGoBack: boolean }) => void;
  onLoadStart?: () => void;
  /** Follows every load, a failed one too. */
  onLoadEnd?: () => void;
  /** The page could not be reached, or its server failed. */
  onError?: (error: { url: string; description: string }) => void;
  /** What the page gives to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** Runs in each page. */
  injectedJavaScript?: string;
  /** Lets the page use the camera and the microphone. No page may ask for the position. */
  mayCapture?: boolean;
  /** False lets a page play sound and video before it is touched. */
  mediaPlaybackRequiresUserAction?: boolean;
  /** Covers the view until the first page has loaded. */
  renderLoading?: () => ReactElement;
}
