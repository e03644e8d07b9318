/*
 * Runs the profile screen and the health-plan form inside the started app, with a sandbox
 * answering the requests. The tests act through visible labels and then check three things: the
 * route reached, the fields sent and the stored user. Several hold back a reply or inject a fault
 * to cover users who leave early and requests that fail.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { FRIEND_CODE } from "@sandbox/auth/completionRoutes";
import { holdReply } from "@test/holdReply";
import { fieldsSentTo, press } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

/**
 * Collects the fields of each profile save sent so far, so a test can check both their number and
 * their content.
 */
const saves = () => fieldsSentTo("on_incentive");
const arriveAt = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
const typeCode = (code: string) => fireEvent.changeText(screen.getByLabelText("Referral Code"), code);

async function leaveWhile(request: string, button: string) {
  // The reply is held before the button is pressed; otherwise the request could be answered before
  // the user has left. It is released only once the home screen is open.
  const answer = holdReply(request);
  await press(button);
  phone.pressBack();
  await arriveAt("HomeScreen");
  await answer();
}

async function openAsNewUser() {
  const user = { ...sessionOf("regular"), app_new_user: true };
  await openRoute("CompleteUserProfile", undefined, { state: { user: { user } } });
  // The stored name appears once the form is filled, so waiting for it keeps a test from typing
  // too early.
  await screen.findByDisplayValue("Ayesha Khan");
}

test("saving sends once, stores a plain birth date, and goes on to the health-plan offer", async () => {
  await openAsNewUser();
  typeCode(FRIEND_CODE);
  const save = screen.getByRole("button", { name: "Save" });
  // Two presses with no wait between them, so the second comes before the first save has been
  // answered.
  fireEvent.press(save);
  fireEvent.press(save);
  await arriveAt("InsuranceConnect");

  // Matching an array also compares its length, so a second save would fail here. The pattern
  // accepts any offset, which keeps the test independent of the machine's time zone.
  expect(saves()).toMatchObject([{ user_date_of_birth: expect.stringMatching(/^1990-06-15T00:00:00[+-]\d\d:\d\d$/) }]);
  expect(currentUser().dob).toBe("1990-06-15");
  expect(phone.analytics.map(({ name }) => name)).toContain("Bonus expiration date");

  await screen.findByText("Got a Health Plan ?");
  phone.pressBack();
  await arriveAt("HomeScreen");
  // A screen lower in the stack can stay mounted but hidden, so hidden elements are searched too.
  // This proves that the offer was removed and not merely covered.
  expect(screen.queryByText("Got a Health Plan ?", { includeHiddenElements: true })).not.toBeOnTheScreen();
});

test("the third rejected code locks the field", async () => {
  await openAsNewUser();
  // Each round sends a code that is rejected and dismisses the message with RETRY; after the third
  // the field must be disabled.
  for (const code of ["A", "B", "C"]) {
    typeCode(code);
    await press("Save");
    await press("RETRY");
  }
  expect(screen.getByText("Maximum attempts reached")).toBeOnTheScreen();
  expect(screen.getByLabelText("Referral Code")).toBeDisabled();
});

test("finishing after a rejected code saves without it", async () => {
  await openAsNewUser();
  typeCode("A");
  await press("Save");
  await press("FINISH SETUP");
  await arriveAt("InsuranceConnect");
  // Both saves are expected in order: the first with the rejected code, the second with an empty
  // one.
  expect(saves().map(({ referral_code }) => referral_code)).toEqual(["A", ""]);
});

test("a user of whom the server knows nothing yet can fill in their profile", async () => {
  // The request succeeds but carries null as its data. The validation message below shows that the
  // form still opened and could be submitted.
  replyOnce("user/info", { status: true, data: null });
  await openRoute("CompleteUserProfile", undefined, { as: "regular" });
  await press("Save");
  await screen.findByText("This field cannot be empty");
});

test("a profile saved after the user has left is kept, and leads nowhere", async () => {
  await openAsNewUser();
  // The name is changed so that the stored user can show whether the late reply was merged.
  fireEvent.changeText(screen.getByLabelText("Your Name"), "Ayesha Noor");
  await leaveWhile("on_incentive", "Save");
  expect(currentUser().user_nicename).toBe("Ayesha Noor");
  expect(currentRoute()?.name).toBe("HomeScreen");
});

test("an insured user skips straight to where they were going", async () => {
  await openRoute("CompleteUserProfile", { goSomeWhere: "medicalRecordsListing" }, { as: "insured" });
  await screen.findByDisplayValue("Northwind Textiles");
  // Skip leads to the target in `goSomeWhere`, without the health-plan offer that the new user
  // above is shown.
  await press("Skip");
  await arriveAt("MedicalRecordListing");
});

describe("the health-plan form", () => {
  test("tells a list that failed from an empty one, and loads it again", async () => {
    // The fault applies once, so the first load fails and the one started by "Try again" gets the
    // list.
    sandbox.faults.push({ match: "companies_with_settings", mode: "http-500", times: 1 });
    await openRoute("CompleteUserProfile", { isInsuranceChecked: true }, { as: "password" });
    await press("Try again");
    await screen.findByText("Margalla Software");
  });

  test("connects the plan although the user has left, and keeps their gender", async () => {
    await openRoute("CompleteUserProfile", { isInsuranceChecked: true }, { as: "regular" });
    fireEvent.press(await screen.findByText("Northwind Textiles"));
    fireEvent.changeText(screen.getByLabelText("Your Name"), "Bilal");
    fireEvent.changeText(screen.getByLabelText("Company Code"), "NW-2040");
    await leaveWhile("link_corporate_user", "Connect");
    // The user is on the ordinary home when the reply arrives; reaching the insured one shows that
    // the plan was stored after the form had closed.
    await arriveAt("InsuredHomeScreen");
    // The form falls back to "male", so "female" can only have come from the session.
    expect(fieldsSentTo("link_corporate_user")).toMatchObject([{ gender: "female" }]);
  });

  test("opens for an account whose gender the server leaves empty", async () => {
    await startApp({ as: "password" });
    // The gender is emptied in the store after the start and before the form opens, because the
    // form reads it when it first renders.
    store.dispatch(setUser(Object.assign(sessionOf("password"), { gender: null })));
    await act(async () => openDestination({ name: "CompleteUserProfile", params: { isInsuranceChecked: true } }));
    await screen.findByText("Margalla Software");
  });

  test("leads to help when the company does not know the user", async () => {
    await openRoute("CompleteUserProfile", { isInsuranceChecked: true }, { as: "password" });
    fireEvent.press(await screen.findByText("Margalla Software"));
    // Only the name is typed. Connect can be pressed all the same because choosing this company
    // has already filled in the identifier.
    fireEvent.changeText(screen.getByLabelText("Your Name"), "Bilal");
    await press("Connect");
    fireEvent.press(await screen.findByText("We are here to help you >>"));

    await arriveAt("FeedbackOption");
    // The plan is merged only after a success, so a refused link must leave the flag as it was.
    expect(currentUser().is_insured).toBe("0");
  });
});
