// Half a surrogate pair (Cs) cannot be percent-encoded at all.
const ADDRESS_SYNTAX = /[/\\?#&%\p{Cc}\p{Cs}]|^\.+$/u;

/** An id or slug from a link or a push, unless it could change the address of a request that it is put into. */
export function plainWord(value: unknown) {
  if (typeof value !== "string" && typeof value !== "number") return undefined;
  return ADDRESS_SYNTAX.test(String(value)) ? undefined : String(value);
}
