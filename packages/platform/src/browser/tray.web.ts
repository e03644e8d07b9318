/*
 * Shows notifications as cards in the banner strip. A new card stays in view for a while, then
 * folds; it remains in `cards`, and the handle counts it and can bring it back. Changes to the map
 * or to a card's folding are followed by `updateHandle`, which keeps that count right.
 */
import { banners } from "./banner.web";
import { button, element } from "./dom.web";

interface TrayEntry {
  /**
   * An entry with an id already in the tray replaces the earlier one.
   */
  id: string;
  title?: string;
  body?: string;
  picture?: string;
  actions?: { text: string; onPress: () => void }[];
  /**
   * A press leaves the entry in the tray until `removeFromTray` is called.
   */
  onPress: () => void;
  /** A ringing entry stays in view. */
  loopSound?: boolean;
  /** Without it the entry cannot be dismissed. */
  onDismiss?: () => void;
}

const HEADS_UP_MS = 6000;

const cards = new Map<string, HTMLElement>();
const isFolded = (card: HTMLElement) => card.classList.contains("folded");

/** Stands for the status bar's icons: it counts the entries that have slid away, and brings them back. */
const handle = button("", () => cards.forEach(showForAWhile));

function updateHandle() {
  // Cards in view are left out: with three cards, one of them in view, the handle reads "2
  // notifications".
  const count = [...cards.values()].filter(isFolded).length;
  handle.textContent = count === 1 ? "1 notification" : `${count} notifications`;
  if (count > 0) banners.append(handle);
  else handle.remove();
}

function showForAWhile(card: HTMLElement) {
  const setFolded = (folded: boolean) => {
    card.classList.toggle("folded", folded);
    updateHandle();
  };
  setFolded(false);
  // The timer is not cleared on removal; for a card that is gone it toggles a class and counts
  // again, to no effect.
  if (!card.dataset.ringing) setTimeout(() => setFolded(true), HEADS_UP_MS);
}

/** Android draws a notification's markup; here only its text is kept. */
const plain = (markup = "") => new DOMParser().parseFromString(markup, "text/html").body.textContent;

export function removeFromTray(id: string) {
  cards.get(id)?.remove();
  cards.delete(id);
  updateHandle();
}

export function addToTray({ id, title, body, picture, actions = [], loopSound, onPress, onDismiss }: TrayEntry) {
  const dismiss = () => {
    // Goes first, so that `onDismiss` can add an entry with the same id without losing it.
    removeFromTray(id);
    onDismiss?.();
  };
  const card = element(
    "div",
    { className: "system-banner notification", role: "group", ariaLabel: "Notification" },
    element(
      "button",
      { className: "content", onclick: onPress },
      element("small", { ariaHidden: "true" }, "Heliva · now"),
      element("strong", {}, plain(title)),
      element("span", {}, plain(body)),
      picture && element("img", { src: picture, alt: "" }),
    ),
    onDismiss && element("button", { ariaLabel: "Dismiss notification", onclick: dismiss }, "×"),
    element("div", { className: "actions" }, ...actions.map((action) => button(plain(action.text), action.onPress))),
  );
  // Has to be read before the removal, which drops it from the map.
  const earlier = cards.get(id);
  removeFromTray(id);
  cards.set(id, card);
  banners.prepend(card);
  // Must be set before `showForAWhile`, which reads it to decide whether the card folds.
  if (loopSound) card.dataset.ringing = "true";
  // An entry that cannot be dismissed and has folded stays folded when updated, so repeated
  // updates do not slide into view each time.
  const isQuietUpdate = !onDismiss && earlier && isFolded(earlier);
  if (isQuietUpdate) card.classList.add("folded");
  else showForAWhile(card);
  // Needed for a card that was added folded, which `showForAWhile` has not counted.
  updateHandle();
}
