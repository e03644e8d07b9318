/*
 * Covers a text that is shared and a sheet that fails, where the error's own message becomes the
 * alert's title.
 */
import { Share } from "react-native";

import { phone } from "@test/phone";

import { onShare } from "./share";

test("a share sheet that cannot open says why", async () => {
  await onShare("Read this");
  expect(phone.shared).toEqual([{ message: "Read this" }]);

  jest.spyOn(Share, "share").mockRejectedValueOnce(new Error("No app can share this"));
  await onShare("Read this");
  expect(phone.alerts).toMatchObject([{ title: "No app can share this" }]);
});
