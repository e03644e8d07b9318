import type { ServerId } from "./flags";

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
  id: ServerId;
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
  worker?: ServerId;
  /** A shortcut's picture. It does not survive storage, so look it up again by `id`. */
  icon?: unknown;
  _highlightResult?: unknown;
}

interface CityHit {
  type: "city";
  id: string;
  name?: string;
  city_name?: string;
  display_name?: string;
}

interface LocalityHit {
  type: "locality";
  id: string;
  locality_name: string;
  city_name: string;
  display_name?: string;
}

export type LocationHit = CityHit | LocalityHit;

/** A document as the search server holds it. */
export type SearchDocument =
  | LocationHit
  | (Omit<SearchItem, "type"> & { type: "doctor" | "hospital" | "speciality" | "disease" | "service" });

/** The hits of the main search, by type. */
export type SearchResults = Record<Exclude<SearchItemType, "normal">, SearchItem[]>;
