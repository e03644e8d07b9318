import { sandbox } from "@test/sandbox";

import { DOMAIN } from "./core/bases";
import { Refusal } from "./core/failures";
import {
  AppFeedbackSubmit,
  GetFeedbackQuestions,
  getFeedbackQuestions,
  SendFeedback,
  submitRattingForVC,
} from "./feedback";

const token = "abc";
const questions = { token, appointmentId: 7 };
const submission = {
  appointment_id: 7,
  recommended: null,
  feedback: null,
  ableToSee: false,
  reasonForNotSeeing: "Clinic closed",
  questions: null,
  overcharged_fee: "",
};

/** Every request is answered with `status` false. */
function refuseAll() {
  const refusal = async () => Response.json({ status: false });
  return jest.spyOn(sandbox.app, "request").mockImplementation(refusal);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ["v5/hv/feedback?appointment_id=7&appointment_hash=&", () => GetFeedbackQuestions(questions), undefined],
  ["v5/hv/feedback?appointment_id=7&appointment_hash=", () => getFeedbackQuestions(questions), undefined],
  ["v3/feedback/give_feedback", () => SendFeedback(submission, token), JSON.stringify(submission)],
  ["v3/feedback/call_feedback", () => submitRattingForVC(7, 4, token), { appointment_id: "7", call_quality: "4" }],
  [
    "v5/common/feedback",
    () => AppFeedbackSubmit({ type: "Bug", satisfactionRating: 2, description: "Slow", token }),
    { type: "Bug", satisfaction_rating: "2", description: "Slow" },
  ],
])("the wire form of %s", async (path, send, expectedBody) => {
  const requests = refuseAll();
  await send().catch(() => undefined);

  const [address, { headers, body } = {}] = requests.mock.calls[0] ?? [];
  expect(address).toBe(`${DOMAIN}api/${path}`);
  expect(headers).toContainEqual(["token", token]);
  expect(body instanceof FormData ? Object.fromEntries(body) : body).toEqual(expectedBody);
});

test("a refused call rating fails", async () => {
  refuseAll();
  await expect(submitRattingForVC(7, 4, token)).rejects.toBeInstanceOf(Refusal);
});
