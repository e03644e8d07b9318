import { createNavigationContainerRef } from "@react-navigation/native";

import { navigationRef } from "@/navigation/NavigationService";
import type { RootStackParams } from "@/navigation/routeParams";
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

test("an unpaid appointment's patient is not chosen again once Android has closed the screens of its booking", async () => {
  const practice = { doctorId: 1, hospitalId: 2 };
  navigationRef.current = createNavigationContainerRef<RootStackParams>();
  await rememberUnpaid(practice, 7, 3);

  navigationRef.current = createNavigationContainerRef<RootStackParams>();
  expect(unpaidAt(practice)).toBeUndefined();
  navigationRef.current = null;
});
