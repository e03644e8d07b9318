/*
 * Shows one remote file and follows it through three states: loading, shown and failed. The PDF or
 * picture is mounted from the start beneath a loader, and its own callbacks move the state on. A
 * failure replaces it all with a message; retrying goes back to loading and so mounts the file
 * anew. A new `file` alone would not reset the state, which is why the address has to be the key.
 */
import { useState } from "react";
import { View, StyleSheet } from "react-native";
import { ResumableZoom } from "react-native-zoom-toolkit";

import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { RemoteFile } from "@/services/files/remoteFiles";
import { Picture } from "@foundation/pictures/Picture";
import { log } from "@platform/log";
import { PdfView } from "@platform/pdf";

type Props = {
  file: RemoteFile;
  label: string;
  /** Says that the file did not load. */
  failure?: string;
  /** Shows the file on black, once it has loaded. */
  dark?: boolean;
  /**
   * Gets 1 for a swipe to the left, towards the next file, and -1 for one to the right. Swipes up
   * or down are ignored.
   */
  onSwipe?: (step: 1 | -1) => void;
  onError?: () => void;
};

/** A PDF as one scroll, or a picture that zooms. Give it the file's address as its key. */
export function FilePage({ file, label, failure = "The file could not be shown.", dark, onSwipe, onError }: Props) {
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  // A fraction, so 0.42 reads "42%". Pictures do not report any, so they get the loader without a
  // number.
  const [progress, setProgress] = useState(0);
  // Zero until the first layout. The picture is given this measured size inside the zoom view, and
  // follows it when the layout changes.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const show = () => setState("shown");

  // A PDF that fails is logged as an error, a picture merely as a debug note. The message replaces
  // the file in both cases, and the parent is told as well.
  function fail(error: unknown) {
    if (file.kind.isPdf) log.error("Error loading PDF:", error);
    else log.debug("The picture did not load.");
    setState("failed");
    onError?.();
  }

  if (state === "failed") return <LoadFailure message={failure} onRetry={() => setState("loading")} />;
  return (
    <View
      style={[styles.fill, dark && state === "shown" && styles.dark]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {file.kind.isPdf ? (
        <PdfView url={file.url} onProgress={setProgress} onLoad={show} onError={fail} />
      ) : (
        <ResumableZoom
          maxScale={5}
          onSwipe={(way) => (way === "left" || way === "right") && onSwipe?.(way === "left" ? 1 : -1)}
        >
          <Picture source={file.url} label={label} onLoad={show} onError={fail} style={size} />
        </ResumableZoom>
      )}
      {state === "loading" && (
        <View style={styles.cover}>
          <Loader size="large" />
          {progress > 0 && <AppText>{`${Math.round(progress * 100)}%`}</AppText>}
        </View>
      )}
    </View>
  );
}

/**
 * The cover lies over the file but lets touches through to it. `dark` is applied once the file is
 * shown, so the loader never stands on black.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: "stretch", overflow: "hidden" },
  dark: { backgroundColor: ClassicColors.black },
  cover: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    pointerEvents: "none",
  },
});
