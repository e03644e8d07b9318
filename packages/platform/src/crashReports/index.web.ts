/*
 * Adds the page's uncaught errors and unhandled rejections to the sandbox's reports.
 */
import { crashReports as sandboxReports } from "./sandbox";
import type { CrashReports } from "./types";

export const crashReports: CrashReports = {
  ...sandboxReports,
  // It must come after the spread, or the sandbox's own start would win.
  start() {
    window.addEventListener("error", ({ error }) => sandboxReports.notify(error));
    window.addEventListener("unhandledrejection", ({ reason }) => sandboxReports.notify(reason));
  },
};
