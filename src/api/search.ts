// The search client is large: only lazily loaded screens may import this file.
import SearchClient from "typesense/lib/Typesense/SearchClient";

import type { SelectedLocation } from "@/model/location";
import type {
  LocationHit,
  SearchCollectionQuery,
  SearchDocument,
  SearchItem,
  SearchResults,
  SearchServerConfig,
} from "@/model/search";

import { Refusal } from "./core/failures";
import {
  getTypeSenseDoctorMedicalRecord,
  getTypeSenseSearchConfig,
  getTypeSenseSearchLocation,
  getTypeSenseSpecializationMedicalRecord,
  makeLocationFacetFilter,
} from "./searchQueries";

async function multiSearch(config: SearchServerConfig, searches: SearchCollectionQuery[]) {
  // The client writes into its nodes, and the store's records are frozen.
  const nodes = config.nodes.map((node) => ({ ...node }));
  const client = new SearchClient({ ...config, nodes, sendApiKeyAsQueryParam: false, logLevel: "silent" });
  const response = await client.multiSearch.perform<SearchDocument[]>({ searches });
  // A query that fails is answered with HTTP 200 and an error in its place, which must not read as "no results".
  if (response.results.every(({ error }) => error)) throw new Refusal(undefined);
  return response;
}

type SearchResponse = Awaited<ReturnType<typeof multiSearch>>;

/** The hits of one type, in the order of the queries. */
export function getResultsByKey<Type extends SearchDocument["type"]>({ results }: SearchResponse, type: Type) {
  const found: SearchDocument[] = results.flatMap(({ hits = [] }) =>
    hits.map((hit) => ({ ...hit.document, _highlightResult: hit.highlights })),
  );
  return found.filter((hit): hit is SearchDocument & { type: Type } => hit.type === type);
}

/** The server spells the type "speciality", the app "specialty". */
const specialtiesIn = (response: SearchResponse) =>
  getResultsByKey(response, "speciality").map((hit): SearchItem => ({ ...hit, type: "specialty" }));

export async function searchDirectory(
  config: SearchServerConfig,
  text: string,
  place: SelectedLocation | null | undefined,
): Promise<SearchResults> {
  const response = await multiSearch(config, getTypeSenseSearchConfig(text, makeLocationFacetFilter(place)));
  return {
    specialty: specialtiesIn(response),
    service: getResultsByKey(response, "service"),
    disease: getResultsByKey(response, "disease"),
    doctor: getResultsByKey(response, "doctor"),
    hospital: getResultsByKey(response, "hospital"),
  };
}

/** Cities first, then localities. */
export async function searchLocations(config: SearchServerConfig, text: string): Promise<LocationHit[]> {
  const response = await multiSearch(config, getTypeSenseSearchLocation(text));
  return [...getResultsByKey(response, "city"), ...getResultsByKey(response, "locality")];
}

export const searchDoctors = async (config: SearchServerConfig, text: string): Promise<SearchItem[]> =>
  getResultsByKey(await multiSearch(config, getTypeSenseDoctorMedicalRecord(text)), "doctor");

export const searchSpecialties = async (config: SearchServerConfig, text: string) =>
  specialtiesIn(await multiSearch(config, getTypeSenseSpecializationMedicalRecord(text)));
