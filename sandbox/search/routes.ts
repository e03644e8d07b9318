/*
 * Serves the app's searches in place of a Typesense server. searchServerConfig tells the app where
 * to connect and which key to send, and the multi_search route accepts only that same key. Each
 * search in the body is then answered by building its collection's documents and passing them to
 * runQuery.
 */
import type { SearchCollectionQuery, SearchServerConfig } from "@/model/search";

import type { Api } from "../core/api";
import { fail } from "../core/refusals";
import { COLLECTIONS } from "./collections";
import { runQuery } from "./runQuery";

const SEARCH_KEY = "sandbox-search-key";

/** The `typesenseSenseConfigs` of the home reply, which point the app's search at this sandbox. */
export function searchServerConfig(origin: string): SearchServerConfig {
  // URL leaves the port empty when it is the protocol's default, which Number turns into 0, so an
  // https origin without a port ends up with 443.
  const { hostname, port, protocol } = new URL(origin);
  const secure = protocol === "https:";
  return {
    nodes: [{ host: hostname, port: Number(port) || (secure ? 443 : 80), protocol: secure ? "https" : "http" }],
    apiKey: SEARCH_KEY,
    numRetries: 1,
    connectionTimeoutSeconds: 5,
  };
}

const isMultiSearch = (body: unknown): body is { searches: SearchCollectionQuery[] } =>
  typeof body === "object" && body !== null && "searches" in body && Array.isArray(body.searches);

export function searchRoutes(api: Api) {
  api.post("multi_search", ({ headers, json, world, origin }) => {
    if (headers["x-typesense-api-key"] !== SEARCH_KEY) fail(401, "A valid search key is required.");
    if (!isMultiSearch(json)) fail(400, "The searches field is required.");
    return {
      results: json.searches.map((query) => {
        // An unknown collection gets an error in its own place, so the other searches still answer
        // and results line up with the searches sent.
        const documents = COLLECTIONS[query.collection]?.(world.directory, origin);
        return documents ? runQuery(documents, query) : { code: 404, error: "Not found." };
      }),
    };
  });
}
