import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { press } from "@test/interact";
import { currentRoute, startApp } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test.each<[name: string, content: string, params?: object]>([
  ["WalletScreen", "Welcome credit"],
  ["PharmacyList", "Choose Pharmacy"],
  ["AppointmentListings", "Video Consultation"],
  ["AppointmentDetailRedesigned", "Payment Summary", { appointmentId: APPOINTMENTS.reviewedVisit }],
])("%s loads where it is once a session that the server has ended is renewed", async (name, content, params = {}) => {
  await startApp({ as: "regular" });
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await act(async () => openDestination({ name, params }));
  const opened = await waitFor(() => {
    expect(currentRoute()?.name).toBe(name);
    return currentRoute()?.key;
  });

  await press("Log in");
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS.regular.phone);
  await press("Continue");
  fireEvent.changeText(await screen.findByLabelText("Verification code"), sandbox.world.outbox.at(-1)?.code);

  await screen.findAllByText(content);
  expect(currentRoute()?.key).toBe(opened);
});
