/*
 * Runs the confirmation's profile card against the sandbox server, with a password request that
 * fails once, to check what is stored after each press.
 */
import { fireEvent, screen } from "@testing-library/react-native";

import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { currentUser } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { bookingObject } from "@test/bookings";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("the password counts as set only once it is saved, and an age is never taken for a date of birth", async () => {
  // An empty date of birth makes the card ask for an age.
  seededAccount(sandbox.world.accounts, "regular").holder.dob = "";
  // One failure is enough: the first press saves the profile but not the password, and the second
  // press gets through.
  sandbox.faults = [{ match: "users/password", mode: "http-500", times: 1 }];
  const params = { appointment: APPOINTMENTS.cashVisit, bookingObj: bookingObject(sandbox.world, DOCTORS.discounted) };
  await openRoute("AppointmentSuccess", params, { as: "regular" });
  // The card starts folded and its fields aren't mounted until it is opened, so this press has to
  // come before they are looked up.
  await press("Complete your profile");

  fireEvent.changeText(screen.getByPlaceholderText("Age in years"), "0");
  expect(screen.getByText("Please enter a valid age")).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText("Age in years"), "34");
  fireEvent.changeText(screen.getByPlaceholderText("Create a new password"), "open sesame");
  await press("Update profile");
  await screen.findByText("Profile updated successfully");
  // After the first press the flag must still be unset, although the profile was saved. The age of
  // 34 must not have been turned into a date of birth either.
  expect(await getDataOrNull(AppStorageKeys.IS_PASSWORD_SET)).toBeNull();
  expect(currentUser().dob).toBe("");

  // The second press repeats the password, and the flag may now be true.
  await press("Update profile");
  await screen.findByText("Password updated successfully");
  expect(await getDataOrNull(AppStorageKeys.IS_PASSWORD_SET)).toBe(true);
});
