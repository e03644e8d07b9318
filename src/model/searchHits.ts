type Typed = { type?: string };

/** The search server's reply to several queries at once. A query that failed has no hits. */
export type MultiSearchResponse<Document extends Typed> = {
  results?: { hits?: { document: Document; highlights?: unknown }[] }[];
};

/** The hits of one type across all queries, in order, each with its highlights. */
export const getResultsByKey = <Document extends Typed>(
  response: MultiSearchResponse<Document> | null | undefined,
  type: string,
) =>
  (response?.results ?? [])
    .flatMap(({ hits }) => hits ?? [])
    .filter((hit) => hit.document.type === type)
    .map((hit) => ({ ...hit.document, _highlightResult: hit.highlights }));
