/*
 * Puts vendor keys into the Android manifest and the matching start-up calls into MainApplication.
 * Both steps draw on one list that leaves out vendors without a key, so no vendor is started that
 * has none. The default notification icon is set whatever the keys.
 */
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withMainApplication } from "expo/config-plugins";

import type { Settings } from "../packages/platform/src/settings/readSettings";

const ANCHOR = "super.onCreate()";

/** WebEngage and Bugsnag read their keys from the manifest, and must be started with the application. */
function vendors({ BUGSNAG_API_KEY, WEBENGAGE_LICENSE_CODE }: Settings) {
  return [
    {
      keyName: "com.bugsnag.android.API_KEY",
      key: BUGSNAG_API_KEY,
      start: ["com.bugsnag.android.Bugsnag.start(this)"],
    },
    {
      keyName: "com.webengage.sdk.android.key",
      key: WEBENGAGE_LICENSE_CODE,
      start: [
        "com.webengage.WebengageBridge.getInstance()",
        "registerActivityLifecycleCallbacks(com.webengage.sdk.android.WebEngageActivityLifeCycleCallbacks(this))",
      ],
    },
  ].filter(({ key }) => key);
}

export const withVendorStartUp: ConfigPlugin<Settings> = (config, settings) => {
  const withKeys = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const { keyName, key } of vendors(settings)) {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, keyName, key);
    }
    // "resource" has the item written as android:resource, since it refers to a drawable and is
    // not plain text.
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      "com.google.firebase.messaging.default_notification_icon",
      "@drawable/ic_stat_ic_notification",
      "resource",
    );
    return mod;
  });

  return withMainApplication(withKeys, (mod) => {
    const { contents } = mod.modResults;
    // Lines that the file already holds are skipped, so a repeated run does not start a vendor
    // twice.
    const lines = vendors(settings).flatMap(({ start }) => start.filter((line) => !contents.includes(line)));
    // The anchor is put back first, so the calls run after super.onCreate(), Bugsnag before
    // WebEngage. With no lines to add, the text stays as it was.
    mod.modResults.contents = contents.replace(ANCHOR, [ANCHOR, ...lines].join("\n    "));
    return mod;
  });
};
