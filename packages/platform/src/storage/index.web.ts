/*
 * Keeps sealed strings in localStorage under a prefix, and passes the calls through one queue so
 * that they take effect in order.
 */
import { createTurns } from "../createTurns";
import type { KeyValueStorage } from "./types";
import { seal, unseal } from "./vault.web";

const PREFIX = "heliva:";

// Encryption is asynchronous, so a read could otherwise overtake the write before it.
const inTurn = createTurns();

export const storage: KeyValueStorage = {
  getItem: (key) =>
    inTurn(() => {
      const sealed = localStorage.getItem(PREFIX + key);
      // A value that cannot be unsealed, for instance because its key is gone, reads as absent.
      return sealed === null ? null : unseal(sealed).catch(() => null);
    }),
  setItem: (key, value) => inTurn(async () => localStorage.setItem(PREFIX + key, await seal(value))),
  removeItem: (key) => inTurn(() => localStorage.removeItem(PREFIX + key)),
  clear: () =>
    inTurn(() => {
      for (const key of Object.keys(localStorage)) if (key.startsWith(PREFIX)) localStorage.removeItem(key);
    }),
};
