/*
 * Keeps a strip along the top of the page, into which `showNotice` puts its cards and other
 * modules can put theirs through `banners`. At most one notice is in the strip at a time; a new
 * one removes the one before and leaves other children alone.
 */
import { addStyles, button, element } from "./dom.web";

// The z-index is the highest that a 32-bit integer holds, yet a dialog opened with `showModal`
// still covers the strip. The strip itself lets presses through; notifications and buttons turn
// them back on for themselves.
addStyles(`
  .system-banners { position: fixed; inset: 6px 8px auto; z-index: 2147483647; display: grid; gap: 6px;
    max-width: 420px; margin: auto; pointer-events: none; font: 13px/18px Roboto, system-ui, sans-serif; }
  .system-banner { display: flex; flex-wrap: wrap; gap: 0 8px; align-items: center; padding: 8px 14px;
    border-radius: 18px; color: #f4f4f6; background: #25272e; box-shadow: 0 4px 16px #0004; overflow-wrap: anywhere; }
  .system-banner.notification { align-items: start; padding-right: 4px; pointer-events: auto; }
  .system-banner .content { flex: 1 1 50%; display: grid; min-width: 0; padding: 0; border-radius: 0; text-align: left;
    color: inherit; font-weight: 400; }
  .system-banner .content span { max-height: 54px; overflow: hidden; }
  .system-banner small { color: #b9bdc9; font-size: 11px; }
  .system-banner img { width: 100%; max-height: 140px; margin-top: 6px; border-radius: 10px; object-fit: cover; }
  .system-banner .actions { flex-basis: 100%; margin-left: -12px; }
  .system-banner button { min-height: 36px; padding: 0 12px; border: 0; border-radius: 18px; color: #a8c7fa;
    background: none; font: inherit; font-weight: 600; cursor: pointer; pointer-events: auto; }
  .system-banner.folded { display: none; }
  .system-banners > button { order: -1; justify-self: center; margin-top: -6px; padding: 0 10px; border: 0;
    border-radius: 0 0 10px 10px; color: #f4f4f6; background: #25272e; font: inherit; font-size: 11px;
    cursor: pointer; pointer-events: auto; }
`);

/** The top of the screen, where notices and notifications appear. */
export const banners = element("aside", { className: "system-banners", ariaLabel: "System", ariaLive: "polite" });
// Runs on import, so the body has to exist by then. A live region should be in the page before its
// content changes, or the change may not be read out.
document.body.append(banners);

interface Notice {
  /** The app or service that it comes from. */
  from: string;
  text: string;
  /**
   * A press runs `onPress` and leaves the notice up.
   */
  action?: { text: string; onPress: () => void };
  ms?: number;
}

/**
 * Still set after the notice has hidden; removing an element twice does no harm.
 */
let shownNotice: HTMLElement | undefined;

/** Shows what another app would be doing on a phone. Presses go through it, to the app beneath. Returns what hides it. */
export function showNotice({ from, text, action, ms = 4000 }: Notice) {
  const notice = element(
    "div",
    { className: "system-banner" },
    element("div", { className: "content" }, element("small", {}, from), element("span", {}, text)),
    action && button(action.text, action.onPress),
  );
  shownNotice?.remove();
  shownNotice = notice;
  banners.append(notice);
  // Tied to this one notice, so its timer cannot take down a newer one.
  const hide = () => notice.remove();
  setTimeout(hide, ms);
  return hide;
}
