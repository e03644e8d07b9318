import { sandbox } from "./sandbox";

/** Answers the next request whose address contains `match` with `body`, for what the sandbox itself never says. */
export function replyOnce(match: string, body: object) {
  const answer = sandbox.app.request;
  sandbox.app.request = (address, ...rest) => {
    if (typeof address !== "string" || !address.includes(match)) return answer(address, ...rest);
    sandbox.app.request = answer;
    return Response.json(body);
  };
}
