import { setTimeout as sleep } from "node:timers/promises";

import type { Call } from "./call";
import type { ReceivedRequest } from "./receivedRequest";
import { fail } from "./refusals";

const MODES = ["http-500", "refuse", "empty", "drop", "delay"] as const;

export interface Fault {
  /** Applies to requests whose address contains this text. */
  match: string;
  /** Narrows it to requests of one method. */
  method?: string;
  mode: (typeof MODES)[number];
  /** How many requests it applies to; all of them when absent. */
  times?: number;
  ms?: number;
}

/** Marks an answer whose connection the server cuts instead of sending it. */
export const DROP_HEADER = "x-sandbox-drop";

export function readFault(call: Call): Fault {
  const mode =
    MODES.find((known) => known === call.text("mode")) ?? fail(422, `mode must be one of ${MODES.join(", ")}`);
  return { match: call.required("match"), mode, times: call.number("times"), ms: call.number("ms") };
}

/** The answer that a fault puts in place of the real one, if any. */
export async function applyFault(faults: Fault[], request: ReceivedRequest): Promise<Response | undefined> {
  const fault = faults.find(
    ({ match, method = request.method, times }) =>
      times !== 0 && method === request.method && request.url.includes(match),
  );
  if (!fault) return undefined;
  if (fault.times !== undefined) fault.times -= 1;

  switch (fault.mode) {
    case "http-500":
      return Response.json({ status: false, message: "The server ran into a problem." }, { status: 500 });
    case "refuse":
      return Response.json({ status: false, message: "The server refused this request." });
    case "empty":
      return new Response("");
    case "drop":
      return new Response(null, { headers: { [DROP_HEADER]: "1" } });
    case "delay":
      await sleep(fault.ms ?? 1000);
      return undefined;
  }
}
