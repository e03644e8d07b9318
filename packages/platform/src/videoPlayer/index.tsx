import { useYouTubePlayer, YoutubeView } from "react-native-youtube-bridge";

import type { VideoPlayerProps } from "./types";

// A web view that is fully opaque can crash Android while its screen slides.
const NEARLY_OPAQUE = { opacity: 0.99 };

export function VideoPlayer({ videoId, height }: VideoPlayerProps) {
  const player = useYouTubePlayer(videoId, { autoplay: true, playsinline: true });
  return (
    <YoutubeView
      player={player}
      height={height}
      useInlineHtml
      webViewUrl="https://www.youtube.com"
      webViewStyle={NEARLY_OPAQUE}
    />
  );
}
