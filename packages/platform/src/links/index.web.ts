import { showNotice } from "../browser/banner.web";
import { launchAddress } from "../browser/launchAddress.web";
import { createEmitter } from "../emitter";
import { deviceEvents, launchEvent, report } from "../sandbox/device";
import { settings } from "../settings";
import type { Links } from "./types";

/** The sandbox's outside addresses are invented, so leaving the page is offered, not done. */
async function open(url: string) {
  if (!URL.canParse(url)) throw new Error(`Could not open URL '${url}'`);
  report({ opened: [url] });
  const visit = { text: "Visit", onPress: () => window.open(url, "_blank", "noopener") };
  showNotice({ from: "Opened outside the app", text: url, action: /^https?:/.test(url) ? visit : undefined });
}

/** A path stands for the same path on the web site. */
const complete = (link: string | undefined) => (link?.startsWith("/") ? settings.PROD_URL + link.slice(1) : link);

const ownLinks = createEmitter<string>();
const onLinkFromOutside = deviceEvents(({ link }) => complete(link));

export const { openLink, openInChrome, getLaunchLink, onLink }: Links = {
  // A phone hands a link of the app's own scheme straight back to the app.
  openLink: async (url) => (url.startsWith("heliva://") ? ownLinks.emit(url) : open(url)),
  openInChrome: open,
  getLaunchLink: async () => complete(launchAddress ? `/${launchAddress}` : (await launchEvent())?.link) ?? null,
  onLink(listener) {
    const subscriptions = [ownLinks.subscribe(listener), onLinkFromOutside(listener)];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  },
};
