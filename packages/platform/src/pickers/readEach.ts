import { UnreadableError, type PickedFile } from "./types";

/** Reads one after the other: several pictures at full size would not fit into a small phone's memory. */
export async function readEach<Source>(sources: Source[], read: (source: Source) => Promise<PickedFile>) {
  const files: PickedFile[] = [];
  const failures: unknown[] = [];
  for (const source of sources) {
    try {
      const file = await read(source);
      if (file.size === 0) throw new Error("The file is empty.");
      files.push(file);
    } catch (failure) {
      failures.push(failure);
    }
  }
  if (failures.length > 0) throw new UnreadableError(files, failures[0]);
  return files;
}
