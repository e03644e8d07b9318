/*
 * Shows a PDF in the native react-native-pdf view and passes the caller's callbacks straight to
 * it, with an empty view in place of the library's own loading indicator.
 */
import { View, StyleSheet } from "react-native";
import Pdf from "react-native-pdf";

import type { PdfViewProps } from "./types";

export function PdfView({ url, onProgress, onLoad, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: url, cache: true }}
      // The library would otherwise accept any certificate.
      trustAllCerts={false}
      renderActivityIndicator={() => <View />}
      onLoadProgress={onProgress}
      onLoadComplete={onLoad}
      onError={onError}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: "transparent" } });
