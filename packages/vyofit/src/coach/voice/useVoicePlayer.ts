/*
 * Gives a voice bubble its play state and a toggle. Playing claims playback under the bubble's id
 * before the clip starts, progress then feeds the position, and the end of the clip releases the
 * claim.
 */
import { useEffect, useState } from "react";

import { audio } from "./audio";
import { claimPlayback, holdsPlayback, registerBubble, releasePlayback } from "./playbackRegistry";

const IDLE = { isPlaying: false, positionMs: 0, durationMs: 0 };

/** One clip plays at a time in the whole app. Playing after a pause starts the clip again. */
export function useVoicePlayer(id: string, uri: string) {
  const [playback, setPlayback] = useState(IDLE);

  useEffect(() => {
    const unregister = registerBubble(id, () => setPlayback(IDLE));
    return () => {
      // Asked before unregistering, so that a bubble that unmounts doesn't stop a clip another
      // bubble is playing.
      if (holdsPlayback(id)) audio.stop();
      unregister();
    };
  }, [id]);

  function stop() {
    audio.stop();
    releasePlayback(id);
    setPlayback(IDLE);
  }

  function play() {
    claimPlayback(id);
    setPlayback({ ...IDLE, isPlaying: true });
    audio.start(uri, {
      // Keeps isPlaying as it is, so a progress event that arrives after a pause doesn't show the
      // clip as playing again.
      onProgress: ({ currentPosition, duration }) =>
        setPlayback(({ isPlaying }) => ({ isPlaying, positionMs: currentPosition, durationMs: duration })),
      onEnd: stop,
    });
  }

  function pause() {
    audio.pause();
    setPlayback((current) => ({ ...current, isPlaying: false }));
  }

  return { ...playback, toggle: () => (playback.isPlaying ? pause() : play()) };
}
