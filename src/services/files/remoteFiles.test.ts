import * as files from "@platform/files";

import { fileKindOf } from "./fileKind";
import { copyToCache } from "./remoteFiles";

test("a copy that arrives late is discarded, and leaves the next one alone", async () => {
  const arrivals: (() => void)[] = [];
  const download = jest
    .spyOn(files, "downloadToCache")
    .mockImplementation(({ url }) => new Promise((resolve) => arrivals.push(() => resolve(`/cache/${url}`))));
  const discard = jest.spyOn(files, "discardFile");

  const [closed, shown] = ["closed", "shown"].map((url) =>
    copyToCache({ url, kind: fileKindOf("pdf"), prefix: "record" }),
  );
  arrivals.reverse().forEach((arrive) => arrive());
  expect(await Promise.all([closed, shown])).toEqual(["/cache/closed", "/cache/shown"]);
  expect(discard.mock.calls).toEqual([["/cache/closed"]]);
  expect(download.mock.calls.map(([{ name }]) => name)).toEqual(["record1.pdf", "record2.pdf"]);
});
