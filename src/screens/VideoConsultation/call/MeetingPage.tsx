import { useState } from "react";
import { StyleSheet } from "react-native";

import { bit } from "@/api/core/wire";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { KeepAwake } from "@/widgets/calls/KeepAwake";
import { log } from "@platform/log";
import { WebView } from "@platform/webView";

import type { Media } from "./roomState";

/** The page posts to its own window, which the app cannot hear. */
const FORWARD_MESSAGES = "window.postMessage = (message) => window.ReactNativeWebView.postMessage(message); true;";

type Props = { link: string | undefined; media: Media; onLeft: () => void };

/** A consultation on the other provider's hosted page. */
export function MeetingPage({ link = "", media, onLeft }: Props) {
  // Another address would load the page again, and drop the patient from the meeting.
  const [uri] = useState(`${link}&micState=${bit(media.audio)}&cameraState=${bit(media.video)}`);
  const [hasFailed, setFailed] = useState(false);

  function fail({ description }: { description: string }) {
    log.error("The meeting page failed:", description);
    setFailed(true);
  }

  return (
    <Screen>
      <KeepAwake />
      {hasFailed || !link ? (
        <LoadFailure onRetry={link ? () => setFailed(false) : undefined} />
      ) : (
        <WebView
          title="Video Consultation"
          source={{ uri }}
          injectedJavaScript={FORWARD_MESSAGES}
          mayCapture
          mediaPlaybackRequiresUserAction={false}
          onMessage={(message) => message === "MEETING_LEFT" && onLeft()}
          onError={fail}
          renderLoading={() => <Loader size="large" style={StyleSheet.absoluteFill} />}
        />
      )}
    </Screen>
  );
}
