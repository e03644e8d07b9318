import type { DoctorRecord } from "@/model/doctor";
import { isSameId } from "@/model/flags";
import type { SearchItem } from "@/model/search";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData, removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { createTurns } from "@platform/createTurns";
import { log } from "@platform/log";

import { DOCTOR, NORMAL_TYPE, TOTAL_RECENT_SEARCH_LIMIT } from "../constants";

const { RECENT_SEARCHES } = AppStorageKeys;

// Each operation works on the list that the one before it left, so two quick saves lose nothing.
const inTurn = createTurns();

/** A doctor goes by title and name. */
export const displayNameOf = ({ type, title, name }: SearchItem) =>
  type === DOCTOR ? `${title ?? ""} ${name ?? ""}` : name;

/** Newest first; null when nothing is stored. An entry without a name could not be drawn. */
export const getRecentSearches = () =>
  inTurn(async () => (await getData(RECENT_SEARCHES))?.filter(({ name }) => Boolean(name)) ?? null);

/** Whether the list is gone. */
export const clearRecentSearches = () => inTurn(() => removeKeyFromStorage(RECENT_SEARCHES));

/** Puts the item first, in the background. */
export function saveToRecentSearches(item: SearchItem) {
  if (item.type === NORMAL_TYPE || !item.name) return;
  const entry = { ...item, name: displayNameOf(item) };

  inTurn(async () => {
    const others = ((await getData(RECENT_SEARCHES)) ?? []).filter(({ id }) => !isSameId(id, entry.id));
    await setData(RECENT_SEARCHES, [entry, ...others].slice(0, TOTAL_RECENT_SEARCH_LIMIT));
  }).catch(() => log.debug("A recent search could not be saved"));
}

/** A doctor opened or booked from a listing counts as a search. */
export function rememberDoctor({ doc_name, name = "", worker, pic }: DoctorRecord) {
  saveToRecentSearches({ name: doc_name ?? name, id: worker, worker, type: DOCTOR, image: pic });
}
