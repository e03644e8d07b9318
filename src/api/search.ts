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
  const { results } = await client.multiSearch.perform<SearchDocument[]>({ searches });
  return results.flatMap(({ hits = [] }) => hits.map((hit) => ({ ...hit.document, _highlightResult: hit.highlights })));
}

const getResultsByKey = <Type extends SearchDocument["type"]>(hits: SearchDocument[], type: Type) =>
  hits.filter((hit): hit is SearchDocument & { type: Type } => hit.type === type);

/** The server spells the type "speciality", the app "specialty". */
const specialtiesIn = (hits: SearchDocument[]) =>
  getResultsByKey(hits, "speciality").map((hit): SearchItem => ({ ...hit, type: "specialty" }));

export async function searchDirectory(
  config: SearchServerConfig,
  text: string,
  place: SelectedLocation | null | undefined,
): Promise<SearchResults> {
  const hits = await multiSearch(config, getTypeSenseSearchConfig(text, makeLocationFacetFilter(place)));
  return {
    specialty: specialtiesIn(hits),
    service: getResultsByKey(hits, "service"),
    disease: getResultsByKey(hits, "disease"),
    doctor: getResultsByKey(hits, "doctor"),
    hospital: getResultsByKey(hits, "hospital"),
  };
}

/** Cities first, then localities. */
export async function searchLocations(config: SearchServerConfig, text: string): Promise<LocationHit[]> {
  const hits = await multiSearch(config, getTypeSenseSearchLocation(text));
  return [...getResultsByKey(hits, "city"), ...getResultsByKey(hits, "locality")];
}

export const searchDoctors = async (config: SearchServerConfig, text: string): Promise<SearchItem[]> =>
  getResultsByKey(await multiSearch(config, getTypeSenseDoctorMedicalRecord(text)), "doctor");

export const searchSpecialties = async (config: SearchServerConfig, text: string) =>
  specialtiesIn(await multiSearch(config, getTypeSenseSpecializationMedicalRecord(text)));
