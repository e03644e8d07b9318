/*
 * Passes call-screen requests to the native module. Where that is not installed, `native` is null
 * and each method does nothing.
 */
import { requireOptionalNativeModule } from "expo";

import type { CallServices } from "./types";

const native = requireOptionalNativeModule<CallServices>("CallModule");

export const CallModule: CallServices = {
  showFullScreenActivity: () => native?.showFullScreenActivity(),
  finishFullScreenActivity: () => native?.finishFullScreenActivity(),
  rejectCall: () => native?.rejectCall(),
  stopPermissionActivity: () => native?.stopPermissionActivity(),
};
