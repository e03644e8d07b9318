/*
 * Plays a video room from scenes, which it asks of the sandbox again and again while the room is
 * mounted. Each scene is compared with the one before, and the differences go to onEvent as a
 * room's events. The camera's direction lives in a store outside the components, because the room
 * flips it and the separate local view reads it.
 */
import { useEffect, useEffectEvent, useImperativeHandle } from "react";
import { create } from "zustand";

import { CameraPreview } from "../../camera";
import { askSandbox } from "../../sandbox/askSandbox";
import type { LocalVideoProps, VideoClient, VideoRoomProps } from "../types";
import { DrawnDoctor } from "./DrawnDoctor";
import { holdMicrophone } from "./microphone";
import { eventsBetween, type Scene } from "./scene";

const POLL_MS = 400;

const useCamera = create(() => ({ isFront: true }));

/** The sandbox plays the doctor; no picture or sound leaves the device. */
function VideoRoom({ ref, accessToken, video, audio, onEvent }: VideoRoomProps) {
  const report = useEffectEvent(onEvent);
  const visit = useEffectEvent(() => askSandbox<Scene>("room", { accessToken, video, audio }));

  useEffect(() => {
    let isInRoom = true;
    let nextVisit: ReturnType<typeof setTimeout> | undefined;

    async function follow(before?: Scene) {
      const scene = await visit().catch(() => undefined);
      // An answer may come after the unmount, when it must neither report anything nor plan
      // another visit.
      if (!isInRoom) return;
      if (!scene) return report({ type: "failed", error: "The sandbox refused the room" });
      for (const event of eventsBetween(before, scene)) report(event);
      // Planned only once an answer is in, so a slow sandbox does not make visits overlap. A
      // failed visit ends the chain.
      nextVisit = setTimeout(() => void follow(scene), POLL_MS);
    }

    void follow();
    return () => {
      isInRoom = false;
      clearTimeout(nextVisit);
      useCamera.setState({ isFront: true });
    };
  }, []);

  useEffect(() => (audio ? holdMicrophone() : undefined), [audio]);

  useImperativeHandle(ref, () => ({
    flipCamera: () => useCamera.setState(({ isFront }) => ({ isFront: !isFront })),
    setAudioRoute: () => undefined,
    turnSpeakerOn: () => undefined,
  }));

  return null;
}

function LocalVideoView({ style }: LocalVideoProps) {
  return <CameraPreview facing={useCamera().isFront ? "front" : "back"} style={style} />;
}

export const scriptedClient: VideoClient = { VideoRoom, LocalVideoView, RemoteVideoView: DrawnDoctor };
