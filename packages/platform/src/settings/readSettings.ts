/** Every setting that the app is built with, and the value that a sandbox build takes when it is not given. */
const SANDBOX_DEFAULTS = {
  ENV: "",
  API_BASE_URL: "",
  X_API_KEY: "sandbox-api-key",
  X_API_KEY_FALLBACK: "000000",
  API_SECRET_KEY: "sandbox-secret-key",
  CF_ACCESS_CLIENT_ID: "sandbox-client-id",
  CF_ACCESS_CLIENT_SECRET: "sandbox-client-secret",
  GOOGLE_SERVICES_FILE: "",
  WEBENGAGE_LICENSE_CODE: "",
  BUGSNAG_API_KEY: "",
  TIKTOK_STORE_ID: "",
  TIKTOK_APP_ID: "",
  TIKTOK_APP_SECRET: "",
  CLARITY_PROJECT_ID: "",
  FB_APP_ID: "",
  FB_CLIENT_TOKEN: "",
  VYOFIT_ENVIRONMENT: "demo",
  VYOFIT_X_API_KEY: "sandbox-fit-key",
  VYOFIT_API_URL: "",
  VYOFIT_CHAT_URL: "",
  GEOCODER_API_KEY: "",
  MAPS_API_KEY: "",
  PROD_URL: "https://www.heliva.example/",
  STAGING_URL: "https://staging.heliva.example/",
  SHORT_LINK_URL: "https://go.heliva.example/",
  VYOFIT_WEB_URL: "https://fit.heliva.example/",
  STORE_PAGE_URL: "https://store.heliva.example/app",
  CONTENT_URL: "",
  DEFAULT_HELIVA_NUMBER: "04200000000",
  PAYMENT_HELP_NUMBER: "04200000001",
  DEFAULT_WHATSAPP_HELP_NUMBER: "+923000000009",
  EXAMPLE_MOBILE_NUMBER: "03001234567",
};

/**
 * Derived from the defaults: an entry added there becomes a setting, and one that a production
 * build must be given.
 */
export type Settings = Readonly<typeof SANDBOX_DEFAULTS>;
type Environment = Readonly<Record<string, string | undefined>>;

const ADDRESSES = new Set([
  "API_BASE_URL",
  "PROD_URL",
  "STAGING_URL",
  "SHORT_LINK_URL",
  "VYOFIT_WEB_URL",
  "VYOFIT_API_URL",
  "VYOFIT_CHAT_URL",
  "CONTENT_URL",
]);

const withFinalSlash = (address: string) => (address.endsWith("/") ? address : `${address}/`);

/**
 * Collects a message for each bad setting instead of stopping at the first, so that one failed
 * build lists them all. An empty string counts as missing, and a good value adds nothing.
 */
function productionProblems(names: string[], environment: Environment) {
  return names.flatMap((name) => {
    const value = environment[name];
    if (!value) return [`${name} is missing`];
    return ADDRESSES.has(name) && !value.startsWith("https://") ? [`${name} must be an https address`] : [];
  });
}

/** Picks a group of settings out of an environment. A production build takes no defaults. */
export function pickSettings<Group extends Readonly<Record<string, string>>>(defaults: Group, variables: Environment) {
  // Expo refuses a .env file that sets ENV, a name that shells act on.
  const environment: Environment = { ...variables, ENV: variables.APP_ENV };
  const names = Object.keys(defaults);
  // Only the exact value "PROD" turns the checks on. They then cover names whose default is empty
  // as well, so CLARITY_PROJECT_ID may be left out of a sandbox build but not of a production one.
  const problems = environment.ENV === "PROD" ? productionProblems(names, environment) : [];
  if (problems.length > 0) throw new Error(`Cannot build for production: ${problems.join("; ")}.`);

  // Empty and undefined values are dropped here; otherwise they would overwrite a default in the
  // merge below. An empty VYOFIT_ENVIRONMENT thus still comes out as "demo".
  const given = names.flatMap((name) => {
    const value = environment[name];
    return value ? [[name, ADDRESSES.has(name) ? withFinalSlash(value) : value] as const] : [];
  });
  // Given values win over defaults. Since they were looked up by the defaults' names, unrelated
  // variables never get in.
  return { ...defaults, ...Object.fromEntries(given) };
}

export const readSettings = (variables: Environment): Settings => pickSettings(SANDBOX_DEFAULTS, variables);
