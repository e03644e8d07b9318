/*
 * Simulates sharing: both share calls record the picture in the device report, then show a notice
 * whose button opens it. Which apps are installed comes from the simulated phone's settings.
 */
import { showNotice } from "../browser/banner.web";
import { openFile } from "../files";
import { deviceSettings, report } from "../sandbox/device";
import type { SharedPicture, ShareTargets } from "./types";

async function share({ url, type, title, message }: SharedPicture, app?: string) {
  report({ shared: [{ file: url, mime: type, subject: title, message, app }] });
  const action = { text: "View", onPress: () => void openFile(url, "image/jpeg") };
  showNotice({ from: app ? `Sharing to ${app}` : "Sharing", text: message, action });
}

export const { isPackageInstalled, canOpenLink, shareToApp, openShareSheet }: ShareTargets = {
  isPackageInstalled: async (androidPackage) => (await deviceSettings()).installedApps.includes(androidPackage),
  // Looks only at the scheme, so an app's own scheme gets false.
  canOpenLink: async (url) => /^https?:/.test(url),
  shareToApp: (target, picture) => share(picture, target),
  openShareSheet: (picture) => share(picture),
};
