/*
 * Plays the part of Android's permission system in the browser. An answer preset in the device
 * settings comes first, and only without one does a request show a dialog. Final answers go to
 * `changeDevice`, while a first refusal is kept in this module alone.
 */
import { choose, openDialog } from "../browser/dialog.web";
import { changeDevice, deviceSettings, report } from "../sandbox/device";
import { type Permission, PERMISSIONS, type Permissions, type PermissionStatus } from "./types";

const PURPOSES: Record<Permission, string> = {
  location: "access this device's location",
  camera: "take pictures and record video",
  microphone: "record audio",
  notifications: "send you notifications",
  phone: "make and manage phone calls",
  storage: "access photos and media on this device",
};

/**
 * Lives as long as the page, so after a reload a permission refused once counts as never refused.
 */
const refusedOnce = new Set<Permission>();

async function presetAnswer(permission: Permission) {
  const { permissions } = await deviceSettings();
  // Android 13 did away with the storage permission.
  return permissions[permission] ?? (permission === "storage" ? "unavailable" : undefined);
}

/** As on Android, a second refusal is final. */
async function ask(permission: Permission): Promise<PermissionStatus> {
  const title = `Allow Heliva to ${PURPOSES[permission]}?`;
  const choice = await choose({ title, stacked: true }, ["Allow", "Don't allow"]);
  // The first refusal gives "denied" and records nothing on the device, so the next request asks
  // again. The second falls through to "blocked". Anything but "Allow" counts as a refusal.
  if (choice !== "Allow" && !refusedOnce.has(permission)) {
    refusedOnce.add(permission);
    return "denied";
  }
  const answer = choice === "Allow" ? "granted" : "blocked";
  await changeDevice({ permission, answer });
  return answer;
}

export const { checkPermission, requestPermission, canRingFullScreen, openAppSettings }: Permissions = {
  checkPermission: async (permission) => (await presetAnswer(permission)) ?? "denied",
  requestPermission: async (permission) => (await presetAnswer(permission)) ?? ask(permission),

  canRingFullScreen: async () => true,

  async openAppSettings() {
    report({ opened: ["app-settings:"] });
    const { permissions } = await deviceSettings();
    // Only permissions with a recorded answer other than "granted" get a button. One that was
    // never asked for, or refused just once in the dialog, has none.
    const switches = PERMISSIONS.filter((name) => permissions[name] && permissions[name] !== "granted").map((name) => ({
      text: `Allow ${name}`,
      onPress: () => void changeDevice({ permission: name, answer: "granted" }),
    }));
    openDialog({ title: "App permissions", stacked: true, cancelable: true, buttons: [...switches, { text: "Done" }] });
  },
};
