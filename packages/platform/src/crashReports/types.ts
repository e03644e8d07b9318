/** Empty while nobody is signed in. */
export interface CrashUser {
  id?: string;
  name?: string;
  email?: string;
}

export interface CrashReports {
  /** From here on, uncaught errors are reported. */
  start(): void;
  setUser(user: CrashUser): void;
  notify(error: Error): void;
}
