const ADDRESS_SYNTAX = /[/\\?#&%\p{Cc}]|^\.+$/u;
const HALF_A_CHARACTER = /\p{Cs}/u;

/** A text from a link or a push, unless it cannot be percent-encoded: the navigator does that to every param. */
export const encodable = (text: string | null | undefined) =>
  typeof text === "string" && !HALF_A_CHARACTER.test(text) ? text : undefined;

/** An id or slug from a link or a push, unless it could change the address of a request that it is put into. */
export function plainWord(value: unknown) {
  if (typeof value !== "string" && typeof value !== "number") return undefined;
  return ADDRESS_SYNTAX.test(String(value)) ? undefined : encodable(String(value));
}
