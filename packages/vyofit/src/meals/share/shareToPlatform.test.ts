/*
 * Drives shareToPlatform against a mocked share library and a fake phone, and checks which status
 * each kind of failure ends in. The failures are queued for one call only, so each case must
 * really reach the call it queues for.
 */
import Share from "react-native-share";

import { phone } from "@test/phone";

import { shareToPlatform } from "./shareToPlatform";

const share = (platform: string) => shareToPlatform(platform, "file:///card.jpg", "Lunch");
/**
 * Reads as a cancel and as a missing app alike, so the platform alone decides: WhatsApp ends as
 * cancelled, Facebook as unavailable.
 */
const BOTH = new Error("not installed, so cancelled");

test.each([
  ["whatsapp", BOTH, "cancelled"],
  ["facebook", BOTH, "unavailable"],
  ["facebook", { error: { code: "E_USER_CANCELLED" } }, "cancelled"],
  ["whatsapp", { error: { code: "E_ACTIVITY_NOT_FOUND" } }, "unavailable"],
] as const)("%s failing with %p ends as %s", async (platform, failure, status) => {
  jest.mocked(Share.shareSingle).mockRejectedValueOnce(failure);
  expect(await share(platform)).toMatchObject({ status });
});

test.each([
  [{}, "cancelled"],
  [new Error("dismissed"), "cancelled"],
  [new Error("No space left"), "error"],
])("any other failure opens the system's sheet, where %p ends as %s", async (failure, status) => {
  // Must be neither a cancel nor a missing app, or the sheet would not open and the second
  // rejection would stay queued.
  jest.mocked(Share.shareSingle).mockRejectedValueOnce(new Error("Odd"));
  jest.mocked(Share.open).mockRejectedValueOnce(failure);
  expect(await share("facebook")).toMatchObject({ status });
});

test("a platform that is not known is an error", async () => {
  expect(await share("pigeon")).toEqual({ status: "error", platform: "pigeon", error: "Unknown platform" });
});

test("the business edition stands for WhatsApp, and a missing app opens its store page", async () => {
  // With only this package present, WhatsApp passes the check through its second package, while
  // Instagram fails it and is never shared to.
  phone.installedApps = ["com.whatsapp.w4b"];
  await share("whatsapp");
  await share("instagram");
  expect(phone.shared).toEqual([
    { app: "whatsapp", file: "file:///card.jpg", mime: "image/jpeg", subject: "Share Meal", message: "Lunch" },
  ]);
  expect(phone.opened).toEqual([expect.stringMatching(/\/store\/apps\/details\?id=com\.instagram\.android$/)]);
});
