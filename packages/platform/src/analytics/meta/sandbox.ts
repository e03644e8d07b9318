/*
 * Records Meta calls in the sandbox, without the client token.
 */
import { recorder } from "../recorder";
import type { Meta } from "../types";

const record = recorder("meta");

export const meta: Meta = {
  start: (appId) => record("$start", { appId }),
  // A value of 5 with { a: 1 } is recorded as { a: 1, $value: 5 }.
  logEvent: (name, params, value) => record(name, value === undefined ? params : { ...params, $value: value }),
  flush: () => record("$flush"),
};
