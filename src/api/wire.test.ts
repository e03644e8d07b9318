/*
 * Pins what the API modules put on the wire and how their failures read to a user. The first
 * tables make a call, then inspect the latest request recorded by the sandbox, comparing its
 * address, fields and headers. The later ones push a fault into the sandbox, replace axios for two
 * replies, or hand a made-up error straight to uploadFailureText. Expected strings are compared
 * exactly, so a changed slash, parameter order or message fails a row.
 */
import axios from "axios";

import { sandbox } from "@test/sandbox";

import { logout } from "./auth";
import * as claims from "./claims";
import { failureText, uploadFailureText } from "./core/failures";
import { getConmpaniesWithSetting } from "./healthPlans";
import * as healthZone from "./healthZone";
import * as instant from "./instantCall";
import * as labs from "./labs";
import * as records from "./medicalRecords";
import * as orders from "./orders";
import { deletePaymentInfo, requestPaymentMethods } from "./paymentMethods";
import * as pharmacy from "./pharmacy";
import * as video from "./videoConsultation";

const token = "expired";
const file = { uri: "file:///scan", name: "", type: "" };
/**
 * One complete upload shared by several tests; the file's name and type are left empty.
 */
const page = { medicalRecordId: 7, file, reportDate: "2027-03-07", attachmentOrder: 0, token };

/**
 * Runs a call and gives the request it made as one line plus its headers. The outcome is
 * swallowed, since only what was sent matters here. It reads the last recorded request, so await
 * one call before starting the next.
 */
async function received(call: Promise<unknown>) {
  await call.catch(() => undefined);
  const { method, url, fields = [], headers = {} } = sandbox.requests.at(-1) ?? {};
  // Fields are joined as name=value after the address: the pairs booking_id, 7 and is_claimed, 1
  // become "booking_id=7 is_claimed=1". A request without fields gives just the method and
  // address.
  return { line: [method, url, ...fields.map((pair) => pair.join("="))].join(" "), headers };
}

// The server is particular about doubled slashes and a final "&".
test.each<[string, () => Promise<unknown>]>([
  ["GET /api/v5/common/video/participants?appointment_id=", () => video.getDoctorRoomJoiningInfo(token)],
  ["GET /api/v5/user/call_user?appt_reference=7", () => video.callJoinByUser({ token, appointmentId: 7 })],
  ["GET /api/v5/user/call_user?appt_reference=7&", () => video.requestCallJoin(token, 7)],
  [
    "POST /api/v4//user/instant_vc_refund instant_vc_queue_id=7",
    () => instant.instantRefundPayment(token, { instant_vc_queue_id: 7 }),
  ],
  [
    "POST /api/v4/payment/methods booking_type=INSTANT_VC",
    () => requestPaymentMethods(token, { booking_type: "INSTANT_VC" }),
  ],
  [
    "GET /api/v4/medical_records/fetch_medical_records?page=1",
    () => records.fetchMedicalRecordsPage({ token, page: 1 }),
  ],
  ["GET /api/lr/v6/test-bundles?page=2&city_id=1", () => labs.getLabtestBundles(token, 2, "", 1)],
  ["GET /api/lr/v6/labs/7/tests/?city_id=1&page=2", () => labs.getAllLabTest(7, 1, token, 2)],
  [
    "POST /api/v5//appointment/update_lab_discount_claim_status booking_id=7 is_claimed=1",
    () => labs.onClaimLabVoucherDiscount({ bookingId: 7, token }),
  ],
  ["POST /api/lr/v6/order/create type=MEDICINE_PRESCRIPTION", () => orders.onCreateDraftOrder("", token)],
  ["GET /api/v5/hv/pharmacies?city_id=1&page=1", () => pharmacy.getPartnerPharmacies(1)],
  ["GET /api/v5//hv/corporate_insurance/companies_with_settings?auto_link=1&", () => getConmpaniesWithSetting(token)],
  ["GET /api/v5//hv/health_zone/articles?category_id=4%2C9&page=1&", () => healthZone.getHealthZoneArticals(1, "4,9")],
])("%s", async (line, call) => {
  // toBe keeps the order of parameters and a trailing "&" significant, which is how the two
  // call_user rows stay distinct.
  expect((await received(call())).line).toBe(line);
});

