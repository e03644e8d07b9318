import { resolve } from "node:path";

import { CodeGenerator, type ConfigPlugin, withAppBuildGradle } from "expo/config-plugins";

import type { ReleaseSettings } from "./releaseSettings";

/** Groovy takes a text in single quotes as it stands, but for two marks. */
const quoted = (text: string) => `'${text.replace(/[\\']/g, "\\$&")}'`;

const signing = (settings: ReleaseSettings) => `android {
    signingConfigs {
        release {
            storeFile file(${quoted(resolve(settings.KEYSTORE_FILE))})
            storePassword ${quoted(settings.KEYSTORE_PASSWORD)}
            keyAlias ${quoted(settings.KEY_ALIAS)}
            keyPassword ${quoted(settings.KEY_PASSWORD)}
        }
    }
    buildTypes.release.signingConfig = signingConfigs.release
}`;

/** Signs a release with the key of the settings. Without one a debug key does, which no store accepts. */
export const withReleaseKey: ConfigPlugin<ReleaseSettings> = (config, settings) =>
  withAppBuildGradle(config, (mod) => {
    const section = { src: mod.modResults.contents, tag: "release-key" };
    mod.modResults.contents = settings.KEYSTORE_FILE
      ? CodeGenerator.mergeContents({
          ...section,
          newSrc: signing(settings),
          anchor: /^dependencies \{/,
          offset: 0,
          comment: "//",
        }).contents
      : CodeGenerator.removeContents(section).contents;
    return mod;
  });
