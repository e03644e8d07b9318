import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";

import { noteAbout } from "./sentOrders";

test("two orders that are sent at once both leave their note", async () => {
  const user = { ID: 1, token: "abc" };
  store.dispatch(setUser(user));
  const notes = [noteAbout(user, "lab", "CBC"), noteAbout(user, "medicine", "Syrup")];
  await Promise.all(
    notes.map((note, place) => note.write({ sentAt: Date.now(), placed: { orderId: place, isPaid: true } })),
  );
  expect(await Promise.all(notes.map((note) => note.read()))).toMatchObject([{ goods: "CBC" }, { goods: "Syrup" }]);
});

test("a note is kept though the account's id has come as a number and then as a text", async () => {
  const user = { ID: 1, token: "abc" };
  store.dispatch(setUser({ ...user, ID: "1" }));
  const note = noteAbout(user, "lab", "Lipid profile");
  await note.write({ sentAt: Date.now() });
  expect(await note.read()).toMatchObject({ goods: "Lipid profile" });
});
