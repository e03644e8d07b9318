import { openLink } from "../links";
import { log } from "../log";

const OTHER_APPS = /^(?!(https?|about|data|blob|javascript):)[a-z][a-z\d+.-]*:/i;

const THIS_APP = /^(heliva|vyofit):/i;

/** The page that an "intent:" address, such as a bank's "open in the app", names for phones without its app. */
const FALLBACK_PAGE = /;S\.browser_fallback_url=(https?(?::|%3A)[^;]*)/i;

/**
 * Opens an address that no web view can show, such as a phone number's, and tells whether it is one. Into this app itself
 * only a press leads: a page's script must not take the patient to another screen.
 */
export function openInOtherApp(url: string, isPressed = false, loadInstead?: (page: string) => void) {
  if (!OTHER_APPS.test(url)) return false;
  if (isPressed || !THIS_APP.test(url))
    openLink(url).catch((error: unknown) => {
      log.warn("No app opens this link:", error);
      const page = FALLBACK_PAGE.exec(url)?.[1];
      if (page) loadInstead?.(decodeURIComponent(page));
    });
  return true;
}
