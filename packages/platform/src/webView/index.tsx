import { useImperativeHandle, useRef } from "react";
import { WebView as NativeWebView } from "react-native-webview";

import { openInOtherApp } from "./openInOtherApp";
import type { WebViewProps } from "./types";

declare module "react-native-webview/lib/WebViewTypes" {
  interface ShouldStartLoadRequest {
    /** Whether the user's touch has led to the request. The library has it from our patch. */
    hasGesture?: boolean;
  }
}

export function WebView({ ref, title, mayCapture, onShouldStartLoad, onError, onMessage, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));

  // The library leads an open page on by a script only.
  const load = (page: string) => view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)}`);

  return (
    <NativeWebView
      {...props}
      ref={view}
      // The library's view knows this name only.
      accessibilityLabel={title}
      geolocationEnabled={false}
      mediaCapturePermissionGrantType={mayCapture ? "grant" : "deny"}
      originWhitelist={["*"]}
      javaScriptEnabled
      domStorageEnabled
      // Links that ask for a new window load here, so that they are asked about too.
      setSupportMultipleWindows={false}
      startInLoadingState={props.renderLoading !== undefined}
      // Left to the view, such an address would put an error page in the place of the page that links to it.
      onShouldStartLoadWithRequest={({ url, hasGesture }) =>
        (onShouldStartLoad?.(url) ?? true) && !openInOtherApp(url, hasGesture, load)
      }
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && onError?.(nativeEvent)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
