/*
 * Runs the feedback screens against a sandbox server and checks both what the user sees and what
 * was posted. Most tests open a route as a seeded account, put a fault in sandbox.faults to make a
 * request fail, and then read the recorded requests. A fault with times: 1 fails once, so the
 * second press shows whether the form recovers.
 */
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { eventsSentTo } from "@test/analytics";
import { fieldsSentTo, press, pressOnSlowServer } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { openingDraft, OTHER_REASON, submissionOf } from "./visit/visitDraft";

const GIVE = "give_feedback";
const { insuredAwaitingFeedback, videoInWindow } = APPOINTMENTS;

// The rows differ in the reason. A listed question is sent as an answer with its id. The other
// reason sends its label and null questions while its text is empty, and "Rain" replaces the label
// once it is typed.
test.each([
  [{ id: "late", question: "I was late" }, "", "", [{ question: "late", answer: true }]],
  [OTHER_REASON, "", "Other reason", null],
  [OTHER_REASON, "Rain", "Rain", [{ answer: true }]],
])("a missed visit is sent with its reason: %j %j", (reason, reasonText, reasonForNotSeeing, questions) => {
  const draft = { ...openingDraft({ from: true, visited: false, edit: true }), reason, reasonText };
  expect(submissionOf(1, draft)).toEqual({
    appointment_id: 1,
    recommended: null,
    feedback: null,
    ableToSee: false,
    reasonForNotSeeing,
    questions,
    overcharged_fee: "0",
  });
});

test("a refused feedback keeps its form, and a missing profile hinders nothing", async () => {
  const appointment = { recommended: "1", patient_feedback: "Kind staff", booking_type: 5 };
  const params = { appointmentId: insuredAwaitingFeedback, from: true, visited: true, edit: true, appointment };
  // The refusal goes away after one request, while the profile's fault has no limit and lasts for
  // the whole test.
  sandbox.faults = [
    { match: GIVE, mode: "refuse", times: 1 },
    { match: "provider/profile", mode: "http-500" },
  ];
  await openRoute("Feedback", params, { as: "insured" });
  await screen.findByText(`Are you satisfied with your recent visit to ${DOCTORS.covered.name}?`);
  expect(screen.queryByText("How long did you wait?")).toBeNull();

  await press("Submit Feedback");
  await screen.findByTestId("error-toast");
  // This second press meets no refusal, so the thanks that follow come from the same form being
  // sent again.
  await pressOnSlowServer(screen.getByText("Submit Feedback"), GIVE);
  await screen.findByText("Thank you for your feedback!");
  // The comment from the route's appointment is sent although nothing was typed, which shows that
  // an edit starts from the earlier feedback.
  expect(sandbox.requestsTo(GIVE).at(-1)?.json).toMatchObject({ feedback: "Kind staff", questions: [] });
  expect(eventsSentTo("webengage", "Appointment feedback received")).toMatchObject([
    { "Appointment ID": insuredAwaitingFeedback, "Satisfied Code": 1 },
  ]);

  // The doctor's id is still known here, even though the profile could not be loaded.
  await press("Book Another Appointment");
  expect(currentRoute()).toMatchObject({ name: "DoctorDetail", params: { id: String(DOCTORS.covered.id) } });
});

test("an overcharge keeps its decimals", async () => {
  await openRoute("Feedback", { appointmentId: insuredAwaitingFeedback, from: true, visited: true }, { as: "insured" });
  await press("I’m satisfied");
  // The search for "Yes" is limited to the question about the charge, so the same label elsewhere
  // on the form cannot match.
  fireEvent.press(within(await screen.findByLabelText(/charged more/)).getByLabelText("Yes"));
  // The comma goes and the decimals stay: "1,500.50" must be posted as the string "1500.50".
  fireEvent.changeText(screen.getByPlaceholderText("Amount"), "1,500.50");
  await press("Submit Feedback");
  await waitFor(() => expect(sandbox.requestsTo(GIVE).at(-1)?.json).toMatchObject({ overcharged_fee: "1500.50" }));
});

