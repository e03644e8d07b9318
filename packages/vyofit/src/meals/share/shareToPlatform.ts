/*
 * Sends a picture to the gallery or to one of four apps and turns the outcome into a ShareResult.
 * shareToPlatform finds the handler by name, logs the choice and runs it. An app's handler checks
 * that the app is there and then shares straight to it. A missing app leads to its store page, and
 * a failure that is neither a cancel nor a missing app leads to the system's share sheet.
 */
import { saveToGallery } from "@platform/gallery";
import { openLink } from "@platform/links";
import { settings } from "@platform/settings";
import { canOpenLink, isPackageInstalled, openShareSheet, shareToApp } from "@platform/shareTargets";
import type { ShareTarget, SharedPicture } from "@platform/shareTargets/types";

import { logClick } from "../../shared-core/analytics";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { isShareCancel, isShareTargetMissing, saysNothing } from "./shareFailures";
import { APP_PACKAGES, APP_SCHEMES } from "./sharePlatforms";

export interface ShareResult {
  status: "success" | "cancelled" | "unavailable" | "error";
  platform: string;
  error?: string;
}

export const REDIRECTING_TO_STORE = "Redirecting to app store...";

const SHARE_TITLE = "Share Meal";
const JPEG = "image/jpeg";

/**
 * Keeps only the origin of the setting, so a path or query in it is dropped before the package
 * name is added.
 */
const storePageOf = (app: ShareTarget) =>
  `${new URL(settings.STORE_PAGE_URL).origin}/store/apps/details?id=${APP_PACKAGES[app]}`;

/**
 * Built once as the module loads, so the setting must be in place before the first import and a
 * later change is not seen.
 */
const STORE_PAGES: Record<ShareTarget, string> = {
  whatsapp: storePageOf("whatsapp"),
  facebook: storePageOf("facebook"),
  instagram: storePageOf("instagram"),
  snapchat: storePageOf("snapchat"),
};

/**
 * A query that rejects counts as a no. The catch branch of isAppInstalled relies on this, as
 * nothing there would catch a second failure.
 */
const answersTo = (scheme: string) => canOpenLink(scheme).catch(() => false);

async function isAppInstalled(platform: ShareTarget) {
  try {
    if (await isPackageInstalled(APP_PACKAGES[platform])) return true;
    if (platform !== "whatsapp") return false;
    // Only WhatsApp has a second edition to look for, by package first and then by link scheme.
    return (
      (await isPackageInstalled(APP_PACKAGES.whatsapp_business)) || (await answersTo(APP_SCHEMES.whatsapp_business))
    );
  } catch {
    // A package check that failed, unlike one that said no, tells nothing about the app, so its
    // link scheme decides.
    return answersTo(APP_SCHEMES[platform]);
  }
}

/**
 * The status is unavailable whether or not the store page opens. Only the error text tells the two
 * apart.
 */
async function redirectToStore(platform: ShareTarget): Promise<ShareResult> {
  const error = await openLink(STORE_PAGES[platform]).then(
    () => REDIRECTING_TO_STORE,
    () => `${capitalizeFirst(platform)} is not installed`,
  );
  return { status: "unavailable", platform, error };
}

async function fallbackToNativeShare(platform: ShareTarget, url: string, message: string): Promise<ShareResult> {
  try {
    await openShareSheet({ title: SHARE_TITLE, message, url, type: JPEG });
    return { status: "success", platform };
  } catch (failure) {
    // A failure without any message, such as an empty object, counts as a closed sheet and not as
    // an error.
    if (saysNothing(failure) || isShareCancel(failure)) return { status: "cancelled", platform };
    return { status: "error", platform, error: "Share failed. Please try again." };
  }
}

type Handler = (uri: string, caption: string) => Promise<ShareResult>;

/**
 * The fields are what stays fixed for an app; the returned handler adds the picture and its
 * message on each call.
 */
function handlerFor(platform: ShareTarget, fields: Pick<SharedPicture, "title" | "type">): Handler {
  return async (url, message) => {
    if (!(await isAppInstalled(platform))) return redirectToStore(platform);
    try {
      await shareToApp(platform, { ...fields, message, url });
      return { status: "success", platform };
    } catch (failure) {
      const isMissing = isShareTargetMissing(failure);
      // Some failures read as a cancel and as a missing app alike. WhatsApp's are cancels, the others mean a missing app.
      if (isShareCancel(failure) && (platform === "whatsapp" || !isMissing)) return { status: "cancelled", platform };
      // An app can pass the check above and still prove missing here, and then gets its store page
      // too. A failure like "Odd" in the test goes on to the sheet with the same picture and
      // message.
      return isMissing ? redirectToStore(platform) : fallbackToNativeShare(platform, url, message);
    }
  };
}

const handleWhatsApp = handlerFor("whatsapp", { title: SHARE_TITLE, type: JPEG });
const handleInstagram = handlerFor("instagram", { type: "image/*" });
const handleFacebook = handlerFor("facebook", { title: SHARE_TITLE, type: JPEG });
const handleSnapchat = handlerFor("snapchat", { type: JPEG });

/**
 * Leaves out the caption, which a Handler may do, since the gallery takes the picture alone.
 */
async function handleDownload(uri: string): Promise<ShareResult> {
  try {
    await saveToGallery(uri);
    return { status: "success", platform: "download" };
  } catch (failure) {
    return {
      status: "error",
      platform: "download",
      error: failure instanceof Error ? failure.message : "Failed to save image",
    };
  }
}

/**
 * A Map finds only its own keys, so a name like "constructor" is unknown here, where a plain
 * object would find an inherited member.
 */
const HANDLERS = new Map<string, Handler>([
  ["download", handleDownload],
  ["whatsapp", handleWhatsApp],
  ["instagram", handleInstagram],
  ["facebook", handleFacebook],
  ["snapchat", handleSnapchat],
]);

const logShareOption = (entityName: string) => logClick("CTA", entityName, "listing", "Share Meal Success");

/** Hands a picture to the gallery or an app. Every failure comes back as a result. */
export async function shareToPlatform(platform: string, uri: string, caption: string): Promise<ShareResult> {
  const handle = HANDLERS.get(platform);
  // Returns before the logging, so an unknown name is not counted as a choice.
  if (!handle) return { status: "error", platform, error: "Unknown platform" };
  logShareOption(capitalizeFirst(platform));
  return handle(uri, caption);
}
