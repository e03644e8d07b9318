import { requireOptionalNativeModule } from "expo";

import type { CallServices } from "./types";

const native = requireOptionalNativeModule<CallServices>("CallModule");

export const CallModule: CallServices = {
  finishFullScreenActivity: () => native?.finishFullScreenActivity(),
  rejectCall: () => native?.rejectCall(),
  stopPermissionActivity: () => native?.stopPermissionActivity(),
};
