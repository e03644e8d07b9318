import { launchAddress } from "../browser/launchAddress.web";
import { settings } from "../settings";
import * as sandbox from "./sandbox";
import type { DynamicLinks } from "./types";

export const { getLaunchDynamicLink, onDynamicLink, buildShortLink }: DynamicLinks = {
  ...sandbox,
  // The sandbox's short links redirect to the page itself.
  getLaunchDynamicLink: async () =>
    launchAddress.startsWith("?invitedBy=") ? settings.PROD_URL + launchAddress : sandbox.getLaunchDynamicLink(),
};
