import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

const NAME = "heliva_network_security";
const networkRules = (allowsHttp: boolean) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="${allowsHttp}" />
</network-security-config>
`;

/**
 * Has the app alone decide whether it may use HTTP, and that the phone's backups leave it out. A library's manifest that says
 * otherwise would stop the build, and its network rules would override `usesCleartextTraffic`.
 */
export const withDataProtection: ConfigPlugin<{ allowsHttp: boolean }> = (config, { allowsHttp }) => {
  const withRules = withDangerousMod(config, [
    "android",
    (mod) => {
      const sources = join(mod.modRequest.platformProjectRoot, "app/src");
      const folder = join(sources, "main/res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${NAME}.xml`), networkRules(allowsHttp));
      // What a debug build's own manifest says of the application adds nothing to the rules, but would undo "tools:replace".
      for (const build of ["debug", "debugOptimized"]) {
        const path = join(sources, build, "AndroidManifest.xml");
        writeFileSync(path, readFileSync(path, "utf8").replace(/<application[^>]*>/, ""));
      }
      return mod;
    },
  ]);

  return withAndroidManifest(withRules, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const replaced = [
      ...(attributes["tools:replace"]?.split(",") ?? []),
      "android:allowBackup",
      "android:networkSecurityConfig",
      "android:usesCleartextTraffic",
    ];
    attributes["android:networkSecurityConfig"] = `@xml/${NAME}`;
    attributes["tools:replace"] = [...new Set(replaced)].join(",");
    return mod;
  });
};
