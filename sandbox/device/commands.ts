/*
 * Turns a JSON command into changes of the simulated phone. `runCommand` checks that the body
 * holds a known key, builds the event if there is one, changes the settings, and announces both
 * under one new cursor. A body may carry an event and settings together.
 */
import { PERMISSION_STATUSES, PERMISSIONS } from "@platform/permissions/types";
import { APP_STATES, type DeviceEvent, type DeviceSettings } from "@platform/sandbox/protocol";

import { fail } from "../core/refusals";
import { announce, type Device } from "./device";

/** An event, settings to change, or a permission's answer ("ask" brings its prompt back). */
export type Command = DeviceEvent &
  Partial<Omit<DeviceSettings, "remoteConfig">> & {
    remoteConfig?: Record<string, unknown>;
    permission?: string;
    answer?: string;
  };

const EVENTS = ["push", "link", "dynamicLink", "route", "back", "inAppMessage"] as const;
const SWITCHES = [
  "offline",
  "locationEnabled",
  "position",
  "smsHint",
  "smsRetriever",
  "installedApps",
  "update",
  "healthConnect",
  "samsungHealthData",
] as const;
const COMMANDS = [...EVENTS, ...SWITCHES, "remoteConfig", "permission"];

/**
 * Returns the matching entry of the list, which narrows the type. Anything else ends the request
 * with 422, such as "gps" for a permission.
 */
const oneOf = <Known extends string>(name: string, known: readonly Known[], given: unknown) =>
  known.find((value) => value === given) ?? fail(422, `${name} must be one of ${known.join(", ")}`);

/** Push data and remote values reach an app as text. */
const asTexts = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === "string" ? value : JSON.stringify(value)]),
  );

function changeSettings(settings: DeviceSettings, command: Command) {
  // Tests for the key and not for a truthy value, so that `offline: false` and `position: null`
  // also take effect.
  for (const name of SWITCHES) if (name in command) Object.assign(settings, { [name]: command[name] });
  Object.assign(settings.remoteConfig, asTexts(command.remoteConfig ?? {}));
  if (command.permission === undefined) return;

  const permission = oneOf("permission", PERMISSIONS, command.permission);
  const answer = oneOf("answer", [...PERMISSION_STATUSES, "ask"], command.answer);
  // JSON drops an undefined value, so after "ask" the app receives no answer for this permission.
  settings.permissions[permission] = answer === "ask" ? undefined : answer;
}

function eventOf(command: Command): DeviceEvent | undefined {
  // A command yields one event at most: with both `push` and `link` set, the order of EVENTS picks
  // the push.
  const kind = EVENTS.find((name) => command[name]);
  if (!kind) return undefined;
  const { push, params, state = "foreground" } = command;
  return {
    [kind]: command[kind],
    ...(push?.data && { push: { ...push, data: asTexts(push.data) } }),
    params,
    state: oneOf("state", APP_STATES, state),
  };
}

const isCommand = (body: unknown): body is Command =>
  typeof body === "object" && body !== null && COMMANDS.some((name) => name in body);

/** Carries out a command, and gives the cursor at which the app will have seen it. */
export function runCommand(device: Device, command: unknown) {
  if (!isCommand(command)) return fail(422, `A command holds one of ${COMMANDS.join(", ")}`);
  // Built before the settings change, so that an unknown `state` is refused with the settings
  // still untouched.
  const event = eventOf(command);
  changeSettings(device.settings, command);
  // The cursor grows even without an event, which is how a waiting app learns of new settings.
  return announce(device, event);
}
