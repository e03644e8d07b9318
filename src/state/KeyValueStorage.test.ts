import { storage } from "@platform/storage";

import { getData, getDataOrNull, multiGetData, removeMultipleKeys, setData } from "./KeyValueStorage";

test("values are kept as JSON, and an absent key reads as null", async () => {
  await setData("CLAIM_ID", "42");
  expect(await getData("CLAIM_ID")).toBe("42");
  expect(await multiGetData(["CLAIM_ID", "fcmToken"])).toEqual([
    ["CLAIM_ID", '"42"'],
    ["fcmToken", null],
  ]);
});

test("a damaged value fails the read without revealing its text", async () => {
  await storage.setItem("user", '{"token":"abc');
  await expect(getData("user")).rejects.toBeNull();
  expect(await getDataOrNull("user")).toBeNull();
});

test("one failed removal is reported and does not stop the others", async () => {
  await setData("CLAIM_ID", "42");
  jest.spyOn(storage, "removeItem").mockRejectedValueOnce(new Error("Locked"));
  expect(await removeMultipleKeys(["user", "CLAIM_ID"])).toBe(false);
  expect(await getData("CLAIM_ID")).toBeNull();
});
