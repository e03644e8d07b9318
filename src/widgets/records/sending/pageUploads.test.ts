/*
 * Runs page uploads against a sandbox server and a simulated phone, then checks the stored pages,
 * the requests sent and the alerts shown. A test sets up an emptied record with its signed-in
 * user, arranges trouble (a queued fault, a held or lost reply, forgotten tokens) and starts the
 * upload. It then acts as the patient by pressing alert buttons or changing the user in the store.
 * The record, the alert list and the request list are shared with the code under test, so the
 * assertions read running totals and the order of steps matters.
 */
import { act, renderHook, screen, waitFor } from "@testing-library/react-native";

import { signOutUser } from "@/services/account/signOutUser";
import { useIsUploading } from "@/services/files/uploadsUnderWay";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { loseReplyTo } from "@test/loseReply";
import { answerLate, cutOff, neverAnswer } from "@test/neverAnswer";
import { startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { numbered, uploadAttachments } from "./pageUploads";

/**
 * Each call makes a new object, and the upload code tells files apart by identity, so two scans of
 * the same name would count as two files.
 */
const scan = (name: string) => ({ uri: `file:///${name}.jpg`, name: `${name}.jpg`, type: "image/jpeg" });

/**
 * Each call empties the same first record and puts the regular user in the store. A second call
 * within a test therefore wipes what the first upload stored.
 */
function newRecord() {
  const user = sessionOf("regular");
  const [record] = sandbox.world.medicalRecords;
  if (!record) throw new Error("There is no record to add to.");
  record.pages = [];
  store.dispatch(setUser(user));
  return {
    record,
    batch: { medicalRecordId: record.id, reportDate: record.date, user, onBusy: jest.fn() },
  };
}

/** Sends the third page of a record, which the server refuses at first. */
function sendThirdPage() {
  const { record, batch } = newRecord();
  // A refusal is not retried automatically, so one is enough to lose the page, and the patient's
  // own retry then finds the fault used up.
  sandbox.faults.push({ match: "add_attachment", mode: "refuse", times: 1 });
  // `numbered` would give a lone page the order 0. The fixed 2 shows whether the place survives a
  // retry.
  return { record, sent: uploadAttachments({ ...batch, pages: [{ file: scan("back"), attachmentOrder: 2 }] }) };
}

test("a page that is sent again keeps its place in the record", async () => {
  const { record, sent } = sendThirdPage();
  await sent;
  await phone.pressAlertButton("Try again");
  await waitFor(() => expect(record.pages).toMatchObject([{ order: 2 }]));
});

test("lost pages are offered until the patient answers, though other alerts take the place of the offers", async () => {
  await sendThirdPage().sent;
  const replaced = phone.alerts.at(-1);
  const { record, sent } = sendThirdPage();
  await sent;
  // Two losses are now open. Closing the alert that was replaced must add nothing, while
  // dismissing the visible one brings its offer back as the third alert.
  replaced?.onDismiss?.();
  expect(phone.alerts).toHaveLength(2);
  await phone.dismissAlert();
  expect(phone.alerts).toHaveLength(3);

  // One loss is given up and the other sent, so one page is stored, not two.
  await phone.pressAlertButton("Discard");
  await phone.pressAlertButton("Try again");
  await waitFor(() => expect(record.pages).toHaveLength(1));
});

async function hearOnReturn() {
  store.dispatch(setUser(sessionOf("regular")));
  await waitFor(() => expect(phone.alerts).toHaveLength(1));
}

test("the next users hear nothing of a page that was lost, and its patient does when they are back", async () => {
  const { record, sent } = sendThirdPage();
  store.dispatch(setUser(sessionOf("smallWallet")));
  await sent;
  // A second change of user shows that the offer waits for its own patient and not just for the
  // next sign-in.
  await act(async () => store.dispatch(setUser(sessionOf("largeWallet"))));
  expect(record.pages).toEqual([]);
  expect(phone.alerts).toEqual([]);

  await hearOnReturn();
});

test("an upload ends with the sign-out of its user", async () => {
  const { batch } = newRecord();
  sandbox.faults.push({ match: "add_attachment", mode: "http-500" });
  const sent = uploadAttachments({ ...batch, pages: numbered([scan("front")]) });
  // The second request comes after a pause of 500 ms and shows that the retries are running. The
  // count must then stay at 2 although retries are left.
  await waitFor(() => expect(sandbox.requestsTo("add_attachment")).toHaveLength(2));
  store.dispatch(setUser(sessionOf("smallWallet")));
  await sent;
  expect(sandbox.requestsTo("add_attachment")).toHaveLength(2);
  await hearOnReturn();
});

/** The server knows only the new session. */
function signInAgain() {
  // The tokens go first, since emptying the list afterwards would make the server forget the new
  // session too.
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  return act(async () => store.dispatch(setUser(sessionOf("regular"))));
}

test("an upload goes on when its user has signed in again", async () => {
  const { record, batch } = newRecord();
  sandbox.faults.push({ match: "add_attachment", mode: "http-500", times: 1 });
  const letReplyArrive = holdReply("add_attachment");
  const sent = uploadAttachments({ ...batch, pages: numbered([scan("front"), scan("back")]) });
  await waitFor(() => expect(sandbox.requestsTo("add_attachment")).toHaveLength(2));
  await signInAgain();
  await letReplyArrive();
  await sent;
  expect(record.pages).toHaveLength(2);
  expect(phone.alerts).toEqual([]);
});

test("pages that an ended session is refused lead to the log-in, and are sent after it", async () => {
  await startApp();
  const { record, batch } = newRecord();
  // This follows `newRecord`, so the app still holds a token that the server no longer knows.
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await uploadAttachments({ ...batch, pages: numbered([scan("front")]) });
  await phone.pressAlertButton("Try again");
  await screen.findByLabelText("Phone Number");
  expect(phone.alerts).toHaveLength(1);

  await signInAgain();
  await waitFor(() => expect(record.pages).toHaveLength(1));
});

test("pages that wait for a new session are only told of once signing out has deleted them", async () => {
  await startApp();
  const { batch } = newRecord();
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await uploadAttachments({ ...batch, pages: numbered([scan("front")]) });
  await phone.pressAlertButton("Try again");
  // Pages that wait for the log-in still count as an upload under way.
  expect(renderHook(useIsUploading).result.current).toBe(true);
  await act(() => signOutUser());
  await signInAgain();
  await waitFor(() => expect(phone.alerts).toHaveLength(2));
  // An alert without buttons of its own offers no retry, as the pages are gone. The single request
  // is the one that was refused.
  expect(phone.alerts[1]?.buttons).toBeUndefined();
  expect(sandbox.requestsTo("add_attachment")).toHaveLength(1);
});

test("a page that an ended session was refused is sent at once when the patient has logged in meanwhile", async () => {
  const { record, batch } = newRecord();
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  const letReplyArrive = holdReply("add_attachment");
  const sent = uploadAttachments({ ...batch, pages: numbered([scan("front"), scan("back")]) });
  await waitFor(() => expect(sandbox.requestsTo("add_attachment")).toHaveLength(2));
  // A turn of the event loop lets the reply that is not held be handled under the old session,
  // before the new one begins.
  await new Promise((resolve) => setTimeout(resolve));
  await signInAgain();
  await letReplyArrive();
  await sent;
  await phone.pressAlertButton("Try again");
  await waitFor(() => expect(record.pages).toHaveLength(2));
});

test("a patient who signed out during an upload is told what is missing when they are back", async () => {
  const { batch } = newRecord();
  sandbox.faults.push({ match: "add_attachment", mode: "http-500" });
  void uploadAttachments({ ...batch, pages: numbered([scan("front")]) });
  await waitFor(() => expect(sandbox.requestsTo("add_attachment")).toHaveLength(1));
  await signOutUser();
  // The empty alert list proves something only once the upload has ended, which this last call
  // reports.
  await waitFor(() => expect(batch.onBusy).toHaveBeenLastCalledWith(false));
  expect(phone.alerts).toEqual([]);

  await signInAgain();
  await waitFor(() =>
    expect(phone.alerts).toMatchObject([{ message: "1 page of your medical record could not be uploaded." }]),
  );
});

test("a page that the server takes long to store is sent once", async () => {
  jest.useFakeTimers();
  answerLate("add_attachment", 5 * 60_000);
  const { record } = sendThirdPage();
  // Drops the refusal that `sendThirdPage` has just queued, so that the late answer is the only
  // trouble. A second try within the ten minutes would show as a second page.
  sandbox.faults = [];
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  jest.useRealTimers();
  expect(record.pages).toHaveLength(1);
});

test("a page whose transfer stalls is offered again", async () => {
  jest.useFakeTimers();
  neverAnswer("add_attachment");
  void sendThirdPage();
  // The time must cover all tries and the pauses between them, which come to at most 15.5 seconds
  // (0.5 + 1 + 2 + 4 + 8).
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  jest.useRealTimers();
  expect(phone.alerts).toMatchObject([{ message: "1 page of your medical record could not be uploaded." }]);
});

const cutOffOne = () => cutOff("add_attachment");
const breakOff = () => sandbox.faults.push({ match: "add_attachment", mode: "drop", times: 1 });
const loseReplies = () => loseReplyTo("add_attachment");

// The last number is how many copies end up stored. With all replies lost, 3 stored is more than 3
// transfers less 1, so nothing is resent. A page cut off half-way is not counted as a transfer: 2
// stored is more than 2 less 1, and that page alone goes again. In the last case the broken page
// does count: 2 stored is not more than 3 less 1, so all three are resent, which makes 5.
test.each([
  ["whose replies were lost are not sent again", [loseReplies], 3],
  ["are sent again when one broke off", [breakOff], 3],
  ["are told apart when one was cut off half-way", [cutOffOne, loseReplies], 3],
  ["are rather stored twice than taken for one another", [breakOff, loseReplies], 5],
])("pages %s", async (_, faults, copies) => {
  const { record, batch } = newRecord();
  faults.forEach((strike) => strike());
  await uploadAttachments({ ...batch, pages: numbered([scan("front"), scan("back"), scan("notes")]) });
  expect(record.pages).toHaveLength(copies);
  // Three different orders show that no page is missing, even where some are stored twice.
  expect(new Set(record.pages.map(({ order }) => order)).size).toBe(3);
  expect(phone.alerts).toEqual([]);
});
