/*
 * Starts stores over the same phone storage, as restarts of the app would, and checks what each
 * one restores. A test either lets a first store write the tree or puts a damaged one in storage
 * itself, then launches and compares the state with the stored or the initial one. The separate
 * copy of the user is checked as well, since it has to follow the store even when the tree is
 * lost.
 */
import { waitFor } from "@testing-library/react-native";

import { storage } from "@platform/storage";

import { createStore } from "./createStore";
import { getData } from "./KeyValueStorage";
import { rootReducer } from "./rootReducer";
import { mergeUser, removeUser, setUser } from "./slices/user";

const TREE_KEY = "persist:root";
const INITIAL_STATE = rootReducer(undefined, { type: "none" });

/**
 * Dispatches `early` before the asynchronous read of storage can finish, then waits until the tree
 * is restored and pending writes are done.
 */
async function launch(early?: ReturnType<typeof setUser>) {
  const app = createStore();
  if (early) app.store.dispatch(early);
  await waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  await app.persistor.flush();
  return app;
}

test("the tree survives a restart, whatever the store holds before it is read", async () => {
  const first = await launch();
  first.store.dispatch(setUser({ ID: 1, token: "abc" }));
  await first.persistor.flush();

  // The early user's city must go too: the merge works on the fields of a slice, so the stored
  // `user` field replaces the early one whole.
  const second = await launch(setUser({ ID: 2, city: { name: "Lahore" } }));
  expect(second.store.getState()).toEqual(first.store.getState());
});

test("a field that the stored slice lacks, or holds in another form, keeps its initial value", async () => {
  const slices = {
    user: { user: { ID: 1 }, name: "Sana" },
    appConfigReducer: { location: { selected_location: null }, typesense_configs: { host: "search" } },
    cart: { items: null, total: 0 },
  };
  // redux-persist keeps each slice as a JSON text inside the JSON of the tree, hence the two
  // rounds of `JSON.stringify`.
  const texts = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
  await storage.setItem(TREE_KEY, JSON.stringify(Object.fromEntries(texts)));
  const { user, appConfigReducer, cart } = (await launch()).store.getState();
  expect(user).toEqual({ ...INITIAL_STATE.user, ...slices.user });
  // A null place does not fit the initial object, so all of `location` falls back. The search
  // settings are null at first, so any stored value fits.
  expect(appConfigReducer).toEqual({ ...INITIAL_STATE.appConfigReducer, typesense_configs: { host: "search" } });
  expect(cart).toEqual(INITIAL_STATE.cart);
});

test.each([
  ["is not JSON", () => storage.setItem(TREE_KEY, "{broken")],
  ["holds a broken slice", () => storage.setItem(TREE_KEY, JSON.stringify({ user: "{broken" }))],
  ["cannot be read", () => jest.spyOn(storage, "getItem").mockRejectedValueOnce(new Error("Locked"))],
])("a stored tree that %s starts from the initial state, signed out", async (_, damage) => {
  // A copy left by an earlier run. The first change after restoring finds an empty user and must
  // remove it, or code that reads only the copy would still see somebody signed in.
  await storage.setItem("user", JSON.stringify({ ID: 1 }));
  await damage();
  const { store } = await launch();
  expect(store.getState()).toMatchObject(INITIAL_STATE);
  expect(await getData("user")).toBeNull();
});

test("the stored copy of the user follows the store", async () => {
  const { store, persistor } = await launch();
  store.dispatch(setUser({ ID: 1, token: "abc" }));
  store.dispatch(mergeUser({ wallet_amount: 500 }));
  expect(await getData("user")).toEqual({ ID: 1, token: "abc", wallet_amount: 500 });

  store.dispatch(removeUser());
  expect(await getData("user")).toBeNull();
  await persistor.flush();
});
