/*
 * Posts JSON to the sandbox and parses the JSON reply, whose shape is not checked. A failed
 * request or a status outside 200 to 299 rejects.
 */
import { sandboxOrigin } from "../settings/sandboxOrigin";

/** Calls the sandbox's stand-in for an outside service. */
export async function askSandbox<Reply>(path: string, body: object): Promise<Reply> {
  const reply = await fetch(`${sandboxOrigin}_sandbox/${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  if (!reply.ok) throw new Error(`The sandbox answered ${reply.status} to "${path}"`);
  return reply.json();
}
