/*
 * Runs the profile wizard and the intro inside the whole app against a sandbox server. The tests
 * press through the steps as a user would, while faults and held replies produce refusals, slow
 * answers and overlapping requests. What counts is then read from the screen, the profile store,
 * the requests made or the sandbox's own records. Helpers bring the wizard to a given step, and
 * their order of presses must match the order of steps.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { signInToFit } from "@/services/account/fitSignIn";
import { signOutUser } from "@/services/account/signOutUser";
import { DEFICIT_TARGET } from "@sandbox/fitness/goalCatalogue";
import { holdReply } from "@test/holdReply";
import { press, pressOnSlowServer } from "@test/interact";
import { openRoute, startApp } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { useProfileSetupStore } from "./useProfileSetupStore";

// The store lives outside the components, so answers would otherwise leak into the next test. Real
// timers are put back because the intro's test swaps them.
afterEach(() => {
  jest.useRealTimers();
  useProfileSetupStore.getState().reset();
});

const openWizard = () => openRoute("DurAdez", { screen: "ProfileSetup" }, { as: "nameless" });

test("a late account reply fills in only what the user has not touched, and sign-out forgets it all", async () => {
  await startApp({ as: "nameless" });
  // Gives the account a name and a gender, so that the reply has one value that must lose to the
  // user's and one that must be taken.
  Object.assign(sandbox.world.fitness.members.at(-1) ?? {}, { name: "Account Name", gender: "FEMALE" });
  // Clears the gender already known on the phone, so that only the held reply can supply it.
  useAuthStore.getState().setUser({ gender: undefined });
  // Has to come before the wizard opens, or the account request could be answered too early.
  const answer = holdReply("/auth/user");
  await act(async () => openDestination({ name: "DurAdez", params: { screen: "ProfileSetup" } }));
  // The user types while the reply is still held.
  fireEvent.changeText(await screen.findByPlaceholderText("Your name here"), "Hira");
  await answer();
  // The typed name stays, and the untouched gender is filled in, with the server's "FEMALE" turned
  // into "Female".
  expect(useProfileSetupStore.getState()).toMatchObject({ name: "Hira", gender: "Female" });

  await act(signOutUser);
  expect(useProfileSetupStore.getState()).toEqual(useProfileSetupStore.getInitialState());
});

test("questions, the profile and the goals can each be tried again after a refusal", async () => {
  // Each address refuses once only, so the second try at each succeeds.
  sandbox.faults = ["onboarding-questions", "/profile", "/goals"].map((match) => ({ match, mode: "refuse", times: 1 }));
  await openWizard();
  await screen.findByText("What's your name?");
  // Fills in the answers directly, so that the first five steps need no more than "Continue".
  act(() => useProfileSetupStore.setState({ name: "Hira", gender: "Female", dob: "1990-07-04" }));
  for (let step = 1; step <= 5; step++) await press("Continue");

  await screen.findByText("Failed to load questions");
  // From the failed step 6 this retries the questions, answers steps 6 and 7, then passes the BMI
  // step, where saving the profile is refused.
  for (const text of ["Try again", "Mostly sitting", "Continue", "None of these", "Continue", "Continue to my goals"])
    await press(text);
  await screen.findByText("The server refused this request.");
  // The second save goes through, and the wizard arrives at the goals, whose first load is refused
  // in turn.
  await pressOnSlowServer(screen.getByText("Continue to my goals"), "/profile");

  await screen.findByText("Failed to load goals");
  await press("Try again");
  await screen.findByText("Eat Healthier");
});

test("a user who steps back while the profile is saved stays there, and still learns of a refusal", async () => {
  await openWizard();
  await screen.findByText("What's your name?");
  act(() => useProfileSetupStore.setState({ name: "Hira", gender: "Female", dob: "1990-07-04" }));
  for (let step = 1; step <= 5; step++) await press("Continue");
  for (const text of ["Mostly sitting", "Continue", "None of these"]) await press(text);

  sandbox.faults = [{ match: "/profile", mode: "refuse", times: 1 }];
  // The single fault is used up in the first round, so the second round saves. Both begin at step
  // 7 and end there.
  for (const outcome of ["refused", "saved"]) {
    await press("Continue");
    const answer = holdReply("/profile");
    await press("Continue to my goals");
    // Goes back from step 8 while the save is still under way.
    fireEvent.press(screen.getByLabelText("Go back"));
    await answer();
    // Neither a refusal nor a success that arrives late may move the user from the step they went
    // back to.
    screen.getByText("Step 7/9");
    if (outcome === "refused") screen.getByText("The server refused this request.");
  }
});

/** Sends it once more while the first is under way, and gives what lets the first reply arrive. */
async function saveProfileTwice() {
  await openWizard();
  await screen.findByText("What's your name?");
  act(() => useProfileSetupStore.setState({ name: "Hira", gender: "Female", dob: "1990-07-04" }));
  for (let step = 1; step <= 5; step++) await press("Continue");
  for (const text of ["Mostly sitting", "Continue", "None of these", "Continue"]) await press(text);

  // Holds the first save, so that the second is made while it is still open.
  const answer = holdReply("/profile");
  await press("Continue to my goals");
  fireEvent.press(screen.getByLabelText("Go back"));
  // Changes the weight between the two saves, which lets a test tell which one the server kept.
  act(() => useProfileSetupStore.getState().setWeight(64, "kg"));
  await press("Continue");
  await press("Continue to my goals");
  return answer;
}

