import { type AudioPlayer, type AudioStatus, createAudioPlayer } from "expo-audio";
import { useEffect } from "react";
import { create } from "zustand";

const PROGRESS_MS = 100;

interface Playback {
  /** The bubble whose clip is loaded. Every other one is idle. */
  holder?: string;
  isPlaying: boolean;
  positionMs: number;
  durationMs: number;
}

const IDLE: Playback = { holder: undefined, isPlaying: false, positionMs: 0, durationMs: 0 };

const usePlayback = create(() => IDLE);
let player: AudioPlayer | undefined;

/** The bubble shows what was asked for, whether or not the player obeys. */
function tryTo(operate: () => void) {
  try {
    operate();
    return true;
  } catch {
    return false;
  }
}

function stop() {
  const ending = player;
  player = undefined;
  tryTo(() => ending?.pause());
  tryTo(() => ending?.release());
  usePlayback.setState(IDLE);
}

function follow({ currentTime, duration, didJustFinish, error }: AudioStatus) {
  if (didJustFinish || error) stop();
  else usePlayback.setState({ positionMs: currentTime * 1000, durationMs: (duration || 0) * 1000 });
}

function play(holder: string, uri: string) {
  stop();
  usePlayback.setState({ holder, isPlaying: true });
  const started = tryTo(() => {
    const own = createAudioPlayer(uri, { updateInterval: PROGRESS_MS });
    player = own;
    own.addListener("playbackStatusUpdate", (status) => player === own && follow(status));
    own.play();
  });
  if (!started) stop();
}

function pause() {
  tryTo(() => player?.pause());
  usePlayback.setState({ isPlaying: false });
}

/** One clip plays at a time in the whole app. Playing after a pause starts the clip again. */
export function useVoicePlayer(id: string, uri: string) {
  const playback = usePlayback((current) => (current.holder === id ? current : IDLE));

  useEffect(
    () => () => {
      if (usePlayback.getState().holder === id) stop();
    },
    [id],
  );

  return { ...playback, toggle: () => (playback.isPlaying ? pause() : play(id, uri)) };
}
