/*
 * Gathers feedback helpers in one plain object. The render methods return elements for the caller
 * to place in its own tree, whereas the toast methods act at once through showToast and need no
 * place in it. Helpers that take a visible flag return null when it is false, which unmounts the
 * loader or card.
 */
import { Pulse } from "./animations/Pulse";
import { BarLoader } from "./feedback/BarLoader";
import { BlockingLoader } from "./feedback/BlockingLoader";
import { ErrorCard } from "./feedback/ErrorCard";
import { ListLoader } from "./feedback/ListLoader";
import { showToast } from "./feedback/toasts";
import { ClassicColors } from "./tokens/ClassicColors";

const GENDERS = ["Male", "Female"];
const NEITHER_GENDER = -2;

/** The app's standard loaders, error card and toasts. The toasts can be raised from anywhere. */
export const HVBaseComponent = {
  renderLoader: () => <ListLoader />,
  renderCustomLoaderWithDotInside: (color = ClassicColors.app_orange) => <Pulse size={8} color={color} />,
  renderLoaderWithText: (text: string, visible: boolean) => (visible ? <BlockingLoader text={text} /> : null),
  renderBarLoader: (visible: boolean) => (visible ? <BarLoader /> : null),
  renderErrorCard: (message: string | null | undefined, visible: boolean) =>
    visible ? <ErrorCard message={message} /> : null,
  renderSuccessToast: (title?: string | null) => showToast("success", title ?? ""),
  renderErrorToast: (title?: string | null) => showToast("error", title ?? ""),

  /** The position of a gender in the male/female switch. */
  getSelectedIndex(gender?: string | null) {
    // A missing or empty gender gives undefined, meaning no choice yet. Matching is
    // case-sensitive: "Female" gives 1, while "female" or any other text gives -2, which is no
    // position in the list.
    if (!gender) return undefined;
    return GENDERS.includes(gender) ? GENDERS.indexOf(gender) : NEITHER_GENDER;
  },
};
