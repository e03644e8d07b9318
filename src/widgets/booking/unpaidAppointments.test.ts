import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";

import { endBookingAttempt, rememberUnpaid, unpaidAt } from "./unpaidAppointments";

test("an unpaid appointment stays that of its user when they sign in again, and of no other", async () => {
  const practice = { doctorId: 1, hospitalId: 2 };
  const signIn = (ID: string, token: string) => store.dispatch(setUser({ ID, token }));
  signIn("1", "ended");
  await rememberUnpaid(practice, 7, 3);

  signIn("1", "renewed");
  expect(unpaidAt(practice)).toEqual({ patientId: 3 });
  signIn("2", "other");
  expect(unpaidAt(practice)).toBeUndefined();
  endBookingAttempt();
});
