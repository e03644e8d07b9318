/*
 * Interrupts open screens with links, a push and in-app destinations, then checks what is still
 * open and how far back it lies. A test brings a screen into view, often fills it in, lets
 * something else navigate, and reads the outcome from the root navigation state and the rendered
 * inputs. Where a form is involved, its route name alone would prove little: a form opened anew
 * has the same name but has lost what was typed.
 */
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";

import { navigateToHomeScreen } from "@/navigation/NavigationHelpers";
import { navigationRef, openDestination, screenInView } from "@/navigation/NavigationService";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

/**
 * Names the root stack's entries from the bottom up. Screens inside the tabs or another inner
 * stack do not appear here, which is why the tests read the current route as well.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const follow = (path: string) => phone.receive({ link: `${WEB_ADDRESS}/${path}` });
const arriveAt = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));
const patientName = () => screen.findByPlaceholderText("e.g. Ayesha Khan");

async function startClaim() {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  fireEvent.changeText(await patientName(), "Sana Malik");
}

async function expectClaim() {
  expect(currentRoute()?.name).toBe("FileClaim");
  expect((await patientName()).props.value).toBe("Sana Malik");
}

test.each([
  ["patient/medicalRecords", "MedicalRecordListing"],
  ["appts", "AppointmentListings"],
  ["home", "InsuredHomeScreen"],
  ["tabs", "InsuredHomeScreen"],
])("back from where the link '%s' leads is the form that it interrupted", async (path, route) => {
  await startClaim();
  // The second delivery has to find what the first one opened. Another copy on top would make the
  // single back press below show the first copy instead of the form.
  for (const _ of [1, 2]) await follow(path);
  await arriveAt(route);
  phone.pressBack();
  await expectClaim();
  phone.pressBack();
  expect([stack(), currentRoute()?.name]).toEqual([["BottomTabs"], "InsuredHomeScreen"]);
  expect(phone.pressBack()).toBe(false);
});

test("following links to and fro closes no form, and opens nothing twice but the tabs", async () => {
  await startClaim();
  // With T for the tabs, C for the claim and W for the wallet, the first link gives T C W. The
  // second gives T C W T, because the tabs at the bottom stay there and a new entry is pushed.
  // After that the wallet and the upper tabs only change places, which ends in T C T W.
  for (const path of ["user/wallet", "appts", "user/wallet", "patient/medicalRecords", "user/wallet"])
    await follow(path);
  expect(stack()).toEqual(["BottomTabs", "ClaimManagement", "BottomTabs", "WalletScreen"]);
});

test("a push about another visit leaves the feedback alone that is being written", async () => {
  const { insuredAwaitingFeedback, insuredVisit } = APPOINTMENTS;
  const amount = () => screen.findByPlaceholderText("Amount");
  await openRoute("Feedback", { appointmentId: insuredAwaitingFeedback, from: true, visited: true }, { as: "insured" });
  await press("I’m satisfied");
  fireEvent.press(within(await screen.findByLabelText(/charged more/)).getByLabelText("Yes"));
  fireEvent.changeText(await amount(), "1500");

  await phone.receive({ push: { data: { type: "Feedback", appointmentId: `${insuredVisit}` } }, state: "opened" });
  // This request shows that the push has been acted on. Without waiting for it, the checks below
  // could pass before the push had any effect.
  await waitFor(() => expect(sandbox.requestsTo(`feedback?appointment_id=${insuredVisit}`)).toHaveLength(1));
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ appointmentId: insuredAwaitingFeedback }));
  expect((await amount()).props.value).toBe("1500");
});

test("a form in the Fit tab stays open there when a link leads to another tab", async () => {
  const goal = { screen: "LoseWeightSetup", params: { mode: "edit" }, initial: false } as const;
  await openRoute("DurAdez", goal, { as: "regular" });
  await press(/^Current: 74/);
  fireEvent(screen.getByLabelText("Weight"), "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  fireEvent.press(screen.getAllByText("Save Changes")[0] ?? screen.root);
  await screen.findByText(/^Current: 75/);

  // Both links lead to tabs other than Fit. The weight raised from 74 to 75 tells the form left
  // open from one loaded anew, which the route name could not.
  for (const path of ["patient/medicalRecords", "appts"]) await follow(path);
  await arriveAt("AppointmentListings");
  await press("Fit");
  expect(currentRoute()?.name).toBe("LoseWeightSetup");
  await screen.findByText(/^Current: 75/);
});

test("a guest whom a link to a tab asks to sign in can go back to what they were doing", async () => {
  await openRoute("SearchScreen");
  await act(async () => openDestination({ name: "MedicalRecords" }));
  await arriveAt("CheckPhoneNumber");
  // Two layers lie over the search, the sign-in and then Home, so it takes two presses to get back
  // to it.
  phone.pressBack();
  await arriveAt("HomeScreen");
  phone.pressBack();
  await arriveAt("SearchScreen");
});

test("what ends on Home leaves nothing to go back to, whatever its tab held open", async () => {
  await openRoute("AppointmentListingsLegacy", undefined, { as: "password" });
  await act(async () => openDestination({ name: "Referral" }));
  await act(async () => navigateToHomeScreen(screenInView()));
  expect(currentRoute()?.name).toBe("HomeScreen");
  expect(phone.pressBack()).toBe(false);
});
