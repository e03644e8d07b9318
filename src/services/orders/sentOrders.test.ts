import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";

import { keepNote, noteOf } from "./sentOrders";

const sent = (goods: string) => ({ kind: "appointment", goods, sentAt: Date.now() }) as const;

test("two orders that are sent at once both leave their note", async () => {
  const user = { ID: 1, token: "abc" };
  store.dispatch(setUser(user));
  const visits = ["1001/5001", "1002/5010"];
  await Promise.all(visits.map((visit) => keepNote(user, sent(visit))));
  const notes = await Promise.all(visits.map((visit) => noteOf(user, "appointment", visit)));
  expect(notes).toMatchObject(visits.map((goods) => ({ goods })));
});

test("a note is kept though the account's id has come as a number and then as a text", async () => {
  const user = { ID: 1, token: "abc" };
  store.dispatch(setUser({ ...user, ID: "1" }));
  await keepNote(user, sent("1003/5011"));
  expect(await noteOf(user, "appointment", "1003/5011")).toBeDefined();
});
