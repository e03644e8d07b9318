/*
 * Wraps the audio library in a single shared player. Starting a clip first stops the one before
 * it, and failures are logged and reported as the end of the clip.
 */
import { type AudioPlayer, createAudioPlayer } from "expo-audio";

import { log } from "@platform/log";

const PROGRESS_MS = 100;

interface Listeners {
  /** In milliseconds. */
  onProgress: (report: { currentPosition: number; duration: number }) => void;
  /** The clip has played to its end, or cannot be played. */
  onEnd: () => void;
}

let player: AudioPlayer | undefined;

/**
 * The result lets start tell its listener when playback could not begin.
 */
function tryTo(operate: () => void) {
  try {
    operate();
    return true;
  } catch (failure) {
    log.warn("The audio player failed", failure);
    return false;
  }
}

/** Plays one clip at a time. None of its operations fails. */
export const audio = {
  start(uri: string, { onProgress, onEnd }: Listeners) {
    audio.stop();
    const started = tryTo(() => {
      const own = createAudioPlayer(uri, { updateInterval: PROGRESS_MS });
      player = own;
      own.addListener("playbackStatusUpdate", ({ currentTime, duration, didJustFinish, error }) => {
        // Drops late reports from a player that has been stopped or replaced.
        if (player !== own) return;
        if (didJustFinish || error) onEnd();
        else onProgress({ currentPosition: currentTime * 1000, duration: (duration || 0) * 1000 });
      });
      own.play();
    });
    if (!started) onEnd();
  },

  pause: () => void tryTo(() => player?.pause()),

  stop() {
    // The shared player is cleared first, so reports during shutdown are ignored. Pause and
    // release are tried apart, so a failed pause does not prevent the release.
    const ending = player;
    player = undefined;
    tryTo(() => ending?.pause());
    tryTo(() => ending?.release());
  },
};
