/*
 * Writes a network security file that forbids unencrypted traffic into the Android project, then
 * points the main application's manifest entry at it.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

const NAME = "heliva_network_security";
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
</network-security-config>
`;

/** A library's own network rules would override `usesCleartextTraffic`, so the app brings rules that replace them. */
export const withHttpsOnly: ConfigPlugin = (config) => {
  const withRules = withDangerousMod(config, [
    "android",
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, "app/src/main/res/xml");
      // With `recursive`, a folder that already exists is no error, and missing parents are made
      // too.
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${NAME}.xml`), RULES);
      return mod;
    },
  ]);

  return withAndroidManifest(withRules, (mod) => {
    // Declares the "tools" XML namespace, without which the tools:replace attribute below would be
    // invalid.
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const replaced = [
      ...(attributes["tools:replace"]?.split(",") ?? []),
      "android:networkSecurityConfig",
      "android:usesCleartextTraffic",
    ];
    attributes["android:networkSecurityConfig"] = `@xml/${NAME}`;
    // The attribute may already hold names, perhaps these same ones from an earlier run, so they
    // are kept and the Set drops repeats.
    attributes["tools:replace"] = [...new Set(replaced)].join(",");
    return mod;
  });
};
