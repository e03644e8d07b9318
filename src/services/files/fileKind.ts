const PICTURE_TYPES = new Map([
  ["png", "image/png"],
  ["jpg", "image/jpeg"],
  ["jpeg", "image/jpeg"],
  ["webp", "image/webp"],
  ["gif", "image/gif"],
]);

export interface FileKind {
  ext: string;
  mime: string;
  isPdf: boolean;
}

/** Whatever is not a known kind of picture counts as a PDF. */
export function fileKindOf(extension: string): FileKind {
  const mime = PICTURE_TYPES.get(extension);
  return mime ? { ext: extension, mime, isPdf: false } : { ext: "pdf", mime: "application/pdf", isPdf: true };
}

/** An extension that no known kind of picture has counts as a JPEG's. */
export const pictureKindOf = (extension: string) => fileKindOf(PICTURE_TYPES.has(extension) ? extension : "jpg");

/** Any type that is not a PDF's counts as a picture's. */
export const fileKindOfType = (mime: string | undefined) =>
  fileKindOf(mime === "application/pdf" ? "pdf" : ([...PICTURE_TYPES].find(([, type]) => type === mime)?.[0] ?? "jpg"));

/** In lower case; empty when the last part of the path has none. */
export const extensionOf = (address: string) => /^[^?#]*\.(\w+)(?:[?#]|$)/.exec(address)?.[1]?.toLowerCase() ?? "";
