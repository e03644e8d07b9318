/*
 * Connects the platform's links to the app while the calling component is mounted. Ordinary links
 * are resolved by the link table, dynamic links by the word rules, and for both the link that
 * launched the app is handled apart from later ones.
 */
import { useEffect } from "react";

import { openDestination } from "@/navigation/NavigationService";
import { APP_SCHEME_ADDRESS, WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { LegacyActionTypes } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { getLaunchDynamicLink, onDynamicLink } from "@platform/dynamicLinks";
import { getLaunchLink, onLink, openInChrome } from "@platform/links";
import { log } from "@platform/log";

import { callHelpline, handleReferralAndOtherLinks } from "./dynamicLinks";
import { linkingConfig } from "./linkingConfig";

const HELPLINE_LINK = `${WEB_ADDRESS}/pakistan/callHelpline`;

const logFailure = (error: unknown) => log.error("Deeplinking error", error);

/** Android hands the app every page of its web site, and so the terms, too. */
const hasNoScreen = (url: string) => url.startsWith(`${WEB_ADDRESS}/`) && !linkingConfig.resolve(url);

/** The screen that a launch link names is already open; this does the rest. */
async function handleLaunchLink() {
  const url = await getLaunchLink();
  // Tested first because the table has no route for the helpline link: hasNoScreen would be true
  // and send it to the browser.
  if (url === HELPLINE_LINK) await callHelpline();
  else if (url && hasNoScreen(url)) await openInChrome(url);
  if (url?.includes(`${APP_SCHEME_ADDRESS}/search`)) await setData(LegacyActionTypes.UPDATE_SEARCH_LINK, url);
}

function handleLink(url: string) {
  if (url === HELPLINE_LINK) void callHelpline();
  else if (url.startsWith(`${WEB_ADDRESS}/appointment`) || hasNoScreen(url)) openInChrome(url).catch(logFailure);

  const destination = linkingConfig.resolve(url);
  if (destination) openDestination(destination);
}

function handleCallHelpLineNotification() {
  handleLaunchLink().catch(logFailure);
  // The returned value becomes the effect's cleanup, so it has to be passed up.
  return onLink(handleLink);
}

function handleDynamicLinking() {
  getLaunchDynamicLink()
    .then((url) => url && handleReferralAndOtherLinks(url))
    .catch(() => undefined);
  return onDynamicLink(handleReferralAndOtherLinks);
}

export function useLinkingService() {
  // The empty dependency lists keep a re-render from handling the launch links again.
  useEffect(() => handleCallHelpLineNotification(), []);
  useEffect(() => handleDynamicLinking(), []);
}
