/*
 * Works out which outside services a build must do without, given its settings. A table ties the
 * settings of each service to the facility folders and native libraries that depend on them. The
 * function keeps the entries that lack a setting and merges their folders and libraries into two
 * flat lists.
 */
import type { Settings } from "../packages/platform/src/settings/readSettings";

interface OutsideService {
  /**
   * One missing setting is enough to sandbox the whole service. As keys of Settings, misspelt
   * names fail the type check.
   */
  needs: (keyof Settings)[];
  /** Its folders in packages/platform/src. */
  facilities: string[];
  /** Its native libraries. */
  packages?: string[];
}

/** A build that lacks a service's settings takes each facility's sandbox.ts, and leaves its libraries out. */
const OUTSIDE_SERVICES: OutsideService[] = [
  {
    needs: ["GOOGLE_SERVICES_FILE"],
    facilities: ["analytics/ga4", "inAppMessages", "phoneSignIn", "push", "remoteConfig"],
    packages: ["analytics", "app", "auth", "in-app-messaging", "messaging", "remote-config"].map(
      (name) => `@react-native-firebase/${name}`,
    ),
  },
  { needs: ["WEBENGAGE_LICENSE_CODE"], facilities: ["analytics/webEngage"], packages: ["react-native-webengage"] },
  { needs: ["FB_APP_ID", "FB_CLIENT_TOKEN"], facilities: ["analytics/meta"], packages: ["react-native-fbsdk-next"] },
  {
    needs: ["TIKTOK_STORE_ID", "TIKTOK_APP_ID", "TIKTOK_APP_SECRET"],
    facilities: ["analytics/tikTok"],
    packages: ["react-native-tiktok-business-sdk"],
  },
  { needs: ["CLARITY_PROJECT_ID"], facilities: ["analytics/clarity"], packages: ["@microsoft/react-native-clarity"] },
  { needs: ["BUGSNAG_API_KEY"], facilities: ["crashReports"], packages: ["@bugsnag/react-native"] },
  { needs: ["GEOCODER_API_KEY"], facilities: ["geocoder"] },
  { needs: ["MAPS_API_KEY"], facilities: ["map"], packages: ["react-native-maps"] },
  { needs: ["API_BASE_URL"], facilities: ["appUpdates", "dynamicLinks", "routeCommands", "videoRoom"] },
  { needs: ["VYOFIT_API_URL"], facilities: ["healthData"] },
];

/**
 * An empty setting counts as missing, like an absent one. If FB_CLIENT_TOKEN alone is missing, the
 * result is "analytics/meta" and "react-native-fbsdk-next", even though FB_APP_ID is there. An
 * entry without packages adds only its facilities.
 */
export function sandboxedServices(settings: Settings) {
  const services = OUTSIDE_SERVICES.filter(({ needs }) => needs.some((name) => !settings[name]));
  return {
    facilities: services.flatMap(({ facilities }) => facilities),
    packages: services.flatMap(({ packages = [] }) => packages),
  };
}
