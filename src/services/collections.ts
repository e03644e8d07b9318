/**
 * Small helpers for records, flags and lists that accept null and undefined. A missing record
 * counts as empty and a missing flag as 0. For a missing list, `groupArrayOfObjects` gives an
 * empty object but `groupBy` gives undefined, so callers of the latter can tell "no list" from "no
 * items".
 */
export const isObjectEmpty = (record: object | null | undefined) => Object.keys(record ?? {}).length === 0;

/** @public */
export const convertBooleanToInt = (value: boolean | number | null | undefined) => Math.trunc(Number(value ?? 0));

/** The items under each value of their `key` field, in list order. */
export function groupArrayOfObjects<Item>(items: readonly Item[] | null | undefined, key: keyof Item) {
  // A Map has no inherited keys, so a group named "constructor" starts out absent like any other.
  const groups = new Map<string, Item[]>();
  for (const item of items ?? []) {
    // Keys are compared as text: 1 and "1" share a group, and a missing field gives "undefined".
    const name = String(item[key]);
    const group = groups.get(name);
    if (group) group.push(item);
    else groups.set(name, [item]);
  }
  // Whole-number names such as "2" are listed first and ascending in the result; list order holds
  // within a group.
  return Object.fromEntries(groups);
}

/** @public */
export const groupBy =
  <Key extends string>(key: Key) =>
  <Item extends Partial<Record<Key, unknown>>>(items: readonly Item[] | null | undefined) =>
    items ? groupArrayOfObjects(items, key) : undefined;
