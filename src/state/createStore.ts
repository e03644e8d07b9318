import { configureStore } from "@reduxjs/toolkit";
import { persistReducer, persistStore } from "redux-persist";

import type { UserRecord } from "@/model/user";
import { isObjectEmpty } from "@/services/collections";
import { log } from "@platform/log";
import { storage } from "@platform/storage";

import { AppStorageKeys } from "./AppStorageKeys";
import { removeKeyFromStorage, setData } from "./KeyValueStorage";
import { restoreTree } from "./restoreTree";
import { rootReducer } from "./rootReducer";

const persistedReducer = () =>
  persistReducer<ReturnType<typeof rootReducer>>(
    {
      key: "root",
      storage,
      // Uploads end with the process, so what is said of them must not outlive it.
      blacklist: ["medicalRecord"],
      stateReconciler: restoreTree,
      // Giving up on a slow read would sign the user out and overwrite the stored tree.
      timeout: 0,
      writeFailHandler: (error) => log.warn("Could not store the state tree", error),
    },
    rootReducer,
  );

async function storeUserCopy(user: UserRecord) {
  if (isObjectEmpty(user)) await removeKeyFromStorage(AppStorageKeys.USER);
  else await setData(AppStorageKeys.USER, user).catch(() => log.warn("Could not store the user record"));
}

/** Makes a store and starts restoring it. A stored tree that cannot be read leaves the initial state. */
export function createStore() {
  const store = configureStore({
    reducer: persistedReducer(),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

  // Code that runs before or without the restored store, such as that of calls, reads the user from a key of its own.
  let copied: UserRecord | undefined;
  store.subscribe(() => {
    const { user, _persist } = store.getState();
    if (!_persist.rehydrated || user.user === copied) return;
    copied = user.user;
    void storeUserCopy(copied);
  });

  return { store, persistor: persistStore(store) };
}
