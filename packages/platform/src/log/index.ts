import { printable } from "./printable";
import type { Log } from "./types";

const writer =
  (level: keyof Log) =>
  (...details: unknown[]) => {
    // The plain level keeps handled failures from raising the development overlay.
    if (__DEV__) console.log(`[${level}]`, ...printable(details));
  };

export const log: Log = { debug: writer("debug"), warn: writer("warn"), error: writer("error") };
