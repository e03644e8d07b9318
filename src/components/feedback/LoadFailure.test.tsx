/*
 * Ends a session on the sandbox server while the app still holds it, then checks that screens
 * offer "Log in". The first test signs in again and expects the same screen to load its content;
 * the second stops at the offer. The tokens are emptied after the app has started, since the app
 * must be signed in before the server forgets it.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { press } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

test.each<[name: string, content: string, params?: object]>([
  ["WalletScreen", "Welcome credit"],
  ["PharmacyList", "Choose Pharmacy"],
  ["MedicineListing", "Paracetamol 500 mg", { pharmacyId: 1 }],
  ["DoctorDetail", "Professional Memberships", { id: DOCTORS.threeClinics.id }],
  ["AppointmentListings", "Video Consultation"],
  ["AppointmentDetailRedesigned", "Payment Summary", { appointmentId: APPOINTMENTS.reviewedVisit }],
])("%s loads where it is once a session that the server has ended is renewed", async (name, content, params = {}) => {
  await startApp({ as: "regular" });
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await act(async () => openDestination({ name, params }));
  // The key names this one entry in the navigation state. Comparing it at the end shows that the
  // log-in came back to the same entry, where the name alone would also match a fresh copy of the
  // screen.
  const opened = await waitFor(() => {
    expect(currentRoute()?.name).toBe(name);
    return currentRoute()?.key;
  });

  await press("Log in");
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS.regular.phone);
  await press("Continue");
  // The newest message in the sandbox's outbox carries the code to type in.
  fireEvent.changeText(await screen.findByLabelText("Verification code"), sandbox.world.outbox.at(-1)?.code);

  await screen.findAllByText(content);
  expect(currentRoute()?.key).toBe(opened);
});

test("a consultation's records offer to log in once the session has ended", async () => {
  await openRoute("VideoConsultation", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await screen.findByText("Upload Medical Records");
  // The consultation has loaded while the session was good. `Referral` then covers it, the tokens
  // go, and the offer to log in is expected on the way back.
  await act(async () => openDestination({ name: "Referral" }));
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  phone.pressBack();
  await screen.findByText("Log in");
});
