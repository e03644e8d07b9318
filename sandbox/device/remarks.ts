/*
 * Finds the reason why a delivered command showed nothing: a route the app reported as unknown, or
 * remote values that only the insured home displays. Undefined means that there is nothing to say.
 */
import type { World } from "../world";

/** Why a command that was delivered may have shown nothing. */
export function remarkOn({ device, accounts }: World, command: unknown) {
  if (typeof command !== "object" || command === null) return undefined;
  if ("route" in command && device.record.unknownRoutes.includes(String(command.route))) {
    return `The app has no route named "${String(command.route)}".`;
  }
  if (!("remoteConfig" in command)) return undefined;
  const isInsuredSignedIn = accounts.some(({ plans, tokens }) => plans.length > 0 && tokens.length > 0);
  return isInsuredSignedIn
    ? "Stored. It shows when the insured home opens: restart the app."
    : "Stored, but only the insured home shows an update. Sign in as 3000000003.";
}
