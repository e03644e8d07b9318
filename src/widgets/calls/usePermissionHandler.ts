import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";

const askBoth = async (ask: typeof checkPermission) => ({ camera: await ask("camera"), mic: await ask("microphone") });

const onError = (error: unknown) => log.warn("Camera and microphone permissions:", error);

/** The camera and microphone permissions of a call. A refusal opens the app's settings. */
export function usePermissionHandler() {
  const status = useLoad(() => askBoth(checkPermission), [], { onError });
  const request = useAction(() => askBoth(requestPermission), {
    onSuccess(answers) {
      status.update(() => answers);
      if (answers.camera !== "granted" || answers.mic !== "granted") openAppSettings().catch(onError);
    },
    onError,
  });

  return { permissionStatus: status.data, requestPermissions: request.run };
}
