import { report } from "../sandbox/device";
import type { AnalyticsChannel } from "../sandbox/protocol";
import type { EventParams } from "./types";

/** Records a channel's events in the sandbox. Calls other than events get a name that starts with "$". */
export const recorder = (channel: AnalyticsChannel) => (name: string, params?: EventParams) =>
  report({ analytics: [{ channel, name, params }] });
