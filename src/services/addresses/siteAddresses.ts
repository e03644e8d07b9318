import { settings } from "@platform/settings";

const bare = (address: string) => address.replace(/\/$/, "");

// All without a final slash.
export const WEB_ADDRESS = bare(settings.PROD_URL);
export const APP_SCHEME_ADDRESS = WEB_ADDRESS.replace(/^https?:/, "heliva:");
export const SHORT_LINK_ADDRESS = bare(settings.SHORT_LINK_URL);

/** The beginnings of the links that the app opens. */
export const LINK_PREFIXES = [
  WEB_ADDRESS,
  bare(settings.STAGING_URL),
  SHORT_LINK_ADDRESS,
  APP_SCHEME_ADDRESS,
  "vyofit:/",
  bare(settings.VYOFIT_WEB_URL),
];

export const WHATSAPP_SEND_LINK = "https://api.whatsapp.com/send";
