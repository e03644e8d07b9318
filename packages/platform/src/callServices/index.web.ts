/*
 * Opens and closes the call activities as layers over the page; finishing one that is not open
 * does nothing.
 */
import { finishActivity, launchActivity } from "../browser/activities.web";
import { CALL_ACTIVITIES, type CallServices } from "./types";

export const CallModule: CallServices = {
  showFullScreenActivity: () => launchActivity(CALL_ACTIVITIES.full_screen),
  finishFullScreenActivity: () => finishActivity(CALL_ACTIVITIES.full_screen),
  // Rejecting closes the full-screen layer, exactly as finishing does.
  rejectCall: () => finishActivity(CALL_ACTIVITIES.full_screen),
  stopPermissionActivity: () => finishActivity(CALL_ACTIVITIES.permission_screen),
};
