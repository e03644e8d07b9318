/*
 * Checks both permissions without prompting when the hook is first used, and requests them when
 * the caller says so. The answers to a request replace the loaded status, so a single status feeds
 * both the returned permissions and `isRefused`.
 */
import { useState } from "react";

import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";

import { areGranted, forMicrophoneAndCamera } from "./callPermissions";

const logRequestFailure = (error: unknown) => log.error("Error requesting video permission:", error);

/** The camera and microphone permissions of a call. A refusal opens the app's settings. */
export function usePermissionHandler() {
  const { data: status, update } = useLoad(() => forMicrophoneAndCamera(checkPermission), [], {
    onError: (error) => log.error("Error checking permissions:", error),
  });
  // Keeps a permission that is merely not granted yet from counting as refused before the first
  // request has ended.
  const [hasAsked, setHasAsked] = useState(false);
  const request = useAction(() => forMicrophoneAndCamera(requestPermission), {
    onSuccess(answers) {
      update(() => answers);
      setHasAsked(true);
      // One missing permission is enough: a granted microphone with a denied camera still opens
      // the settings.
      if (!areGranted(answers)) openAppSettings().catch(logRequestFailure);
    },
    onError: logRequestFailure,
  });

  // `permissionStatus` stays undefined until a status is known.
  return {
    permissionStatus: status && { camera: status.camera, mic: status.microphone },
    isRefused: hasAsked && !areGranted(status),
    requestPermissions: request.run,
  };
}
