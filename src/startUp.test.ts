import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { crashReports } from "@platform/crashReports";
import { phone } from "@test/phone";

import { signOutUser } from "./services/account/signOutUser";
import { startUp } from "./startUp";

test("a crash is reported under the user who is signed in at the time", async () => {
  startUp();
  store.dispatch(setUser({ ID: 1, token: "a" }));
  crashReports.notify(new Error("of the first user"));
  await signOutUser();
  crashReports.notify(new Error("of nobody"));
  store.dispatch(setUser({ ID: 2, token: "b" }));
  crashReports.notify(new Error("of the second user"));

  expect(phone.crashes.map(({ userId }) => userId)).toEqual(["1", undefined, "2"]);
});
