import { appendFile } from "@platform/files";
import type { LocalFile } from "@platform/files/types";

export type WireValue = string | number | boolean | null | undefined;

/** Query entries or form fields. They go on the wire in the order written. */
export type Fields = Record<string, WireValue>;

const encode = (value: WireValue) => encodeURIComponent(String(value));
const pairs = (entries: [string, WireValue][]) => entries.map(([key, value]) => `${key}=${encode(value)}`);

const QUERY_STYLES = {
  /** Leaves out null and absent values. */
  compact: (query: Fields) => pairs(Object.entries(query).filter(([, value]) => value != null)).join("&"),
  /** Spells out "null" and "undefined". */
  literal: (query: Fields) => pairs(Object.entries(query)).join("&"),
  /** Like `literal`, with an "&" after every entry. */
  trailing: (query: Fields) =>
    pairs(Object.entries(query))
      .map((pair) => `${pair}&`)
      .join(""),
};

export type QueryStyle = keyof typeof QUERY_STYLES;

export function withQuery(url: string, query: Fields | null | undefined, style: QueryStyle = "compact") {
  if (!query) return url;
  const text = QUERY_STYLES[style](query);
  if (!text && style !== "trailing") return url;
  return `${url}${url.includes("?") ? "&" : "?"}${text}`;
}

export const appendQueryParam = (url: string, name: string, value: WireValue) =>
  withQuery(url, { [encode(name)]: value }, "literal");

/** A value as exactly one path segment, so that it cannot change which endpoint is called. */
export function segment(value: WireValue) {
  if (value === "." || value === "..") throw new Error("Not a valid path segment");
  return encode(value);
}

type FormValue = WireValue | LocalFile;
export type FormFields = Record<string, FormValue | FormValue[]>;

/**
 * A multipart form. The back end expects null and absent values as the texts "null" and "undefined".
 * A list repeats its field, so its name should end in "[]".
 */
export function form(fields: FormFields) {
  const body = new FormData();
  for (const [name, values] of Object.entries(fields)) {
    for (const value of [values].flat()) {
      if (value && typeof value === "object") appendFile(body, name, value);
      else body.append(name, String(value));
    }
  }
  return body;
}

export const bit = (flag: boolean | null | undefined) => (flag ? 1 : 0);

/** Only the fields that have a value: not absent, null, empty, 0 or false. */
export const whenSet = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));
