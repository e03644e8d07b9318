/*
 * Shows notifications in the browser as cards among the banners. The map holds the card now on
 * show for each id, so that adding an entry replaces the one with the same id and removing an
 * unknown id does nothing.
 */
import { banners } from "./banner.web";
import { button, element } from "./dom.web";

interface TrayEntry {
  id: string;
  title?: string;
  body?: string;
  picture?: string;
  actions?: { text: string; onPress: () => void }[];
  onPress: () => void;
  /** Without it the entry cannot be dismissed. */
  onDismiss?: () => void;
}

const cards = new Map<string, HTMLElement>();

/** Android draws a notification's markup; here only its text is kept. */
const plain = (markup = "") => new DOMParser().parseFromString(markup, "text/html").body.textContent;

export function removeFromTray(id: string) {
  cards.get(id)?.remove();
  cards.delete(id);
}

export function addToTray({ id, title, body, picture, actions = [], onPress, onDismiss }: TrayEntry) {
  // Only the dismiss button comes through here. Pressing the content or an action leaves the card
  // up unless the caller removes it.
  const dismiss = () => {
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
  // Must come before the map is overwritten, or the old card would stay on the page with nothing
  // left to remove it by.
  removeFromTray(id);
  cards.set(id, card);
  banners.prepend(card);
}
