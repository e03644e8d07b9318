/*
 * Signs in by phone through the sandbox's server, one request to send the code and one to confirm
 * it.
 */
import { askSandbox } from "../sandbox/askSandbox";
import type { SendSignInCode } from "./types";

async function ask(step: "send" | "confirm", body: object) {
  const reply = await askSandbox<{ idToken?: string; error?: { code: string; message: string } }>(
    `phone-sign-in/${step}`,
    body,
  );
  // The `code` is copied onto the error because callers tell failures apart by it.
  if (reply.error) throw Object.assign(new Error(reply.error.message), { code: reply.error.code });
  return reply.idToken;
}

export const sendSignInCode: SendSignInCode = async (phoneNumber) => {
  await ask("send", { phoneNumber });
  return { confirm: (code) => ask("confirm", { phoneNumber, code }) };
};

/** The sandbox keeps no session of its own. */
export const endPhoneSignIn = async () => undefined;
