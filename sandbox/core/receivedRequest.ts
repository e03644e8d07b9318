export interface ReceivedRequest {
  method: string;
  /** Path and query, untouched. */
  url: string;
  headers: Record<string, string>;
  /** The form's fields in the order sent; a file stands as its name. */
  fields: [string, string][];
  json: unknown;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function fieldsOf(form: unknown): [string, string][] {
  if (!(form instanceof FormData)) return [];
  return [...form].map(([name, value]) => [name, typeof value === "string" ? value : value.name]);
}

export interface Upload {
  field: string;
  name: string;
  type: string;
  /** In Base64, so that the world stays plain JSON. */
  content: string;
}

const uploads = new WeakMap<ReceivedRequest, Upload[]>();

/** Kept beside the request, whose log would otherwise hold every file's bytes. */
export const uploadsOf = (request: ReceivedRequest) => uploads.get(request) ?? [];

async function filesOf(form: unknown) {
  const files: Upload[] = [];
  for (const [field, value] of form instanceof FormData ? form : []) {
    if (typeof value === "string") continue;
    const content = Buffer.from(await value.arrayBuffer()).toString("base64");
    files.push({ field, name: value.name, type: value.type, content });
  }
  return files;
}

export async function receive(request: Request): Promise<ReceivedRequest> {
  const type = request.headers.get("content-type") ?? "";
  // Some endpoints are sent JSON labelled as multipart; only a real form has a boundary.
  const isForm = type.includes("boundary=") || type.includes("x-www-form-urlencoded");
  const form = isForm ? await request.formData() : undefined;
  const received = {
    method: request.method,
    url: request.url.replace(/^\w+:\/\/[^/]+/, ""),
    headers: Object.fromEntries(request.headers),
    fields: fieldsOf(form),
    json: isForm ? undefined : parseJson(await request.text()),
  };
  uploads.set(received, await filesOf(form));
  return received;
}
