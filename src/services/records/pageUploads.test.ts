import { waitFor } from "@testing-library/react-native";

import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { answerLate, neverAnswer } from "@test/neverAnswer";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { uploadAttachments } from "./pageUploads";

/** Sends the third page of a record, which the server refuses at first. */
function sendThirdPage() {
  const user = sessionOf("regular");
  const [record] = sandbox.world.medicalRecords;
  if (!record) throw new Error("There is no record to add to.");
  record.pages = [];
  store.dispatch(setUser(user));
  sandbox.faults.push({ match: "add_attachment", mode: "refuse", times: 1 });

  const file = { uri: "file:///back.jpg", name: "back.jpg", type: "image/jpeg" };
  const batch = { medicalRecordId: record.id, reportDate: record.date, token: user.token, onBusy: () => {} };
  return { record, sent: uploadAttachments({ ...batch, pages: [{ file, attachmentOrder: 2 }] }) };
}

test("a page that is sent again keeps its place in the record", async () => {
  const { record, sent } = sendThirdPage();
  await sent;
  await phone.pressAlertButton("Try again");
  await waitFor(() => expect(record.pages).toMatchObject([{ order: 2 }]));
});

test("a page that was lost is not offered to the next user", async () => {
  const { record, sent } = sendThirdPage();
  store.dispatch(setUser(sessionOf("smallWallet")));
  await sent;
  expect(record.pages).toEqual([]);
  expect(phone.alerts).toEqual([]);
});

test("a page that the server takes long to store is sent once", async () => {
  jest.useFakeTimers();
  answerLate("add_attachment", 90_000);
  const { record } = sendThirdPage();
  sandbox.faults = [];
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  jest.useRealTimers();
  expect(record.pages).toHaveLength(1);
});

test("a page whose transfer stalls is offered again", async () => {
  jest.useFakeTimers();
  neverAnswer("add_attachment");
  void sendThirdPage();
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  jest.useRealTimers();
  expect(phone.alerts).toMatchObject([{ message: "1 page of your medical record could not be uploaded." }]);
});
