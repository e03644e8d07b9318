/*
 * Tests the profile form, account deletion and the reason form against the sandbox server. Faults
 * and held replies are set up before the press that sends the request, so that a test can refuse
 * it, lose its answer or act while it is pending. The results are then read from the screen, the
 * requests the sandbox has recorded, its account data, and the signed-in user in the store.
 */
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";

import { signOutUser } from "@/services/account/signOutUser";
import { setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { pressRepeatedly } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

const REFUSAL = "The server refused this request.";

const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));
const typeInto = async (placeholder: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
/**
 * The profile screen has a button with the same text, so the search is limited to the dialog.
 */
const confirmButton = () => within(screen.getByLabelText("Request Account Deletion")).getByText("Delete Account");
/**
 * Looked up afresh on each call, so it shows what the server holds at that moment.
 */
const account = () => seededAccount(sandbox.world.accounts, "regular");
/**
 * The fault is used up by one matching request, so pressing again after the refusal goes through.
 */
const refuseOnce = (match: string) => sandbox.faults.push({ match, mode: "refuse", times: 1 });

describe("My Profile", () => {
  beforeEach(() => openRoute("UpdateProfile", undefined, { as: "regular" }));

  it("holds back the e-mail message until there is a name, and sends nothing", async () => {
    // A name of blanks counts as missing.
    await typeInto("Enter your name", " ");
    await typeInto("Enter your email", "ayesha@example.com ");
    await press("Update Profile");
    expect(screen.getByText("Name is required")).toBeOnTheScreen();
    // Both fields are wrong, but only the first is reported; the e-mail gets its message once the
    // name is filled in.
    expect(screen.queryByText("Enter a valid email")).toBeNull();

    await typeInto("Enter your name", "Ayesha");
    await press("Update Profile");
    expect(screen.getByText("Enter a valid email")).toBeOnTheScreen();
    expect(sandbox.requestsTo("users/profile")).toEqual([]);
  });

  it("reports a refusal of either request, keeping only what was saved", async () => {
    await typeInto("Enter your name", "Ayesha Ali");
    await typeInto("Enter new password", "new secret");
    refuseOnce("users/profile");
    await press("Update Profile");
    await screen.findByText(REFUSAL);
    expect(currentUser().user_nicename).toBe("Ayesha Khan");
    // The profile is sent before the password, so when it is refused the password is not sent at
    // all.
    expect(sandbox.requestsTo("users/password")).toEqual([]);

    refuseOnce("users/password");
    await press("Update Profile");
    await screen.findByText(REFUSAL);
    // On the second try the profile is accepted and only the password refused: the new name stays,
    // but success is not reported.
    expect(currentUser().user_nicename).toBe("Ayesha Ali");
    expect(screen.queryByText("Profile updated successfully.")).toBeNull();
  });

  it.each([
    ["refusal", REFUSAL],
    ["success", "Profile updated successfully."],
  ])("tells a user who has left of a %s, and stays where they are", async (outcome, text) => {
    if (outcome === "refusal") refuseOnce("users/profile");
    // Holding the reply gives the user time to leave the screen before the outcome is known.
    const answer = holdReply("users/profile");
    await press("Update Profile");
    phone.pressBack();
    await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
    await answer();
    await screen.findByText(text);
    expect(currentRoute()?.name).toBe("HomeScreen");
  });

  it("saves once, however often it is pressed while the server is slow", async () => {
    await typeInto("Enter your name", "Ayesha Ali");
    await typeInto("Enter new password", "new secret");
    // Both replies are held from the start, because the password request follows as soon as the
    // profile is answered.
    const [answerProfile, answerPassword] = [holdReply("users/profile"), holdReply("users/password")];
    const save = screen.getByRole("button", { name: "Update Profile" });
    await pressRepeatedly(save, "users/profile");
    await answerProfile();
    await pressRepeatedly(save, "users/password");
    await answerPassword();

    await screen.findByText("Profile updated successfully.");
    // This path matches both requests: one for the profile and one for the password.
    expect(sandbox.requestsTo("api/v2/users/")).toHaveLength(2);
    expect(account()).toMatchObject({ holder: { name: "Ayesha Ali" }, password: "new secret" });
  });

  it("asks for the deletion once, however often it is pressed while the server is slow", async () => {
    const answer = holdReply("request_deletion");
    await press("Delete Account");
    await pressRepeatedly(confirmButton(), "request_deletion");
    await answer();

    await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
    expect(sandbox.requestsTo("request_deletion")).toHaveLength(1);
    // The profile screen asks for no reason, so this fixed text is sent.
    expect(account().deletionReason).toBe("User requested deletion");
  });

  it("signs out also when the reply to an accepted deletion is lost", async () => {
    await press("Delete Account");
    // The server carries out the deletion, but the app never hears of it and must not leave the
    // user signed in to a deleted account.
    loseReplyTo("request_deletion");
    fireEvent.press(confirmButton());
    await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
    expect(currentUser()).toEqual({});
  });

  it("does not sign out another user who has signed in before the deletion is accepted", async () => {
    const answer = holdReply("request_deletion");
    await press("Delete Account");
    fireEvent.press(confirmButton());
    // The first user signs out and another signs in while the deletion is pending. Its late answer
    // may only end the session it was sent from.
    await act(() => signOutUser());
    const next = sessionOf("insured");
    // `void` keeps the callback from returning the dispatched action, which `act` would otherwise
    // receive as its result.
    act(() => void store.dispatch(setUser(next)));
    await answer();
    expect(currentUser().ID).toBe(next.ID);
  });

  it("signs out only once the deletion is accepted, and leaves no token behind", async () => {
    // Kept from before the sign-out, as the store no longer has it when the storage is searched.
    const { token } = currentUser();
    const confirm = () => fireEvent.press(confirmButton());
    refuseOnce("request_deletion");
    await press("Delete Account");
    confirm();
    await screen.findByText(REFUSAL);
    expect(currentUser().token).toBe(token);

    confirm();
    await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
    expect(currentUser()).toEqual({});
    // Storage may be written after the store has changed, hence the wait. Everything stored is
    // searched, whatever key the token might be under.
    await waitFor(() => expect(JSON.stringify([...phone.stored])).not.toContain(token));
  });
});

describe("the reason form", () => {
  it("gives way to an empty form when the reasons cannot be loaded", async () => {
    // Only the list of reasons fails to load; the form has to open without it.
    refuseOnce("feedback_options");
    await openRoute("LeaveFeedBackForm", undefined, { as: "regular" });
    await screen.findByText("Please let us know why you are leaving.");
    expect(screen.queryByText("Other")).toBeNull();
    // An empty form gives no reason yet, so it cannot be sent.
    expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();
  });

  it("sends one request for several presses, cannot be turned back from, and leaves the success screen for Home by the back key", async () => {
    await openRoute("LeaveFeedBackForm", undefined, { as: "regular" });
    fireEvent.press(await screen.findByText("I have another account"));
    await press("Continue");
    const answer = holdReply("request_deletion");
    await pressRepeatedly(screen.getByText("Delete account"), "request_deletion");
    // Pressed while the request is pending. The confirmation has to stay, since the deletion can
    // no longer be called back.
    fireEvent.press(screen.getByText("No, take me back"));
    expect(screen.getByText("Delete account")).toBeOnTheScreen();
    await answer();
    await screen.findByText("Deletion request submitted");
    // Only POST counts as asking for the deletion, so requests to the same path with other methods
    // are left out.
    expect(sandbox.requestsTo("request_deletion").filter(({ method }) => method === "POST")).toHaveLength(1);

    // True means that the app handled the key itself, instead of leaving it to the system.
    expect(phone.pressBack()).toBe(true);
    await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  });
});
