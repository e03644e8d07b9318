import type { LocalFile } from "../files/types";

/** The file is the app's own copy, so it can still be uploaded later. */
export interface PickedFile extends LocalFile {
  /** In bytes. */
  size: number;
}

export interface PictureOptions {
  /** Larger pictures are scaled down to fit a square of this side. */
  maxSide?: number;
  /** From 0 to 1. */
  quality?: number;
}

export class CameraPermissionError extends Error {
  constructor() {
    super("User did not grant camera permission.");
  }
}

/** Some of the files that the user picked can't be read, or are empty. */
export class UnreadableError extends Error {
  constructor(
    readonly others: PickedFile[],
    cause: unknown,
  ) {
    super("A picked file can't be read.", { cause });
  }
}

/** Cancelling gives an empty list, or no photo. A list fails with an `UnreadableError` when one of its files can't be read. */
export interface Pickers {
  /** A browser lets the user pick more than `limit`. */
  pickPictures: (options?: PictureOptions & { limit?: number }) => Promise<PickedFile[]>;
  /** Asks for the camera permission, and fails with a `CameraPermissionError` without it. */
  takePhoto: (options?: PictureOptions) => Promise<PickedFile | undefined>;
  pickDocuments: (options: { mime: string; multiple?: boolean }) => Promise<PickedFile[]>;
}
