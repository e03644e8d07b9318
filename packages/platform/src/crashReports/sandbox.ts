/*
 * Reports crashes to the sandbox device, each with the id of the user set last.
 */
import { report } from "../sandbox/device";
import type { CrashReports } from "./types";

let userId: string | undefined;

export const crashReports: CrashReports = {
  start() {
    const previousHandler = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      crashReports.notify(error);
      // The earlier handler still runs, so an error is handled as before once reported.
      previousHandler(error, isFatal);
    });
  },
  setUser({ id }) {
    userId = id;
  },
  notify: (error) => report({ crashes: [{ message: String(error), userId }] }),
};
