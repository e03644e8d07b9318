import { openLink } from "../links";
import { log } from "../log";

const OTHER_APPS = /^(?!(https?|about|data|blob|javascript):)[a-z][a-z\d+.-]*:/i;

/** Opens an address that no web view can show, such as a phone number's, and tells whether it is one. */
export function openInOtherApp(url: string) {
  if (!OTHER_APPS.test(url)) return false;
  openLink(url).catch((error: unknown) => log.warn("No app opens this link:", error));
  return true;
}
