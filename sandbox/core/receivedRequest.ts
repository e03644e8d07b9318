/** A request as it arrived. */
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

export async function receive(request: Request): Promise<ReceivedRequest> {
  const type = request.headers.get("content-type") ?? "";
  // Some endpoints are sent JSON labelled as multipart; only a real form has a boundary.
  const isForm = type.includes("boundary=") || type.includes("x-www-form-urlencoded");
  return {
    method: request.method,
    url: request.url.replace(/^\w+:\/\/[^/]+/, ""),
    headers: Object.fromEntries(request.headers),
    fields: isForm ? fieldsOf(await request.formData()) : [],
    json: isForm ? undefined : parseJson(await request.text()),
  };
}
