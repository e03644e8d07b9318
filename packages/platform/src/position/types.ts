export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  highAccuracy?: boolean;
  timeoutMs?: number;
  /** A position at most this old is accepted without a new fix. */
  maximumAgeMs?: number;
}

const FAILURES = {
  permission: "Location permission not granted",
  servicesOff: "Location services are switched off",
  timeout: "Location request timed out",
  unavailable: "Location is not available",
};

export class PositionError extends Error {
  constructor(readonly reason: keyof typeof FAILURES) {
    super(FAILURES[reason]);
  }
}

/** Failures are `PositionError`s. */
export interface Position {
  /** Asks for no permission and shows no prompt. */
  getCurrentPosition: (options?: PositionOptions) => Promise<Coordinates>;
  /** When location is off, shows the system's prompt to switch it on, and fails if that is refused. */
  switchLocationOn: () => Promise<void>;
}
