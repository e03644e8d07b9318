/*
 * Links a brand's wearable through web pages. The member first asks for an address with their
 * token; a new key in it then stands for the member and the brand. Opening the address shows the
 * question, and sending its form uses up the key, pairs the device and leads to the closing page.
 * The pending link is kept on the member between these steps.
 */
import { html } from "hono/html";

import { type Api, redirect } from "../../core/api";
import type { Call } from "../../core/call";
import { newKey } from "../../core/ids";
import { fail } from "../../core/refusals";
import { noticePage, page } from "../../payments/gateway/pages";
import { done, FIT_API, memberOf } from "../member";
import { PROVIDERS } from "./catalogue";
import { deviceName, markSynced, pair } from "./wearable";

const PAGES = "brand-link";

/** A brand's pages get no token: the key in their address says whose link this is, and serves once. */
function linkOf(call: Call) {
  // A member with no pending link has no key to compare, so they are not matched.
  const member = call.world.fitness.members.find(({ brandLink }) => brandLink?.key === call.required("key"));
  return member?.brandLink && { member, slug: member.brandLink.slug };
}

/**
 * Shown for a key that was used, replaced or never given out, without telling these apart.
 */
const expired = () => noticePage("This link has expired", "Go back to Heliva and choose your brand again.");

/** The pages on which a wearable's maker asks its user to share their data. */
export function brandPageRoutes(api: Api) {
  api.get(`${FIT_API}/provider/integration-url`, (call) => {
    const member = memberOf(call);
    const { slug } =
      PROVIDERS.find((provider) => provider.slug === call.required("slug") && !provider.comingSoon) ??
      fail(404, "This brand is not offered.");
    // A member has one pending link at a time, so asking again, even for the same brand, ends the
    // earlier address.
    member.brandLink = { key: newKey(), slug };
    return done({ path: `${call.origin}/${PAGES}/ask/${member.brandLink.key}` });
  });

  // Only reads the link, so the page can be reloaded before the member decides.
  api.get(`${PAGES}/ask/:key`, (call) => {
    const link = linkOf(call);
    if (!link) return expired();
    return page(
      html`<section class="notice">
        <h1>Share your ${deviceName(link.slug)} data with Heliva?</h1>
        <p>Heliva will see your activity, heart rate and sleep. This is a test page: no real account is linked.</p>
        <form method="post" action="${call.url.href}"><button class="primary">Allow</button></form>
        <a href="${call.origin}/${PAGES}/declined">Deny</a>
      </section>`,
      deviceName(link.slug),
    );
  });

  // The form posts to the address it was shown at, so the key arrives in the path once more.
  api.post(`${PAGES}/ask/:key`, (call) => {
    const link = linkOf(call);
    if (!link) return expired();
    // Removed before pairing, so sending the form twice shows the expired page the second time.
    // The slug is still at hand because linkOf copied it out.
    delete link.member.brandLink;
    pair(call.world, link.member, link.slug);
    markSynced(link.member, link.slug);
    return redirect(`${call.origin}/${PAGES}/connection_successful`);
  });

  api.get(`${PAGES}/connection_successful`, () => noticePage("Account linked", "You can return to Heliva."));
  api.get(`${PAGES}/declined`, () => noticePage("Nothing was shared", "Your account has not been linked."));
}
