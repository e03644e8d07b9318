import { settings } from "../settings";
import { sandboxOrigin } from "../settings/sandboxOrigin";

/** The browser cannot reach the public web site, so the sandbox answers for it. */
export const reachable = (url: string) => url.replace(settings.PROD_URL, sandboxOrigin);
