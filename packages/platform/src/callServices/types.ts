/** The app's own activities (modules/call-services), by the root component that each shows. */
export const CALL_ACTIVITIES = {
  full_screen: "com.korvane.heliva.CallServices.FullScreenActivity",
  permission_screen: "com.korvane.heliva.CallServices.PermissionActivity",
};

/** Each may be called more than once, and with no such activity on show. */
export interface CallServices {
  showFullScreenActivity(): void;
  finishFullScreenActivity(): void;
  rejectCall(): void;
  stopPermissionActivity(): void;
}
