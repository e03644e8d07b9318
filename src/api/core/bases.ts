import { settings } from "@platform/settings";

export const DOMAIN = settings.API_BASE_URL;
export const BASE_URL = `${DOMAIN}api/v2/`;
export const NEW_BASE_URL = `${DOMAIN}api/v3/`;
export const BASE_URL_VERSION_FOUR = `${DOMAIN}api/v4/`;
export const BASE_URL_VERSION_FIVE = `${DOMAIN}api/v5/`;
export const HV_BASE_URL_VERSION_FIVE = `${DOMAIN}api/v5/hv/`;
export const BASE_URL_VERSION_SIX = `${DOMAIN}api/lr/v6`;

const BACK_END_ROOT = `${DOMAIN.split("/", 3).join("/")}/`.toLowerCase();

/**
 * Whether an address is on the configured back end, the only place that may see credentials.
 * Comparing up to the first slash rules out look-alikes such as "host.evil" and "host@evil".
 */
export const isBackEndAddress = (url: string) => url.toLowerCase().startsWith(BACK_END_ROOT);
