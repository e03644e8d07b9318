/*
 * Builds the app's Expo configuration from the environment. Settings and release values are read
 * first, a plain config object is filled in from them, and a chain of functions then wraps that
 * object before it is exported. Plugins that need a key or a file join the list only when that
 * setting is present. The import of tsx/cjs has to stay first, because it is what lets require
 * load the TypeScript modules that follow it.
 */
import "tsx/cjs";
import type { ExpoConfig } from "expo/config";

import { fontFaces } from "./config/fontFaces";
import { readReleaseSettings } from "./config/releaseSettings";
import { withDataProtection } from "./config/withDataProtection";
import { withLibraryVersions } from "./config/withLibraryVersions";
import { withLinksFollowedOnce } from "./config/withLinksFollowedOnce";
import { withReleaseKey } from "./config/withReleaseKey";
import { withVendorStartUp } from "./config/withVendorStartUp";
import { NAVY } from "./packages/foundation/src/colors/navy";
import { readSettings } from "./packages/platform/src/settings/readSettings";

/**
 * The plugins field is optional in ExpoConfig. Without undefined in the type, the lists below can
 * be spread into it.
 */
type Plugins = NonNullable<ExpoConfig["plugins"]>;

const settings = readSettings(process.env);
const release = readReleaseSettings(process.env);
/** The sandbox is plain HTTP. */
const allowsHttp = settings.ENV !== "PROD";
/**
 * Takes the bare file name: art("icon") gives ./src/assets/app/icon.png.
 */
const art = (name: string) => `./src/assets/app/${name}.png`;
/**
 * Adds the Android prefix, so CAMERA becomes android.permission.CAMERA. Both the requested and the
 * blocked permissions go through it.
 */
const permissions = (...names: string[]) => names.map((name) => `android.permission.${name}`);

/** The video library calls these from native code. */
const KEEP_VIDEO_CLASSES = "-keep class com.twilio.** { *; }\n-keep class tvi.webrtc.** { *; }";
/** Android hides an app from the others unless they name it. */
const SHARE_TARGETS = [
  "com.whatsapp",
  "com.whatsapp.w4b",
  "com.instagram.android",
  "com.facebook.katana",
  "com.snapchat.android",
];
/**
 * Each entry must be a full URL with its scheme, because new URL throws on a bare host name and
 * the config would not load. Only the host name reaches the intent filters, and the scheme there
 * is https whatever the address says.
 */
const LINK_ADDRESSES = [settings.PROD_URL, settings.STAGING_URL, settings.SHORT_LINK_URL, settings.VYOFIT_WEB_URL];

/**
 * Built even when the settings are absent, but spread into the plugins only if both the ID and the
 * token are filled in. Otherwise the scheme would be made from a missing ID.
 */
const metaPlugins: Plugins = [
  [
    "react-native-fbsdk-next",
    {
      appID: settings.FB_APP_ID,
      clientToken: settings.FB_CLIENT_TOKEN,
      displayName: "Heliva",
      scheme: `fb${settings.FB_APP_ID}`,
      // The app starts the SDK itself, and only in production.
      isAutoInitEnabled: false,
    },
  ],
];

const mapPlugins: Plugins = [["react-native-maps", { androidGoogleMapsApiKey: settings.MAPS_API_KEY }]];

/**
 * An empty GOOGLE_SERVICES_FILE becomes undefined here, and the same setting decides below whether
 * the Firebase plugin is listed, so the file and the plugin come and go together.
 */
const config: ExpoConfig = {
  name: "Heliva",
  slug: "heliva",
  version: "1.0.0",
  platforms: ["android", "web"],
  orientation: "portrait",
  userInterfaceStyle: "light",
  icon: art("icon"),
  scheme: ["heliva", "vyofit"],
  android: {
    package: "com.heliva.app",
    versionCode: Number(release.ANDROID_VERSION_CODE),
    allowBackup: false,
    adaptiveIcon: { foregroundImage: art("adaptive-icon"), backgroundColor: NAVY },
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    permissions: permissions(
      "ACCESS_COARSE_LOCATION",
      "ACCESS_FINE_LOCATION",
      "CALL_PHONE",
      "CAMERA",
      "FOREGROUND_SERVICE",
      "MODIFY_AUDIO_SETTINGS",
      "POST_NOTIFICATIONS",
      "RECORD_AUDIO",
      "USE_FULL_SCREEN_INTENT",
      "VIBRATE",
      "WAKE_LOCK",
    ),
    // The video library asks to capture the screen, which the app never does.
    blockedPermissions: permissions("FOREGROUND_SERVICE_MEDIA_PROJECTION", "PROJECT_MEDIA", "SYSTEM_ALERT_WINDOW"),
    intentFilters: LINK_ADDRESSES.map((address) => ({
      action: "VIEW",
      autoVerify: true,
      category: ["BROWSABLE", "DEFAULT"],
      data: { scheme: "https", host: new URL(address).hostname },
    })),
  },
  web: { bundler: "metro", output: "single", favicon: art("favicon") },
  plugins: [
    [
      "expo-build-properties",
      {
        android: {
          usesCleartextTraffic: allowsHttp,
          extraProguardRules: KEEP_VIDEO_CLASSES,
          manifestQueries: { package: SHARE_TARGETS },
        },
      },
    ],
    ["expo-audio", { enableBackgroundPlayback: false }],
    ["expo-font", fontFaces],
    // The app only adds pictures to the gallery.
    ["expo-media-library", { granularPermissions: [] }],
    ["expo-splash-screen", { image: art("splash-icon"), imageWidth: 160, backgroundColor: NAVY }],
    [
      "react-native-notify-kit",
      {
        android: {
          icons: [{ name: "ic_stat_ic_notification", path: art("notification-icon"), type: "small" }],
          foregroundService: { types: ["camera", "dataSync", "microphone"] },
        },
      },
    ],
    ...(settings.GOOGLE_SERVICES_FILE ? ["@react-native-firebase/app"] : []),
    ...(settings.FB_APP_ID && settings.FB_CLIENT_TOKEN ? metaPlugins : []),
    ...(settings.MAPS_API_KEY ? mapPlugins : []),
  ],
  experiments: { reactCompiler: true },
  extra: { settings },
};

/**
 * The innermost call runs first: links, then library versions, then the release key, which also
 * needs the release values.
 */
const ownProject = withReleaseKey(withLibraryVersions(withLinksFollowedOnce(config)), release);

/**
 * Data protection gets the same allowsHttp as the build properties above, so the two cannot
 * disagree about plain HTTP.
 */
export default withVendorStartUp(withDataProtection(ownProject, { allowsHttp }), settings);
