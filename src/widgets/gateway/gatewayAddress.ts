import { isBackEndAddress } from "@/api/core/bases";
import { tokenHeader, type Token } from "@/api/core/headers";
import { log } from "@platform/log";

/**
 * Adds a query parameter that a web address lacks, ahead of its fragment. The value goes in as it is.
 * Any other kind of address stays untouched: a data address would take the parameter for part of its page.
 */
export function withParam(url: string, name: string, value: string | number | boolean) {
  const [page = "", ...fragment] = url.split("#");
  if (!/^https?:/i.test(page) || new RegExp(`[?&]${name}=`).test(page)) return url;
  return [`${page}${page.includes("?") ? "&" : "?"}${name}=${value}`, ...fragment].join("#");
}

export const withWallet = (url: string, walletUsage: boolean) =>
  walletUsage ? withParam(url, "use_wallet", true) : url;

/** Only our own back end gets to see the token. */
export const gatewayHeaders = (url: string, token: Token): Record<string, string> => ({
  "Content-Type": "application/json",
  Accept: "application/json",
  ...(token && isBackEndAddress(url) && { Authorization: `Bearer ${token}`, ...tokenHeader(token) }),
});

const escapeByte = (byte: string) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`;
const decodeBase64 = (text: string) => decodeURIComponent(Array.from(atob(text), escapeByte).join(""));

function after(text: string, separator: string) {
  const position = text.indexOf(separator);
  return position < 0 ? undefined : text.slice(position + separator.length);
}

/** The page that an HTML data address carries; empty for any other address, and for one that cannot be read. */
export function extractHtmlFromDataUrl(url: string) {
  if (!url.startsWith("data:text/html")) return "";
  try {
    const base64 = after(url, "base64,");
    return base64 === undefined ? decodeURIComponent(after(url, ",") ?? "") : decodeBase64(base64);
  } catch (error) {
    log.debug("Error processing HTML content:", error);
    return "";
  }
}
