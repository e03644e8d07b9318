import "tsx/cjs";
import type { ExpoConfig } from "expo/config";

import { readSettings } from "./src/platform/settings/readSettings";

const settings = readSettings(process.env);

const config: ExpoConfig = {
  name: "Heliva",
  slug: "heliva",
  version: "1.0.0",
  platforms: ["android", "web"],
  orientation: "portrait",
  userInterfaceStyle: "light",
  android: { package: "com.heliva.app", allowBackup: false },
  web: { bundler: "metro", output: "single" },
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
