import { UnreadableError, type PickedFile } from "./types";

/** Reads one after the other: several pictures at full size would not fit into a small phone's memory. */
export async function readEach<Picture>(pictures: Picture[], read: (picture: Picture) => Promise<PickedFile>) {
  const files: PickedFile[] = [];
  const failures: unknown[] = [];
  for (const picture of pictures)
    await read(picture).then(
      (file) => files.push(file),
      (failure) => failures.push(failure),
    );
  if (failures.length > 0) throw new UnreadableError(files, failures[0]);
  return files;
}
