import Bugsnag from "@bugsnag/react-native";

import type { CrashReports } from "./types";

export const crashReports: CrashReports = {
  // Some addresses carry the sign-in token, so requests leave no breadcrumbs.
  start: () => void Bugsnag.start({ onBreadcrumb: ({ type }) => type !== "request" }),
  setUser: ({ id, email, name }) => Bugsnag.setUser(id, email, name),
  notify: (error) => Bugsnag.notify(error),
};
