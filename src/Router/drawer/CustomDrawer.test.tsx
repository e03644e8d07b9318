/*
 * Drives the drawer inside the fully started app against the sandbox: signing out, connecting a
 * plan and the taps on the version. Each test signs in through openDrawerAs, presses buttons by
 * name, then checks the screen, the store, the route or what the phone recorded. Faults, held
 * replies and replaced replies steer the back end.
 */
import { DrawerActions } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigationRef } from "@/navigation/NavigationService";
import { currentUser } from "@/state/store";
import { numbered, uploadAttachments } from "@/widgets/records/sending/pageUploads";
import { ACCOUNTS, type AccountName } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

async function openDrawerAs(as: AccountName) {
  await startApp({ as });
  await act(async () => navigationRef.dispatch(DrawerActions.openDrawer()));
}

/**
 * The async act also lets promises settle that the press has set off, so state updates land before
 * the next line.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole("button", { name })));

test("a failed sign-out keeps the user and the dialog; a good one also leaves the outside services", async () => {
  await openDrawerAs("regular");
  sandbox.faults.push({ match: "auth/signout", mode: "http-500", times: 1 });
  // The first press is the menu row, which opens the dialog; the second confirms inside it.
  await press("Log Out");
  await press("Log Out");
  await screen.findByText("Something went wrong!");
  expect(currentUser().token).toBeTruthy();

  // The fault was good for one request, so this attempt gets a real reply. It needs no new trip
  // through the menu, because the dialog has stayed open.
  await press("Log Out");
  await screen.findByText("You have successfully logged out.", {}, { timeout: 3000 });
  expect(currentUser()).toEqual({});
  expect(phone.analytics).toContainEqual(expect.objectContaining({ channel: "webengage", name: "$logout" }));
});

test("a sign-out that is under way can no longer be cancelled", async () => {
  await openDrawerAs("regular");
  // Holding the reply keeps the request under way while Cancel is pressed.
  const letReplyArrive = holdReply("auth/signout");
  await press("Log Out");
  await press("Log Out");
  await press("Cancel");
  expect(screen.getByText("Logging Out?")).toBeOnTheScreen();

  await letReplyArrive();
  await waitFor(() => expect(currentUser()).toEqual({}));
  expect(screen.queryByText("Logging Out?")).toBeNull();
});

test("a sign-out tells of pages that are still on their way, so that the patient can stay", async () => {
  await openDrawerAs("regular");
  const [record] = sandbox.world.medicalRecords;
  const pages = numbered([{ uri: "file:///scan.jpg", name: "scan.jpg", type: "image/jpeg" }]);
  const batch = { medicalRecordId: record?.id ?? 0, reportDate: "2026-03-07", user: currentUser(), pages };
  const letReplyArrive = holdReply("add_attachment");
  // Not awaited here, as its reply is held and the test would hang. The promise is awaited once
  // the reply has been let through.
  const upload = uploadAttachments({ ...batch, onBusy: () => {} });
  await press("Log Out");
  await screen.findByText(/still being uploaded/);

  await letReplyArrive();
  await act(() => upload);
  // The dialog stays open throughout and returns to its plain question when the upload ends.
  expect(screen.getByText("Are you sure you want to log out?")).toBeOnTheScreen();
  expect(screen.queryByText(/still being uploaded/)).toBeNull();
});

test("a token that the server has revoked does not stand in the way of signing out", async () => {
  await openDrawerAs("regular");
  // Only the server forgets the tokens. The app still holds its own and sends the sign-out with
  // it.
  sandbox.world.accounts.forEach((account) => (account.tokens = []));
  await press("Log Out");
  await press("Log Out");
  await waitFor(() => expect(currentUser().token).toBeUndefined());
});

test("connecting a plan offers the employers when the back end links none by itself", async () => {
  await openDrawerAs("regular");
  await press("Connect Health Plan");
  await waitFor(() => expect(currentRoute()?.name).toBe("CompleteUserProfile"));
  // The path "data.0" means the first entry of the list in the route's params.
  expect(currentRoute()?.params).toHaveProperty(
    "data.0",
    expect.objectContaining({ label: "Northwind Textiles", heading: "Company Code" }),
  );
  // Linking by itself must have been tried before the choice was offered.
  expect(sandbox.requestsTo("api/v5//hv/corporate_insurance/companies_with_settings?auto_link=1&")).not.toEqual([]);
});

test("a plan that the back end links by itself switches to the insured home, also if the new record lacks the token", async () => {
  await openDrawerAs("autoLink");
  // This record has no token, so storing it in place of the old one would sign the user out.
  replyOnce("v5/hv/user", { status: true, data: { ID: ACCOUNTS.autoLink.id, is_insured: "1" } });
  await press("Connect Health Plan");
  await waitFor(() => expect(currentRoute()?.name).toBe("InsuredHomeScreen"));
  expect(currentUser().token).toBeTruthy();

  await act(async () => navigationRef.dispatch(DrawerActions.openDrawer()));
  expect(screen.getByRole("button", { name: "Healthzone" })).toBeOnTheScreen();
  // Both rows are marked notForInsured, so they go once the record says insured.
  expect(screen.queryByRole("button", { name: /^(Wallet|Connect Health Plan)/ })).toBeNull();
});

test("only five quick taps on the version copy the push token", async () => {
  await openDrawerAs("regular");
  const now = jest.spyOn(Date, "now");
  async function tapAt(...times: number[]) {
    for (const time of times) {
      now.mockReturnValue(time);
      await press(/^v\d/);
    }
  }

  // Four taps lie 100 ms apart, then a pause of 1700 ms ends the series. The tap at 12,000 starts
  // a new one, which the next four complete at 12,400.
  await tapAt(10_000, 10_100, 10_200, 10_300, 12_000);
  expect(phone.copied).toEqual([]);
  await tapAt(12_100, 12_200, 12_300, 12_400);
  expect(phone.copied).toHaveLength(1);
  now.mockRestore();
});
