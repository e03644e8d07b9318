import { pickSettings } from "../packages/platform/src/settings/readSettings";

const DEFAULTS = {
  ANDROID_VERSION_CODE: "1",
  KEYSTORE_FILE: "",
  KEYSTORE_PASSWORD: "",
  KEY_ALIAS: "",
  KEY_PASSWORD: "",
};

export type ReleaseSettings = Readonly<typeof DEFAULTS>;

/** What numbers and signs a release. The app carries its other settings with it, for anyone to read, but not these. */
export const readReleaseSettings = (variables: Readonly<Record<string, string | undefined>>): ReleaseSettings =>
  pickSettings(DEFAULTS, variables);