test("a feedback that is being written stays when its questions cannot be renewed after a log-in", async () => {
  await openRoute("Feedback", { appointmentId: insuredAwaitingFeedback, from: true, visited: true }, { as: "insured" });
  fireEvent.press(await screen.findByText("I’m satisfied"));
  // The fault is added after the form has appeared, so the first load succeeds and just the
  // renewal fails.
  sandbox.faults.push({ match: "hv/feedback", mode: "http-500" });
  // Dispatching a session for the same account stands for the log-in that sets off the renewal.
  await act(async () => store.dispatch(setUser(sessionOf("insured"))));
  await screen.findByTestId("error-toast");
  expect(currentRoute()?.name).toBe("Feedback");
});

test("an expired link says so and leaves", async () => {
  // The appointment with the earliest start supplies the expired key. toSorted returns a copy,
  // which leaves the order of the sandbox's own list alone.
  const [oldest] = sandbox.world.appointments.toSorted((one, other) => one.start - other.start);
  await openRoute("Feedback", { apptHash: oldest?.key }, { as: "regular" });
  await screen.findByText("This feedback link has expired.");
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
});

test("the classic form needs a rating, and repeats only the post that failed", async () => {
  await openRoute("AppointmentFeedback", { appointmentId: videoInWindow }, { as: "regular" });
  // Submitting with no star pressed must show the notice.
  await press("Submit");
  await screen.findByText("This is required");

  // The feedback itself is posted first and accepted, so dropping the rating's post leaves the
  // submission half done.
  sandbox.faults = [{ match: "call_feedback", mode: "drop", times: 1 }];
  fireEvent.press(screen.getByLabelText("5 stars"));
  await press("Submit");
  await screen.findByTestId("error-toast");
  await pressOnSlowServer(screen.getByText("Submit"), "call_feedback");

  await screen.findByText(/^Feedback submitted successfully\. Thanks/);
  // Two submits with a single feedback request prove that the retry skipped the part that had
  // arrived.
  expect(sandbox.requestsTo(GIVE)).toHaveLength(1);
  expect(fieldsSentTo("call_feedback").at(-1)).toEqual({ appointment_id: String(videoInWindow), call_quality: "5" });
});

// Each kind of failure must end in the same toast and leave the form usable.
test.each(["refuse", "empty", "drop"] as const)("an issue keeps its text when the server answers: %s", async (mode) => {
  // Index 1 preselects the issue, so the sheet offers "Back to home" and closing it leads to the
  // tabs.
  await openRoute("AppFeedbackStack", { screen: "FeedbackOption", params: { index: 1 } }, { as: "regular" });
  fireEvent.changeText(await screen.findByLabelText("Your Feedback Details"), "No map");
  sandbox.faults = [{ match: "common/feedback", mode, times: 1 }];
  await press("Submit");
  await screen.findByText("Something went wrong.");

  // The text is not typed again before this press, so finding "No map" on the server shows that
  // the form kept it. The back press during the wait must not interrupt the sending.
  await pressOnSlowServer(screen.getByText("Submit"), "common/feedback", () => phone.pressBack());
  await press("Back to home");
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  expect(sandbox.world.appFeedback.at(-1)).toMatchObject({ type: "issue", description: "No map" });
});

test.each([
  ["VideoConsultationFeedback", "Submit Feedback"],
  ["AppointmentFeedback", "Submit"],
] as const)("the back key waits for a call's feedback to be answered: %s", async (route, submit) => {
  await openRoute(route, { appointmentId: videoInWindow }, { as: "regular" });
  // The video form has a row of stars for the call and one for each question, and its button stays
  // disabled until the questions are rated. Pressing all of them serves both forms.
  for (const star of await screen.findAllByLabelText("3 stars")) fireEvent.press(star);
  sandbox.faults.push({ match: GIVE, mode: "refuse" });
  await pressOnSlowServer(screen.getByText(submit), GIVE, () => phone.pressBack());
  await screen.findByText("The server refused this request.");
  // Still being on the same route shows that the back press during the request was ignored and the
  // refusal could be read.
  expect(currentRoute()?.name).toBe(route);
});

test("the feedback on a call that has outlasted its session offers to log in", async () => {
  await startApp({ as: "regular" });
  // The server forgets the account's tokens while the app still believes it is logged in, so
  // loading the questions fails and the failure view offers "Log in" in place of "Retry".
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await act(async () => navigate("VideoConsultationFeedback", { appointmentId: videoInWindow }));
  await press("Log in");
  await screen.findByLabelText("Phone Number");
});
