/*
 * Lists the share targets in the order they are offered, along with the Android packages and URL
 * schemes of the apps. `app` builds an app's entry from those two tables; `download` is written
 * out by hand, with neither scheme nor package.
 */
import type { ShareTarget } from "@platform/shareTargets/types";

export type PlatformId = "download" | ShareTarget;

/**
 * `whatsapp_business` has a package and a scheme but is no `PlatformId`, so it cannot be listed as
 * a target of its own.
 */
type AppId = ShareTarget | "whatsapp_business";

export const APP_PACKAGES: Record<AppId, string> = {
  whatsapp: "com.whatsapp",
  whatsapp_business: "com.whatsapp.w4b",
  facebook: "com.facebook.katana",
  instagram: "com.instagram.android",
  snapchat: "com.snapchat.android",
};

export const APP_SCHEMES: Record<AppId, string> = {
  whatsapp: "whatsapp://",
  whatsapp_business: "whatsappbusiness://",
  facebook: "fb://",
  instagram: "instagram://",
  snapchat: "snapchat://",
};

/** A share goes by `id` alone; the fields after `label` only describe the target. */
export interface SharePlatform {
  id: PlatformId;
  label: string;
  method: "save" | "native_sheet" | "deep_link";
  iosScheme?: string;
  androidPackage?: string;
}

const app = (id: ShareTarget, label: string, method: SharePlatform["method"], iosScheme = APP_SCHEMES[id]) => ({
  id,
  label,
  method,
  iosScheme,
  androidPackage: APP_PACKAGES[id],
});

export const SHARE_PLATFORMS: SharePlatform[] = [
  { id: "download", label: "Download", method: "save" },
  app("whatsapp", "WhatsApp", "native_sheet", "whatsapp://send"),
  app("instagram", "Instagram", "deep_link", "instagram-stories://share"),
  app("facebook", "Facebook", "native_sheet"),
  app("snapchat", "Snapchat", "deep_link"),
];
