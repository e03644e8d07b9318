/*
 * Answers one search over a list of documents. A document must first pass the filter, then match
 * every typed word, and what remains is sorted by the query's weight field and, on a tie, by rank.
 * The count is taken before the page is cut, and include_fields trims only the documents that are
 * returned.
 */
import type { SearchCollectionQuery } from "@/model/search";

import type { IndexedDocument } from "./collections";

/** `field:value` or `field:[value, ...]`; what stands between backticks is taken literally. */
const CONDITION = /(\w+):(?:\[((?:`[^`]*`|[^\]])*)\]|(\w+))/g;
const VALUE = /`([^`]*)`|"([^"]*)"|([^,\s][^,]*)/g;

const fieldList = (text: string) => text.split(",").map((field) => field.trim());
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

function valuesOf(document: IndexedDocument, field: string) {
  const values: unknown[] = [document[field] ?? []].flat();
  return values.map(String);
}

/**
 * Conditions must all hold, while one matching value is enough within a condition: city:[Lahore,
 * Karachi] accepts either city. Values compare as exact text, case included. A filter with no
 * conditions lets every document through.
 */
const passesFilter = (document: IndexedDocument, filter = "") =>
  [...filter.matchAll(CONDITION)].every(([, field = "", list, single = ""]) => {
    const wanted = [...(list ?? single).matchAll(VALUE)].map(
      ([, ticked, quoted, bare]) => ticked ?? quoted ?? bare?.trim(),
    );
    return valuesOf(document, field).some((value) => wanted.includes(value));
  });

/** Every typed word must begin a word of the fields. The earlier the field that the first one is in, the better. */
function rankOf(document: IndexedDocument, { q, query_by }: SearchCollectionQuery) {
  const fields = fieldList(query_by).map((field) => wordsOf(valuesOf(document, field).join(" ")));
  // With query_by "name,city", a doctor Ali in Lahore and the query "ali lah", the ranks are 0 and
  // 1, and the result is 0. A word found in no field gives -1, which drops the document. So does a
  // query without letters or digits, as it has no ranks.
  const ranks = wordsOf(q).map((typed) => fields.findIndex((words) => words.some((word) => word.startsWith(typed))));
  return ranks.includes(-1) ? -1 : (ranks[0] ?? -1);
}

function included(document: IndexedDocument, fields: string | undefined) {
  if (!fields) return document;
  return Object.fromEntries(Object.entries(document).filter(([field]) => fieldList(fields).includes(field)));
}

export function runQuery(documents: IndexedDocument[], query: SearchCollectionQuery) {
  // Without sort_by each weight is 0, and rank alone decides the order.
  const descendingBy = query.sort_by?.replace(":desc", "") ?? "";
  const weight = (document: IndexedDocument) => Number(document[descendingBy] ?? 0);
  const found = documents
    .filter((document) => passesFilter(document, query.filter_by))
    .map((document) => ({ document, rank: rankOf(document, query) }))
    .filter(({ rank }) => rank >= 0)
    .sort((a, b) => weight(b.document) - weight(a.document) || a.rank - b.rank);
  return {
    found: found.length,
    hits: found
      .slice(0, query.per_page)
      .map(({ document }) => ({ document: included(document, query.include_fields), highlights: [] })),
  };
}
