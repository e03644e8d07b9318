/*
 * Keeps strings in one encrypted MMKV instance, opened at the first call with the key that
 * SecureStore holds, or with a new one if it holds none.
 */
import { getRandomBytes } from "expo-crypto";
import * as SecureStore from "expo-secure-store";
import { createMMKV, type MMKV } from "react-native-mmkv";

import type { KeyValueStorage } from "./types";

const KEY_NAME = "storage-key";

/** 24 random bytes make the 32 characters that AES-256 takes as its key. */
function createEncryptionKey() {
  const key = btoa(String.fromCharCode(...getRandomBytes(24)));
  // Stored before the instance is opened, since data written under a key that was not kept could
  // not be read at the next launch.
  SecureStore.setItem(KEY_NAME, key);
  return key;
}

let opened: MMKV | undefined;

function store() {
  opened ??= createMMKV({
    id: "heliva",
    encryptionType: "AES-256",
    encryptionKey: SecureStore.getItem(KEY_NAME) ?? createEncryptionKey(),
  });
  return opened;
}

export const storage: KeyValueStorage = {
  getItem: async (key) => store().getString(key) ?? null,
  setItem: async (key, value) => store().set(key, value),
  removeItem: async (key) => void store().remove(key),
  clear: async () => store().clearAll(),
};
