/*
 * Keeps what the patient wants apart from what may be sent, so a wish made before the permissions
 * were granted takes effect once they are.
 */
import { useState } from "react";

import type { Media } from "../call/roomState";
import { type Caller, logCamera } from "../call/videoEvents";
import type { CallPermissions } from "../useVideoConsultationPermissions";

/** What the patient sends: the choice, as far as the permissions allow. */
export function useRoomMedia(
  choice: Media,
  { hasAllPermissions, ensurePermissionsBeforeAction }: CallPermissions,
  caller: Caller,
) {
  const [wanted, setWanted] = useState(choice);
  const media = { video: hasAllPermissions && wanted.video, audio: hasAllPermissions && wanted.audio };

  function toggle(kind: keyof Media) {
    // Flips what is sent, not what is wanted. With video wanted but not permitted, `media.video`
    // is false, so a press asks for the permission and turns video on.
    const isOn = !media[kind];
    const apply = () => {
      setWanted((current) => ({ ...current, [kind]: isOn }));
      if (kind === "video") logCamera(caller, isOn);
    };
    if (hasAllPermissions) apply();
    else void ensurePermissionsBeforeAction(apply, kind === "video" ? "enable camera" : "enable microphone");
  }

  return { media, toggle };
}
