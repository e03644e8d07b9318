/*
 * Checks what becomes of a file that arrives too late: a cached copy that a newer one has
 * replaced, and a saved download whose user has gone. The platform's file functions are mocked, so
 * that each test decides what happens before a transfer ends.
 */
import { setImmediate as nextTurn } from "node:timers/promises";

import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import * as files from "@platform/files";
import { phone } from "@test/phone";

import { signOutUser } from "../account/signOutUser";
import { fileKindOf } from "./fileKind";
import { copyToCache, saveRemoteFile } from "./remoteFiles";

test("a copy that arrives late is discarded, and leaves the next one alone", async () => {
  const arrivals: (() => void)[] = [];
  const download = jest
    .spyOn(files, "downloadToCache")
    .mockImplementation(({ url }) => new Promise((resolve) => arrivals.push(() => resolve(`/cache/${url}`))));
  const discard = jest.spyOn(files, "discardFile");

  const [closed, shown] = ["closed", "shown"].map((url) =>
    copyToCache({ url, kind: fileKindOf("pdf"), prefix: "record" }),
  );
  // The newer copy arrives first. The older one is discarded once its own download resolves, and
  // its caller still gets its path.
  arrivals.reverse().forEach((arrive) => arrive());
  expect(await Promise.all([closed, shown])).toEqual(["/cache/closed", "/cache/shown"]);
  expect(discard.mock.calls).toEqual([["/cache/closed"]]);
  expect(download.mock.calls.map(([{ name }]) => name)).toEqual(["record1.pdf", "record2.pdf"]);
});

test("a download that ends after its user has signed out is not offered to the next", async () => {
  store.dispatch(setUser({ ID: 1, token: "a" }));
  jest.spyOn(files, "saveToDownloads").mockImplementation(async () => {
    // Signing out within the save puts it after `saveRemoteFile` has noted its user, and before it
    // checks them again.
    await signOutUser();
    return "/files/record.pdf";
  });
  await saveRemoteFile({ url: "record", kind: fileKindOf("pdf"), prefix: "record" }, { name: "Downloads" });
  // The announcement is not awaited by `saveRemoteFile`, so one that was wrongly made needs this
  // turn to reach the tray.
  await nextTurn();
  expect([...phone.tray]).toEqual([]);
});