test("a profile that is sent again while it is being saved waits its turn, so that the latest stays", async () => {
  const answer = await saveProfileTwice();
  // The second save has been asked for but must not be sent before the first is answered.
  expect(sandbox.requestsTo("/profile")).toHaveLength(1);
  await answer();
  await screen.findByText("What do you want to focus on?");
  // 64 was only in the second save, so it must have arrived last.
  expect(sandbox.world.fitness.members.at(-1)?.profile?.weight).toBe(64);
});

test("a profile that waits for its turn goes with its user's sign-out", async () => {
  const answer = await saveProfileTwice();
  await act(signOutUser);
  await answer();
  // Still one request after the first reply: the waiting save was dropped and did not go out after
  // the sign-out.
  expect(sandbox.requestsTo("/profile")).toHaveLength(1);
});

/**
 * Leaves the wizard at step 9, with the profile saved.
 */
async function reachGoals() {
  await openWizard();
  await screen.findByText("What's your name?");
  act(() => useProfileSetupStore.setState({ name: "Hira", gender: "Female", dob: "1990-07-04" }));
  for (let step = 1; step <= 5; step++) await press("Continue");
  for (const text of ["Mostly sitting", "Continue", "None of these", "Continue", "Continue to my goals"])
    await press(text);
}

test("a weight that is corrected in the plan reaches the server", async () => {
  await reachGoals();
  // Picks the goal that leads to the planner, then opens the current weight for editing.
  for (const text of ["Lose Weight", "Let's go", /^Current: /]) await press(text);
  fireEvent(screen.getByLabelText("Weight"), "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  await press("Save Changes");
  await press("Set up my plan");
  // The server's record is read only after the plan's request has gone out.
  await waitFor(() => expect(sandbox.requestsTo("/user-weight-goal")).toHaveLength(1));
  expect(sandbox.world.fitness.members.at(-1)?.profile?.weight).toBe(71);
});

test("a plan made in the wizard opens with the weeks that were then chosen on another phone", async () => {
  await reachGoals();
  // Fixes the starting weight, on which the 15 weeks and the deficit of 737 below depend.
  act(() => useProfileSetupStore.getState().setWeight(80, "kg"));
  for (const text of ["Lose Weight", "Let's go"]) await press(text);
  await screen.findByText("15 weeks");
  await press("Set up my plan");
  // A function, so that the targets are looked up anew after the plan has been saved.
  const targets = () => sandbox.world.fitness.members.at(-1)?.targets ?? {};
  await waitFor(() => expect(targets()[DEFICIT_TARGET]).toBe(737));
  // What 10 kg in 30 weeks come to.
  targets()[DEFICIT_TARGET] = 363;
  // Opens the planner outside the wizard. It must show the weeks that follow from the server's
  // deficit: about half of 737 takes about twice the 15 weeks.
  await act(async () =>
    openDestination({ name: "DurAdez", params: { screen: "LoseWeightSetup", params: { mode: "edit" } } }),
  );
  await screen.findByText("30 weeks");
});

test("the goals are created at the second try when the session had ended", async () => {
  await reachGoals();
  await press("Eat Healthier");
  const member = sandbox.world.fitness.members.at(-1);
  // Empties the member's token list in place, which ends the session on the server while the app
  // still holds its old token.
  member?.tokens.splice(0);
  await press("Let's go");
  // A single token shows that the app has signed in again, so the retry below runs in a valid
  // session.
  await waitFor(() => expect(member?.tokens).toHaveLength(1));
  await press("Try again");
  await waitFor(() => expect(member?.goals).toEqual(["eat-healthier"]));
});

test("the goals are sent once, although the session is renewed meanwhile", async () => {
  await reachGoals();
  await press("Eat Healthier");
  // Keeps the creation of the goals open while the token changes.
  const answer = holdReply("/goals");
  await press("Let's go");
  const { accessToken } = useAuthStore.getState();
  await act(async () => signInToFit());
  // Makes sure the renewal has really happened before the reply is let through.
  await waitFor(() => expect(useAuthStore.getState().accessToken).not.toBe(accessToken));
  await answer();
  // Only POST counts, since other requests to the same address do not create goals.
  expect(sandbox.requestsTo("/goals").filter(({ method }) => method === "POST")).toHaveLength(1);
});

test("the intro's slides move on by themselves, and start over", async () => {
  // The fake clock also moves along with real time, so that the waits for text on the screen do
  // not hang.
  jest.useFakeTimers({ advanceTimers: true });
  await openRoute("DurAdez", { screen: "Onboarding" }, { as: "regular" });
  await screen.findByText("Scan your food");
  // The list ends with the first title again, which proves the wrap from the last slide.
  for (const title of ["Track progress automatically", "Sleep better, live better", "Scan your food"]) {
    // Exactly one interval of the intro's timer.
    await act(() => jest.advanceTimersByTimeAsync(4000));
    await screen.findByText(title);
  }
});
