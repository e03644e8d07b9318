/*
 * Checks how query keys are read from links, and how the addresses of specialties and push
 * messages are built.
 */
import { HV_BASE_URL_VERSION_FIVE } from "@/api/core/bases";

import { PROD_URL } from "../constants";
import { constructSpecialtyUrl, extractParamFromUrl } from "./links";
import { getNotificationUrl } from "./notificationUrl";

// The last of two equal keys wins, and a hash ends the value. `decodeURI` turns `%20` into a space
// but leaves `%2F` and `+`; it throws on the lone `%`, so that text comes back as it was.
test.each([
  ["?code=HV-1&code=HV-2#top", "HV-2"],
  ["?flag&code=a%20b%2Fc+d", "a b%2Fc+d"],
  ["?code=100%", "100%"],
  ["?other=1", "undefined"],
])("the key of %s is %p", (query, value) => {
  expect(extractParamFromUrl(PROD_URL + query, "code")).toBe(value);
});

test("a specialty's address is made of slugs", () => {
  expect(constructSpecialtyUrl("Rahim Yar Khan", "Skin Specialist")).toMatch(
    /\/pakistan\/rahim-yar-khan\/skin-specialist$/,
  );
  expect(constructSpecialtyUrl("", "Dentist")).toBe("");
});

test("a feedback push links by appointment id, else by hash", () => {
  const push = { type: "Feedback", apptHash: "abc" };
  expect(getNotificationUrl({ ...push, appointmentId: "7" })).toBe(`${PROD_URL}feedback/7`);
  expect(getNotificationUrl(push)).toBe(`${PROD_URL}f/appointment_feedback/abc`);
});

test("a claim push carries its two addresses as one path segment each", () => {
  const path = getNotificationUrl({ type: "claimDetail", claim_id: "42" })?.slice(PROD_URL.length);
  // Splitting comes before decoding, since the slashes inside the two addresses are escaped and
  // must not count as separators.
  expect(path?.split("/").map(decodeURIComponent)).toEqual([
    "claims",
    "42",
    `${HV_BASE_URL_VERSION_FIVE}claims/?id=42`,
    `${HV_BASE_URL_VERSION_FIVE}claims/attachments?id=42`,
  ]);
});
