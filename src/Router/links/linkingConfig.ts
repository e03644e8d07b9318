import { getNotificationUrl } from "@/services/addresses/notificationUrl";
import { getLaunchLink } from "@platform/links";
import { push } from "@platform/push";

import { resolveLink } from "./resolveLink";

/** The router reads links itself: the navigation library would put any text of a link into a route's params. */
export const linkingConfig = {
  /** The link that launched the app, or the one that stands for the tapped push that did. */
  getInitialURL: async () => (await getLaunchLink()) ?? getNotificationUrl((await push.getLaunchMessage())?.data),
  resolve: resolveLink,
};
