import { checkPermission, requestPermission } from "@platform/permissions";
import type { PermissionStatus } from "@platform/permissions/types";

export type CallPermission = "microphone" | "camera";
export type CallPermissionStatus = Record<CallPermission, PermissionStatus>;

/** One after the other, since the system shows one prompt at a time. */
export const forMicrophoneAndCamera = async (
  ask: (permission: CallPermission) => Promise<PermissionStatus>,
): Promise<CallPermissionStatus> => ({ microphone: await ask("microphone"), camera: await ask("camera") });

export const areGranted = (status: CallPermissionStatus | undefined) =>
  status?.microphone === "granted" && status.camera === "granted";

export const isBlocked = ({ microphone, camera }: CallPermissionStatus) =>
  microphone === "blocked" || camera === "blocked";

/** Asks for what is not granted yet, unless only the settings could complete the pair. */
export async function askForMissing() {
  const known = await forMicrophoneAndCamera(checkPermission);
  if (isBlocked(known)) return known;
  return forMicrophoneAndCamera(async (name) => (known[name] === "granted" ? "granted" : requestPermission(name)));
}
