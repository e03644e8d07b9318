import type { RecordId } from "./doctor";

/** The search server's connection settings, delivered with the home data. Never log the key. */
export interface SearchServerConfig {
  nodes: { host: string; port: number; protocol: string }[];
  apiKey: string;
  numRetries?: number;
  connectionTimeoutSeconds?: number;
}

/** One query of a multi-search request. */
export interface SearchCollectionQuery {
  collection: string;
  q: string;
  query_by: string;
  filter_by?: string;
  per_page: number;
  sort_by?: string;
  include_fields?: string;
}

/** "normal" is a free-text query. */
export type SearchItemType = "doctor" | "hospital" | "specialty" | "disease" | "service" | "normal";

/** A search hit, specialty shortcut or remembered doctor, on its way to a listing, a profile or the recent searches. */
export interface SearchItem {
  id: RecordId;
  name: string;
  type: SearchItemType;
  /** A doctor's title, shown before the name. */
  title?: string;
  image?: string;
  primary_specialization?: string;
  address?: string;
  city?: string;
  locality?: string;
  slug?: string;
  key?: string;
  alternate_name?: string;
  worker?: RecordId;
  /** A shortcut's picture. It does not survive storage, so look it up again by `id`. */
  icon?: unknown;
  _highlightResult?: unknown;
}

export interface CityHit {
  type: "city";
  id: string;
  name: string;
}

export interface LocalityHit {
  type: "locality";
  id: string;
  locality_name: string;
  city_name: string;
}

/** The hits of the main search, by type. */
export type SearchResults = Record<Exclude<SearchItemType, "normal">, SearchItem[]>;
