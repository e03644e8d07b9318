export const PERMISSIONS = ["location", "camera", "microphone", "notifications", "phone", "storage"] as const;
export type Permission = (typeof PERMISSIONS)[number];

/** "denied" may be asked again; "blocked" can only be changed in the app's settings. */
export const PERMISSION_STATUSES = ["granted", "denied", "blocked", "unavailable"] as const;
export type PermissionStatus = (typeof PERMISSION_STATUSES)[number];

type Rationale = { title: string; message: string; buttonPositive: string; buttonNegative: string };

export interface Permissions {
  /** Android tells "blocked" from "denied" only when asked, so a check may give "denied" for both. */
  checkPermission: (permission: Permission) => Promise<PermissionStatus>;
  /** The rationale shows first, to a user who has refused before. */
  requestPermission: (permission: Permission, rationale?: Rationale) => Promise<PermissionStatus>;
  /** Whether a call may cover the whole screen. From Android 14 only the app's settings can allow it. */
  canRingFullScreen: () => Promise<boolean>;
  openAppSettings: (page?: "fullscreen") => Promise<void>;
}
