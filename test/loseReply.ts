import { DROP_HEADER } from "@sandbox/core/faults";

import { sandbox } from "./sandbox";

/** The server carries out the next such request, but its reply never arrives. */
export function loseReplyTo(match: string) {
  const answer = sandbox.app.request;
  sandbox.app.request = async (address, ...rest) => {
    const reply = await answer(address, ...rest);
    if (typeof address !== "string" || !address.includes(match)) return reply;
    sandbox.app.request = answer;
    return new Response(null, { headers: { [DROP_HEADER]: "1" } });
  };
}
