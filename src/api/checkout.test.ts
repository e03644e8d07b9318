/*
 * Pins down what the checkout and reminder calls put on the wire, and when a booking counts as
 * made. The calls run against a sandbox that records requests, and `sent` turns the latest one
 * into a line of text to compare. Time zones are set for each group, since start times and
 * reminder dates are converted before sending.
 */
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";
import { inTimeZone } from "@test/timeZone";

import { performRequestToSaveReminder } from "./appointments";
import {
  createAppointment,
  createConsultationAppointment,
  rescheduleAppointment,
  tentativeAppointment,
  updateConsultationAppointment,
} from "./checkout";
import { Refusal } from "./core/failures";

/**
 * Holds the fields of every call under test. `potentialProcedure` is set without
 * `showProcedureDetail`, so the plain booking also shows that the procedure is then left out.
 */
const request = {
  token: "expired",
  userId: 1,
  patientId: 100,
  doctorId: 1002,
  hospitalId: 5010,
  startTime: "2027-03-07 14:30",
  duration: "30",
  name: "Ayesha",
  email: "",
  mobile: "0300",
  platform: "mobile",
  appVersion: "1.0.0",
  potentialProcedure: "surgery",
};
const VISIT =
  "user_id=1&patient_id=100&prov_id=1002&subs_id=5010&start_time=2027-03-07 14:30&duration=30&email=&mobile=0300&name=Ayesha";
const CREATE = `${VISIT}&platform=mobile&is_discounted_appointment=0&appt_id=&app_version=1.0.0`;

/**
 * Ignores a rejection, because only the outgoing request matters here. It must wait for the call
 * to settle before reading the last request. If none was recorded the text starts with "undefined"
 * and the comparison fails.
 */
async function sent(call: Promise<unknown>) {
  await call.catch(() => undefined);
  const { url, fields = [] } = sandbox.requests.at(-1) ?? {};
  return `${url} ${fields.map((pair) => pair.join("=")).join("&")}`;
}

describe("in Pakistan", () => {
  // The device shares Pakistan's zone, so 14:30 is expected to stay 14:30.
  inTimeZone("Asia/Karachi");

  test.each([
    [
      "a plain booking",
      () => createConsultationAppointment(request),
      `/api/v4/patient/create_appointment ${CREATE}&wallet_usage=&payment_method=&new_booking_funnel=true`,
    ],
    [
      "a booking with every option",
      () =>
        createAppointment({
          ...request,
          walletUsage: false,
          paymentMethod: "cash",
          sourceFrom: "VYOFIT",
          showProcedureDetail: true,
          testTypes: ["A", "B"],
        }),
      `/api/v4/patient/create_appointment ${CREATE}&wallet_usage=false&payment_method=cash&new_booking_funnel=true` +
        "&source_from=VYOFIT&potential_procedure=surgery&dazizida_test_types=A,B",
    ],
    [
      "another attempt to pay",
      () => updateConsultationAppointment({ ...request, appointmentId: 7, paymentMethod: "CASH", walletUsage: true }),
      `/api/v4/patient/update_appointment appt_id=7&${VISIT}&payment_method=CASH&wallet_usage=true`,
    ],
    [
      "a reschedule",
      () => rescheduleAppointment({ ...request, appointmentId: 7, testTypes: [] }),
      `/api/v3/patient/update_appointment appointment_id=7&${VISIT}`,
    ],
  ])("%s sends its form in order", async (_, call, expected) => {
    // Compares the whole text, so a moved, missing or extra field fails. The reschedule row passes
    // an empty `testTypes` and expects no field for it.
    expect(await sent(call())).toBe(expected);
  });
});

// `rescheduleAppointment` and `updateAppointment` are not listed, as they do not check for an
// appointment in the reply.
test.each([
  ["created", () => createConsultationAppointment(request)],
  ["paid for in another way", () => updateConsultationAppointment({ ...request, appointmentId: 7 })],
  ["created by the classic checkout", () => createAppointment(request)],
  [
    "completed",
    () => tentativeAppointment({ ...request, appointmentId: 7, walletUsage: false, paymentMethod: "cash" }),
  ],
])("a booking is %s only by a reply that names its appointment", async (_, call) => {
  // The status is true and the booking is called complete, so the missing `appo` is what has to
  // cause the refusal.
  replyOnce("appointment", { status: true, complete_booking: true });
  await expect(call()).rejects.toBeInstanceOf(Refusal);
});

describe("east of Pakistan", () => {
  // Tokyo is four hours ahead of Pakistan: midnight on 7 March there is still 20:00 on 6 March in
  // Pakistan, so shifting the date as a moment would send the wrong day.
  inTimeZone("Asia/Tokyo");

  test("a reminder keeps the day that was chosen", async () => {
    const reminder = { ...request, appointmentId: 7, date: "2027-03-07" };
    // The closing `&` makes sure that no time follows the day.
    expect(await sent(performRequestToSaveReminder(reminder))).toContain("remind_on_date=2027-03-07&");
  });
});
