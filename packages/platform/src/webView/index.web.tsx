/*
 * Runs a browse session inside a div and hands it the current props whenever it asks. A session
 * lasts until the source's content changes or the component unmounts, and is then stopped.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { browse } from "./browse.web";
import type { WebViewHandle, WebViewProps } from "./types";

export function WebView({ ref, ...props }: WebViewProps) {
  const container = useRef<HTMLDivElement>(null);
  const browsing = useRef<WebViewHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  const currentProps = useEffectEvent(() => ({
    ...props,
    onLoadEnd() {
      setHasLoaded(true);
      props.onLoadEnd?.();
    },
  }));

  // Compared as text, because a parent may pass an equal but new object at each render, which
  // would otherwise start the session again and lose its pages.
  const sourceKey = JSON.stringify(props.source);
  useEffect(() => {
    if (!container.current) return undefined;
    const session = browse(container.current, () => currentProps());
    browsing.current = session;
    return session.stop;
  }, [sourceKey]);

  useImperativeHandle(ref, () => ({ goBack: () => browsing.current?.goBack() }));

  return (
    <View style={[styles.view, props.style]}>
      <div ref={container} />
      {!hasLoaded && <View style={StyleSheet.absoluteFill}>{props.renderLoading?.()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
