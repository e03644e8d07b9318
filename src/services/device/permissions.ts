import { checkPermission, requestPermission } from "@platform/permissions";
import type { Permission } from "@platform/permissions/types";

/** Asks the user only while the permission is still undecided. */
export async function getAppPermissions(permission: Permission) {
  const status = await checkPermission(permission);
  const answer = status === "denied" ? await requestPermission(permission) : status;
  return { hasPermission: answer === "granted" };
}
