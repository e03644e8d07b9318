import type { Call } from "./call";

/** Answers with a JSON body, or with a whole `Response` for pages, files and redirects. */
export type Handler = (call: Call) => object | Promise<object>;

/** Registers a handler. The path has no leading or trailing slash, and may hold `:params` and a final `*`. */
type Register = (path: string, handler: Handler) => void;

export type Api = Record<"get" | "post" | "put" | "delete", Register>;

export const respond = (body: string | Uint8Array<ArrayBuffer>, type: string) =>
  new Response(body, { headers: { "content-type": type } });

export const redirect = (location: string) => new Response(null, { status: 302, headers: { location } });
