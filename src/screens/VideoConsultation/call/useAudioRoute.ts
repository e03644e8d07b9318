/*
 * Looks up the connected headphones at the start, on a timer, on their change events and on return
 * to the app, and passes the resulting route to the room.
 */
import { type RefObject, useEffect } from "react";
import { AppState } from "react-native";

import { connectedHeadphones, onHeadphonesChange } from "@platform/headphones";
import { log } from "@platform/log";
import type { AudioRoute, VideoRoomHandle } from "@platform/videoRoom/types";

/**
 * In order of preference: with both connected, Bluetooth is found first.
 */
const HEADPHONES = ["bluetooth", "wired"] as const;
const POLL_MS = 1500;

/** Keeps the call's sound on a Bluetooth device, else on a wired headset, else on the loudspeaker. */
export function useAudioRoute(room: RefObject<VideoRoomHandle | null>, isConnected: boolean) {
  // A change of `isConnected` starts over with nothing applied, so a route worked out before there
  // was a room is set again.
  useEffect(() => followAudioDevices(() => room.current), [room, isConnected]);
}

function followAudioDevices(room: () => VideoRoomHandle | null) {
  let applied: AudioRoute | undefined;

  async function apply() {
    try {
      const connected = await connectedHeadphones();
      const route = HEADPHONES.find((kind) => connected[kind]) ?? "speaker";
      // The poll mostly finds the same route, and the room is told only of a different one.
      if (route !== applied) room()?.setAudioRoute(route);
      applied = route;
    } catch (error) {
      log.error("Error applying audio route:", error);
      room()?.turnSpeakerOn();
    }
  }

  void apply();
  const timer = setInterval(apply, POLL_MS);
  const stopListening = onHeadphonesChange(() => void apply());
  const appState = AppState.addEventListener("change", (state) => {
    if (state !== "active") return;
    // Another app may have changed the route meanwhile.
    applied = undefined;
    void apply();
  });

  return () => {
    clearInterval(timer);
    stopListening();
    appState.remove();
  };
}
