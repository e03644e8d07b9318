import { log } from "@platform/log";
import { storage } from "@platform/storage";

import type { StoredValues } from "./AppStorageKeys";

type StorageKey = keyof StoredValues;

// Failures carry no reason: a parser's message would quote the stored text, token and all, into the caller's log.

/** Null when the key holds nothing. Rejects when the read fails or the text is not JSON. */
export async function getData<Key extends StorageKey>(key: Key): Promise<StoredValues[Key] | null> {
  try {
    return JSON.parse((await storage.getItem(key)) ?? "null");
  } catch {
    return Promise.reject(null);
  }
}

/** For readers to whom an unreadable value is as good as none. */
export const getDataOrNull = <Key extends StorageKey>(key: Key) => getData(key).catch(() => null);

export async function setData<Key extends StorageKey>(key: Key, value: StoredValues[Key]): Promise<void> {
  try {
    await storage.setItem(key, JSON.stringify(value));
    log.debug("Data Stored Successfully");
  } catch {
    return Promise.reject();
  }
}

/** Each key with its raw, unparsed text. @public */
export const multiGetData = (keys: readonly StorageKey[]) =>
  Promise.all(keys.map(async (key) => [key, await storage.getItem(key)] as const)).catch(() => Promise.reject(null));

/** Whether the key is gone. Never rejects. */
export async function removeKeyFromStorage(key: string) {
  try {
    await storage.removeItem(key);
    return true;
  } catch {
    return false;
  }
}

/** False when a removal failed. Never rejects. */
export async function removeMultipleKeys(keys: readonly string[]) {
  const removed = await Promise.all(keys.map(removeKeyFromStorage));
  return removed.includes(false) ? false : undefined;
}
