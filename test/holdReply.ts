/*
 * Wraps the sandbox's request function so that a test can decide when a reply arrives.
 */
import { act } from "@testing-library/react-native";

import { sandbox } from "./sandbox";

/**
 * Saved before the replacement below, which would otherwise call itself.
 */
const answer = sandbox.app.request;
let holds: { match: string; released: Promise<void>; reply?: Promise<Response> }[] = [];

// The request is passed on at once and only its reply waits. A hold that already has a reply is
// spent, so each one catches a single request.
sandbox.app.request = async (address, ...rest) => {
  const reply = Promise.resolve(answer(address, ...rest));
  const hold = holds.find((one) => !one.reply && typeof address === "string" && address.includes(one.match));
  if (hold) hold.reply = reply;
  await hold?.released;
  return reply;
};

afterEach(() => {
  holds = [];
});

/** Keeps back the reply to the next request whose address contains `match`. The function given lets it arrive. */
export function holdReply(match: string) {
  let release = () => {};
  const hold: (typeof holds)[number] = { match, released: new Promise((resolve) => (release = resolve)) };
  holds.push(hold);

  return () =>
    act(async () => {
      // Fails if no request has matched yet, as `reply` is then undefined.
      expect(await hold.reply).toBeDefined();
      release();
      // Gives the app a turn to handle the reply inside `act`.
      await new Promise((resolve) => setTimeout(resolve));
    });
}
