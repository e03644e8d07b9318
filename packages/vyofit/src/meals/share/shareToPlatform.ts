import { saveToGallery } from "@platform/gallery";
import { openLink } from "@platform/links";
import { settings } from "@platform/settings";
import { canOpenLink, isPackageInstalled, openShareSheet, shareToApp } from "@platform/shareTargets";
import type { ShareTarget, SharedPicture } from "@platform/shareTargets/types";

import { logClick } from "../../shared-core/analytics";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { isShareCancel, isShareTargetMissing, saysNothing } from "./shareFailures";

export type PlatformId = "download" | ShareTarget;

export interface ShareResult {
  status: "success" | "cancelled" | "unavailable" | "error";
  platform: PlatformId;
  error?: string;
}

export const REDIRECTING_TO_STORE = "Redirecting to app store...";

const SHARE_TITLE = "Share Meal";
const JPEG = "image/jpeg";

type App = { androidPackage: string; scheme: string };

const WHATSAPP_BUSINESS: App = { androidPackage: "com.whatsapp.w4b", scheme: "whatsappbusiness://" };

const APPS: Record<ShareTarget, App & Pick<SharedPicture, "title" | "type">> = {
  whatsapp: { androidPackage: "com.whatsapp", scheme: "whatsapp://", title: SHARE_TITLE, type: JPEG },
  instagram: { androidPackage: "com.instagram.android", scheme: "instagram://", type: "image/*" },
  facebook: { androidPackage: "com.facebook.katana", scheme: "fb://", title: SHARE_TITLE, type: JPEG },
  snapchat: { androidPackage: "com.snapchat.android", scheme: "snapchat://", type: JPEG },
};

const answersTo = ({ scheme }: App) => canOpenLink(scheme).catch(() => false);

async function isAppInstalled(platform: ShareTarget) {
  try {
    if (await isPackageInstalled(APPS[platform].androidPackage)) return true;
    if (platform !== "whatsapp") return false;
    return (await isPackageInstalled(WHATSAPP_BUSINESS.androidPackage)) || (await answersTo(WHATSAPP_BUSINESS));
  } catch {
    return answersTo(APPS[platform]);
  }
}

async function redirectToStore(platform: ShareTarget): Promise<ShareResult> {
  const { origin } = new URL(settings.STORE_PAGE_URL);
  const error = await openLink(`${origin}/store/apps/details?id=${APPS[platform].androidPackage}`).then(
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
    if (saysNothing(failure) || isShareCancel(failure)) return { status: "cancelled", platform };
    return { status: "error", platform, error: "Share failed. Please try again." };
  }
}

async function handleSocial(platform: ShareTarget, url: string, message: string): Promise<ShareResult> {
  if (!(await isAppInstalled(platform))) return redirectToStore(platform);
  const { title, type } = APPS[platform];
  try {
    await shareToApp(platform, { ...(title && { title }), message, url, type });
    return { status: "success", platform };
  } catch (failure) {
    const isMissing = isShareTargetMissing(failure);
    // A failure that reads as both is a cancel for WhatsApp alone.
    if (isShareCancel(failure) && (platform === "whatsapp" || !isMissing)) return { status: "cancelled", platform };
    return isMissing ? redirectToStore(platform) : fallbackToNativeShare(platform, url, message);
  }
}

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

/** Hands a picture to the gallery or an app. Every failure comes back as a result. */
export function shareToPlatform(platform: PlatformId, uri: string, caption: string) {
  logClick("CTA", capitalizeFirst(platform), "listing", "Share Meal Success");
  return platform === "download" ? handleDownload(uri) : handleSocial(platform, uri, caption);
}
