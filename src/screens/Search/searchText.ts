const SHORTEST_SEARCH = 3;

/** Shorter texts match too much to be worth a request. Blanks count. */
export const isSearchable = (text: string) => text.length >= SHORTEST_SEARCH;
