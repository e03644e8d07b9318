import { act, fireEvent, screen } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { holdReply } from "@test/holdReply";
import { press, pressOnSlowServer } from "@test/interact";
import { openRoute, startApp } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { saveAnswers, useProfileSetupStore } from "./useProfileSetupStore";

const openWizard = () => openRoute("DurAdez", { screen: "ProfileSetup" }, { as: "nameless" });

test("a late account reply fills in only what the user has not touched, and sign-out forgets it all", async () => {
  await startApp({ as: "nameless" });
  Object.assign(sandbox.world.fitness.members.at(-1) ?? {}, { name: "Account Name", gender: "FEMALE" });
  useAuthStore.getState().setUser({ gender: undefined });
  const answer = holdReply("/auth/user");
  await act(async () => openDestination({ name: "DurAdez", params: { screen: "ProfileSetup" } }));
  fireEvent.changeText(await screen.findByPlaceholderText("Your name here"), "Hira");
  await answer();
  expect(useProfileSetupStore.getState()).toMatchObject({ name: "Hira", gender: "Female" });

  await act(async () => useAuthStore.getState().logout());
  expect(useProfileSetupStore.getState()).toEqual(useProfileSetupStore.getInitialState());
});

test("questions, the profile and the goals can each be tried again after a refusal", async () => {
  sandbox.faults = ["onboarding-questions", "/profile", "/goals"].map((match) => ({ match, mode: "refuse", times: 1 }));
  await openWizard();
  await screen.findByText("What's your name?");
  act(() => saveAnswers({ name: "Hira", gender: "Female", dob: "1990-07-04" }));
  for (let step = 1; step <= 5; step++) await press("Continue");

  await screen.findByText("Failed to load questions");
  for (const text of ["Try again", "Mostly sitting", "Continue", "None of these", "Continue", "Continue to my goals"])
    await press(text);
  await screen.findByText("The server refused this request.");
  await pressOnSlowServer(screen.getByText("Continue to my goals"), "/profile");

  await screen.findByText("Failed to load goals");
  await press("Try again");
  await screen.findByText("Eat Healthier");
});
