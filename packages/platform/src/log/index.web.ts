import { printable } from "./printable";
import type { Log } from "./types";

// Handled failures stay off console.error, which is left to mean that something really broke.
export const log: Log = {
  debug: (...details) => console.debug(...printable(details)),
  warn: (...details) => console.info("[warn]", ...printable(details)),
  error: (...details) => console.info("[error]", ...printable(details)),
};
