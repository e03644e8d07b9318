import type { Destination } from "@/navigation/NavigationService";
import { queryParam } from "@/services/addresses/links";
import { encodable, plainWord } from "@/services/addresses/plainWord";
import { LINK_PREFIXES, SHORT_LINK_ADDRESS } from "@/services/addresses/siteAddresses";

import { fitScreen, FREE_TEXT_PARAMS, LINK_TABLE, type LinkParams, RECORD_PARAMS } from "./linkTable";

const isParam = (part: string) => part.startsWith(":");
const partsOf = (path: string) => path.split("/").filter(Boolean);

/** Every way to spell a pattern, with and without each optional part. */
const spellings = (pattern: string) =>
  partsOf(pattern).reduce<string[][]>(
    (starts, part) =>
      part.endsWith("?")
        ? starts.flatMap((start) => [[...start, part.slice(0, -1)], start])
        : starts.map((start) => [...start, part]),
    [[]],
  );

/** Sorts so that a fixed word beats a param at the first place where two patterns differ. */
const rank = (parts: string[]) => parts.map((part) => (isParam(part) ? "1" : "0")).join("");

const readTable = () =>
  Object.entries(LINK_TABLE)
    .flatMap(([pattern, target]) => spellings(pattern).map((parts) => ({ parts, target })))
    .sort((one, other) => rank(one.parts).localeCompare(rank(other.parts)));

/** Read when the first link arrives, as most starts follow none. */
let patterns: ReturnType<typeof readTable> | undefined;

const fits = (pattern: string[], parts: string[]) =>
  pattern.length === parts.length && pattern.every((part, index) => isParam(part) || part === parts[index]);

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Nothing when a part is not fit to be a param. */
function pathParams(pattern: string[], parts: string[]) {
  const params: LinkParams = {};
  for (const [index, part] of pattern.entries()) {
    if (!isParam(part)) continue;
    const name = part.slice(1);
    const text = decode(parts[index] ?? "");
    params[name] = FREE_TEXT_PARAMS.has(name) ? text : plainWord(text);
    if (params[name] === undefined) return undefined;
  }
  return params;
}

function queryParams(query: string): LinkParams {
  const entries = query.split("&").flatMap((pair) => {
    const [key, text] = [...pair.replaceAll("+", " ").split("="), ""].map(decode);
    const value = plainWord(text);
    const isAllowed = key && !RECORD_PARAMS.has(key) && !(key in Object.prototype);
    return isAllowed && value !== undefined ? [[key, value] as const] : [];
  });
  return Object.fromEntries(entries);
}

/** A short link with a "?link=" opens nothing here: it arrives a second time, as a dynamic link, and is followed then. */
const standsForAnother = (url: string) => url.startsWith(SHORT_LINK_ADDRESS) && queryParam(url, "link") !== undefined;

/** What follows the prefix. The prefix must end there, or a look-alike host would pass. */
function pathOf(url: string) {
  const prefix = LINK_PREFIXES.find((start) => url.startsWith(start) && /^([/?#]|$)/.test(url.slice(start.length)));
  if (prefix === undefined) return undefined;
  return url.slice(prefix.endsWith("/") ? prefix.length + 1 : prefix.length);
}

/** The route that a link opens, if any. Links come from outside: this never throws, whatever the text. */
export function resolveLink(url: string): Destination | undefined {
  const rest = standsForAnother(url) ? undefined : encodable(pathOf(url));
  if (rest === undefined) return undefined;
  const [, path = "", query = ""] = /^([^?#]*)\??([^#]*)/.exec(rest) ?? [];
  if (/^\/*connect-device$/.test(path)) return fitScreen("DeepLink", { url: rest, path: "connect-device" });

  const parts = partsOf(path);
  patterns ??= readTable();
  const match = patterns.find((pattern) => fits(pattern.parts, parts));
  const fromPath = match && pathParams(match.parts, parts);
  if (!fromPath) return undefined;

  const params = { ...queryParams(query), ...fromPath };
  return typeof match.target === "string" ? { name: match.target, params } : match.target(params);
}
