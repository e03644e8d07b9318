import { useLoad } from "@foundation/loading/useLoad";
import { storage } from "@platform/storage";

import { STORAGE_KEYS } from "../../shared-core/storage";

const KEY = STORAGE_KEYS.HAS_VISITED_RUVI_CHAT;

const readVisited = async () => (await storage.getItem(KEY).catch(() => null)) === "true";

/** The pill's form depends on whether the chat has been opened on this phone, so it waits until that has been read. */
export function useAskRuviPillState(isHealthCoachEnabled = false) {
  const { data: visited, update } = useLoad(readVisited, []);

  async function markVisited() {
    update(() => true);
    await storage.setItem(KEY, "true").catch(() => undefined);
  }

  return { isEligible: isHealthCoachEnabled && visited !== undefined, hasVisited: visited ?? false, markVisited };
}
