import type { Log } from "./types";

// Handled failures stay off console.error, which is left to mean that something really broke.
export const log: Log = {
  debug: (...details) => console.debug(...details),
  warn: (...details) => console.info("[warn]", ...details),
  error: (...details) => console.info("[error]", ...details),
};