// Each row lists the exact device headers expected; an empty list means that none may be sent.
test.each<[string, string[], () => Promise<unknown>]>([
  ["a record's page", ["x-device-name"], () => records.uploadMedicalRecordAttachment(page)],
  ["leaving the queue", ["devicename"], () => instant.DeclineInstantRequest(token)],
  ["a prescription", [], () => orders.UploadPrescriptions(7, [file], token)],
  ["a claim's document", [], () => claims.UploadClaimFiles(7, token, "bill", file)],
  ["an order's details", [], () => orders.gerPharmacyOrderDetails(token, 7)],
  ["the medicine search", [], () => pharmacy.searchMedicines(token, "pan", 1, 1)],
])("%s names the device in %j", async (_, names, call) => {
  const { headers } = await received(call());
  // Any header whose name contains "device" is collected, so an additional or differently spelled
  // one fails the row too.
  expect(Object.keys(headers).filter((name) => name.includes("device"))).toEqual(names);
  // toMatchObject checks the token and the presence of a key as text, while tolerating other
  // headers.
  expect(headers).toMatchObject({ token, "x-api-key": expect.any(String) });
});

// An empty token header and a missing one are different requests, so the first is checked by value
// and the second by absence.
test("a video is asked for with an empty token, and articles with none", async () => {
  expect((await received(healthZone.getVideoDetail(1, 1, 1))).headers).toHaveProperty("token", "");
  expect((await received(healthZone.getHealthZoneArticals(1, 1))).headers).not.toHaveProperty("token");
});

// The same fault can read differently by call and mode: for deletePaymentInfo, "refuse" gives the
// server's refusal and "empty" gives "No response data".
test.each([
  ["refuse", "The server refused this request.", () => deletePaymentInfo(7, token)],
  ["empty", "No response data", () => deletePaymentInfo(7, token)],
  ["refuse", "The server refused this request.", () => pharmacy.searchMedicines(token, "pan", 1, 1)],
  ["http-500", "The server ran into a problem.", () => records.uploadMedicalRecordAttachment(page)],
  ["drop", "Network Error", () => records.uploadMedicalRecordAttachment(page)],
] as const)("the fault '%s' fails a call with %p", async (mode, text, call) => {
  sandbox.faults.push({ match: "api/", mode });
  // A call that resolves yields "success", which matches no expected text, so a swallowed fault
  // fails the test.
  expect(await call().then(() => "success", failureText)).toBe(text);
});

// Plain text with status 200 passes as success, but an HTML page, such as a hotspot's login, must
// reject and show the caller's fallback.
test.each([
  ["Done", "success"],
  ["<html>Welcome to our hotspot</html>", "Fallback"],
])("a reply that is only the text %j reads as %s where no record is needed", async (data, outcome) => {
  const reply = { status: 200, data };
  // Two replies are queued because two calls follow, and each consumes one.
  jest.spyOn(axios, "request").mockResolvedValueOnce(reply).mockResolvedValueOnce(reply);
  const calls = [logout(token), records.uploadMedicalRecordAttachment(page)];
  // Each promise gets its rejection handler at once, so both outcomes can be gathered together
  // without one failure ending the wait.
  const outcomes = calls.map((call) =>
    call.then(
      () => "success",
      (failure) => failureText(failure, "Fallback"),
    ),
  );
  expect(await Promise.all(outcomes)).toEqual([outcome, outcome]);
});

// Shows the order of choice: error comes before data.message, then a plain text body. Empty text
// and HTML give way to a message built from the status. "Broke off" is in no expected result,
// since each row has a response.
test.each([
  [{ error: "Too large", data: { message: "Later" } }, "Too large"],
  [{ data: { message: "Later" } }, "Later"],
  ["Quota reached", "Quota reached"],
  ["", "Upload failed with status 500"],
  ["<html>Bad gateway</html>", "Upload failed with status 500"],
])("an upload answered with %j says %p", (data, text) => {
  expect(uploadFailureText({ isAxiosError: true, response: { status: 500, data } }, "Broke off")).toBe(text);
});
