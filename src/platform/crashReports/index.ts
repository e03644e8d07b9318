/*
 * Passes crash reporting on to Bugsnag, whose user fields go by position: id, e-mail, name.
 */
import Bugsnag from "@bugsnag/react-native";

import type { CrashReports } from "./types";

export const crashReports: CrashReports = {
  start: () => void Bugsnag.start(),
  setUser: ({ id, email, name }) => Bugsnag.setUser(id, email, name),
  notify: (error) => Bugsnag.notify(error),
};
