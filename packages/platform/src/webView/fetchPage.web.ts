/*
 * Gets what a frame can show for an address: HTML, a PDF, or the target of a redirect, which the
 * caller has to follow. Blank and data addresses, and those that do not begin with the sandbox's
 * origin, are answered without a request to the sandbox.
 */
import { element } from "../browser/dom.web";
import { REDIRECT_HEADER } from "../sandbox/protocol";
import { sandboxOrigin } from "../settings/sandboxOrigin";

export interface PageRequest {
  url: string;
  headers?: Record<string, string>;
  body?: string;
  isPressed?: boolean;
}

export type Page = { url: string; html: string } | { url: string; pdf: Blob };

/** A page from elsewhere can be neither read nor watched from here, so only its address is shown. */
function outsidePage(url: string) {
  const text = element("p", {}, "On a phone, this page would show ", element("strong", {}, url));
  text.style.cssText = "margin:96px 32px;font:15px/22px system-ui;color:#555;text-align:center;overflow-wrap:anywhere";
  return text.outerHTML;
}

export async function fetchPage({ url, headers, body }: PageRequest): Promise<Page | { redirect: string }> {
  if (url === "about:blank") return { url, html: "" };
  if (url.startsWith("data:")) return { url, html: await (await fetch(url)).text() };
  if (!url.startsWith(sandboxOrigin)) return { url, html: outsidePage(url) };

  // A script's fetch does not reveal where a redirect leads, so this header asks the sandbox to
  // name the target in its reply.
  const reply = await fetch(url, {
    headers: { ...headers, [REDIRECT_HEADER]: "reveal" },
    ...(body !== undefined && { method: "POST", body: new URLSearchParams(body) }),
  });
  const redirect = reply.headers.get(REDIRECT_HEADER);
  if (redirect) return { redirect: new URL(redirect, url).href };

  // Lower error statuses, such as 404, still show the page that came with them.
  if (reply.status >= 500) throw new Error(`HTTP ${reply.status}`);

  const type = reply.headers.get("content-type") ?? "";
  if (type === "application/pdf") return { url, pdf: await reply.blob() };
  if (type.startsWith("image/")) return { url, html: element("img", { src: url, alt: "" }).outerHTML };
  return { url, html: await reply.text() };
}
