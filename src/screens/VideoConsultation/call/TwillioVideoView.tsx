import { type RefObject, useEffect, useEffectEvent, useState } from "react";

import { log } from "@platform/log";
import { VideoRoom } from "@platform/videoRoom";
import type { RoomEvent, VideoRoomHandle } from "@platform/videoRoom/types";

import { type Media, clampLevel } from "./roomState";
import { useAudioRoute } from "./useAudioRoute";
import { type Caller, createNetworkLog } from "./videoEvents";

const STARTED_AFTER_MS = 300;

type Props = {
  room: RefObject<VideoRoomHandle | null>;
  accessToken: string;
  caller: Caller;
  media: Media;
  /** The best network level that is reported to the back end. */
  topLevel: number;
  onEvent: (event: RoomEvent) => void;
  /** The doctor's side has ended the call. */
  onClosed: () => void;
  /** Shortly after it has asked to connect. */
  onStarted: () => void;
};

/** Keeps the patient in the room while it is mounted, routes the sound and reports the network. It draws nothing. */
export function TwillioVideoView({ room, accessToken, caller, media, topLevel, onEvent, onClosed, onStarted }: Props) {
  const [isConnected, setConnected] = useState(false);
  const [logNetwork] = useState(createNetworkLog);
  useAudioRoute(room, isConnected);

  const start = useEffectEvent(onStarted);
  useEffect(() => {
    const timer = setTimeout(() => start(), STARTED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function relay(event: RoomEvent) {
    if (event.type === "closed") return onClosed();
    if (event.type === "connected") setConnected(true);
    if (event.type === "failed") log.error("Error connecting to Twilio", event.error);
    if (event.type === "networkLevel") {
      if (!Number.isFinite(event.quality)) return log.warn("Invalid network quality value:", event.quality);
      void logNetwork(caller, clampLevel(event.quality, topLevel));
    }
    onEvent(event);
  }

  return <VideoRoom ref={room} accessToken={accessToken} {...media} onEvent={relay} />;
}
