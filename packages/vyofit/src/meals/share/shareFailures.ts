/**
 * Sorts the failures of a share into cancelled, target missing and empty, going by the message and
 * by codes on the failure or in its nested `error`. Values are wrapped with `Object` before a
 * field is read, so `null` or `undefined` yields no field instead of making `Reflect.get` throw.
 */
const fieldOf = (value: unknown, name: string): unknown => Reflect.get(Object(value), name);

const nestedCode = (failure: unknown) => fieldOf(fieldOf(failure, "error"), "code");

/**
 * The match is case-sensitive: "cancel" is found in "User cancelled" but not in "Cancelled".
 */
function mentions(failure: unknown, ...words: string[]) {
  const message = fieldOf(failure, "message");
  return typeof message === "string" && words.some((word) => message.includes(word));
}

export const isShareCancel = (failure: unknown) =>
  mentions(failure, "cancel", "dismissed") ||
  [nestedCode(failure), fieldOf(failure, "code")].includes("E_USER_CANCELLED");

export const isShareTargetMissing = (failure: unknown) =>
  nestedCode(failure) === "E_ACTIVITY_NOT_FOUND" ||
  mentions(failure, "not available", "not installed", "Activity Not Found");

/** Some phones end a dismissed share sheet with a failure that holds nothing. */
export const saysNothing = (failure: unknown) => Object.getOwnPropertyNames(failure ?? {}).length === 0;
