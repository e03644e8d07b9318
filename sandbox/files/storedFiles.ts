import { type Api, respond } from "../core/api";
import type { Call } from "../core/call";
import { newKey } from "../core/ids";
import { fail } from "../core/refusals";
import type { Paper } from "../papers/paper";
import { MIME_TYPES, type PaperFormat, respondWithPaper } from "../papers/respond";

/** A file that is served without a token, at an address that its key makes unguessable. */
export interface StoredFile {
  key: string;
  name: string;
  type: string;
}

const EXTENSIONS: Partial<Record<string, string>> = {
  "application/pdf": "pdf",
  "image/png": "png",
  "image/jpeg": "jpg",
  "image/webp": "webp",
};

/** Each upload's bytes in Base64, by its key. */
export const noFiles = (): Partial<Record<string, string>> => ({});

/** Keeps every file of one field of the request. */
export function storeUploads({ uploads, world }: Call, field: string): StoredFile[] {
  const files = uploads.filter((upload) => upload.field === field);
  if (files.some(({ type }) => !EXTENSIONS[type])) fail(422, "Only pictures and PDF files can be uploaded.");
  return files.map(({ name, type, content }) => {
    const key = newKey();
    world.files[key] = content;
    return { key, name, type };
  });
}

export const storeUpload = (call: Call, field: string) =>
  storeUploads(call, field)[0] ?? fail(422, `The ${field} field must be a file.`);

const PAPER = "paper-";

/** A file that is drawn when it is asked for, so that seeding a world costs nothing. */
export const paperFile = (paper: Paper, format: PaperFormat): StoredFile => ({
  key: PAPER + Buffer.from(JSON.stringify(paper)).toString("base64url"),
  name: `${paper.title}.${format}`,
  type: MIME_TYPES[format],
});

export const fileUrl = (origin: string, { key, type }: StoredFile) =>
  `${origin}/files/stored/${key}.${EXTENSIONS[type]}`;

export function fileRoutes(api: Api) {
  api.get("files/stored/:file", (call) => {
    const [key = "", extension] = call.required("file").split(".");
    if (key.startsWith(PAPER))
      return respondWithPaper(
        JSON.parse(Buffer.from(key.slice(PAPER.length), "base64url").toString()),
        extension === "pdf" ? "pdf" : "png",
      );
    const type = Object.keys(EXTENSIONS).find((known) => EXTENSIONS[known] === extension);
    const content = call.world.files[key];
    return content === undefined || !type
      ? fail(404, "File not found.")
      : respond(new Uint8Array(Buffer.from(content, "base64")), type);
  });
}
