import { applicationId } from "expo-application";

import { getLaunchLink, onLink } from "../links";
import { settings } from "../settings";
import type { DynamicLinks } from "./types";

/** A short link names its target in the query key "link", or redirects to it. */
async function expand(url: string | null) {
  if (!url?.startsWith(settings.SHORT_LINK_URL)) return null;
  const target = new URL(url).searchParams.get("link") ?? (await fetch(url, { method: "HEAD" })).url;
  return target === url ? null : target;
}

export const { getLaunchDynamicLink, onDynamicLink, buildShortLink }: DynamicLinks = {
  getLaunchDynamicLink: async () => expand(await getLaunchLink()),
  // The link names its target itself, so no service has to shorten or keep it.
  buildShortLink: async (link, { fallbackUrl }) =>
    `${settings.SHORT_LINK_URL}?${new URLSearchParams({ link, apn: applicationId ?? "", afl: fallbackUrl })}`,
  onDynamicLink: (listener) =>
    onLink(async (url) => {
      const target = await expand(url).catch(() => null);
      if (target) listener(target);
    }),
};
