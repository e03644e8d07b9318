/*
 * Runs the app against the sandbox and checks where the user ends up once a call, or the rating
 * that follows one, is left. Each test opens a starting route, puts a call or the rating over it,
 * leaves that again, and then looks at the focused screen, the root stack or input entered before.
 * The helpers share one appointment: `callIsOf` gives it to an account before the app opens, and
 * the start and end helpers then run a call on it. The end helpers wait for the room first, so
 * they need a call that has been started.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigationRef, openDestination } from "@/navigation/NavigationService";
import { receiveInBackground } from "@/Router/push/arrivingPushes";
import { type AccountName, ACCOUNTS } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { press } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { generalPractice } from "@test/screens/instantCall";

const appointmentId = String(APPOINTMENTS.videoInWindow);
const ONGOING = "ongoing_video_call";

/**
 * Lists the root stack only, bottom first. A nested screen does not appear in it, which is why a
 * test can arrive at "FileClaim" while the stack ends in "ClaimManagement".
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const arriveAt = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));
/**
 * `openDestination` drops requests until the container is ready, so a test has to open the app
 * before it uses this.
 */
const open = (name: string, params: object = { appointmentId }) => act(async () => openDestination({ name, params }));
const patientName = () => screen.findByPlaceholderText("e.g. Ayesha Khan");

function callIsOf(account: AccountName) {
  // Looks for the seed's own id, not the text form above, because the comparison is strict.
  const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.videoInWindow);
  Object.assign(visit ?? {}, { accountId: ACCOUNTS[account].id });
}

/**
 * Goes the whole way of a ringing call: the push arrives in the background, its notification is
 * accepted, and the call is joined from the screen that opens.
 */
async function acceptRing() {
  await act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: appointmentId } }));
  await phone.pressNotification("incoming_call_notification_id", "accept-incoming-call");
  await press("Join Consultation");
}

const startClassicCall = () => open("CallScreenActivity");

async function endInApp() {
  await screen.findByTestId("room");
  // Back alone does not end the call; the button pressed next does.
  phone.pressBack();
  await press("End Call");
}

async function endFromNotification() {
  const room = await screen.findByTestId("room");
  // A participant has to connect before the ongoing-call notification is expected, and its action
  // is pressed only once the tray holds it.
  await act(async () => fireEvent(room, "roomParticipantDidConnect"));
  await waitFor(() => expect(phone.tray.has(ONGOING)).toBe(true));
  await phone.pressNotification(ONGOING, "end-ongoing-call");
}

test.each([
  { as: "insured", call: "that rang and is ended in the app", start: acceptRing, end: endInApp },
  { as: "insured", call: "that rang and is ended from its notification", start: acceptRing, end: endFromNotification },
  { as: "insured", call: "on the classic screen", start: startClassicCall, end: endFromNotification },
  { as: "regular", call: "on the classic screen", start: startClassicCall, end: endFromNotification },
] as const)("a call $call leads the $as account back to a half-filled form", async ({ as, start, end }) => {
  callIsOf(as);
  await openRoute("ClaimManagement", undefined, { as });
  fireEvent.changeText(await patientName(), "Sana Malik");
  await start();
  await end();
  await press("Skip");
  await arriveAt("FileClaim");
  expect((await patientName()).props.value).toBe("Sana Malik");
  // Neither the call nor its rating may remain above the form, where back would reach them.
  expect(stack()).toEqual(["BottomTabs", "ClaimManagement"]);
});

// `left` is the root stack afterwards and `shown` the focused screen. For Referral and
// AppointmentDetail, the rating is at position 3 and the last route that did not lead to the call
// is Referral at 1, so `leaveCall` closes 2 and 3. With AppointmentDetail alone nothing was
// interrupted, so the tabs remain and the appointments show.
test.each([
  { steps: ["AppointmentDetail"], left: ["BottomTabs"], shown: "AppointmentListings" },
  { steps: ["AppointmentDetail", "AppointmentListings"], left: ["BottomTabs"], shown: "AppointmentListings" },
  { steps: ["SelectSpeciality"], left: ["BottomTabs"], shown: "AppointmentListings" },
  { steps: ["Referral", "AppointmentDetail"], left: ["BottomTabs", "Referral"], shown: "Referral" },
  { steps: ["Referral", "AppointmentListings"], left: ["BottomTabs", "Referral"], shown: "Referral" },
])("a call over $steps leaves $left", async ({ steps, left, shown }) => {
  await openRoute("HomeScreen", undefined, { as: "regular" });
  // No call runs here: the rating is opened directly, last, so that it lies over the steps in the
  // order given.
  for (const name of [...steps, "VideoConsultationFeedback"]) await open(name);
  await press("Skip");
  await arriveAt(shown);
  expect(stack()).toEqual(left);
});

test("a call leads back to the payment of an instant call", async () => {
  const params = { screenType: "flow", selectedSpeciality: generalPractice(sandbox.world) } as const;
  await openRoute("ConsultationConfirmation", params, { as: "regular" });
  await press("Confirm");
  await screen.findByText("JazzCash");
  await startClassicCall();
  await endFromNotification();
  await press("Skip");
  // The same text as before the call shows that the payment was kept open beneath it.
  await screen.findByText("JazzCash");
});

// The rating is already in the stack when the second call ends, so `replaceCall` pops back to it
// instead of putting a new one in the call's place. The typed review survives only that way, and
// no "Skip" is needed to get there.
test.each([
  ["in the app", endInApp],
  ["from its notification", endFromNotification],
])("a doctor's second call, ended %s, leads back to the rating that was begun", async (_, end) => {
  const review = () => screen.findByPlaceholderText("Please write your review...");
  await openRoute("VideoConsultationFeedback", { appointmentId }, { as: "regular" });
  fireEvent.changeText(await review(), "Kind");
  await acceptRing();
  await end();
  await arriveAt("VideoConsultationFeedback");
  expect((await review()).props.value).toBe("Kind");
  await press("Skip");
  await arriveAt("AppointmentListings");
});

test("what a sent rating leads to opens over the form", async () => {
  await openRoute("ClaimManagement", undefined, { as: "regular" });
  await open("VideoConsultationFeedback");
  // The form has several rows of stars, and each gets its rating before it is sent.
  for (const star of await screen.findAllByLabelText("5 stars")) fireEvent.press(star);
  await press("Submit Feedback");
  await press("View Appointment Details");
  await arriveAt("AppointmentListings");
  phone.pressBack();
  await arriveAt("FileClaim");
});

// With the Fit tab in view, the tabs count as interrupted by the call and stay on that tab. From
// Home they count as a step to the call, so another tab may show afterwards, and the setup must
// still be there when the user returns to Fit.
test.each([
  { from: "that tab", leave: async () => {}, comeBack: async () => {} },
  { from: "Home", leave: () => press("Home"), comeBack: () => press("Fit") },
])("a call joined from $from leaves the profile setup that a new user has begun", async ({ leave, comeBack }) => {
  callIsOf("nameless");
  await startApp({ as: "nameless" });
  await press("Fit");
  fireEvent.changeText(await screen.findByPlaceholderText("Your name here"), "Hamid");
  fireEvent.press(screen.getByRole("button", { name: "Continue" }));
  await screen.findByText("Male");
  await leave();
  await open("VideoConsultationFeedback");
  await press("Skip");
  await comeBack();
  await arriveAt("ProfileSetup");
  // The setup must still be at the step after the name, not start over.
  expect(screen.getByText("Male")).toBeOnTheScreen();
});
