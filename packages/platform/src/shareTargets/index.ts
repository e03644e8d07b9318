/*
 * Passes questions and pictures on to React Native's linking and the share library, and turns an
 * unsuccessful share into a rejection.
 */
import { Linking } from "react-native";
import Share, { Social } from "react-native-share";

import type { ShareTargets } from "./types";

/**
 * Indexed by the share target, so a target added to the type needs an entry here.
 */
const SOCIALS = {
  whatsapp: Social.Whatsapp,
  instagram: Social.Instagram,
  facebook: Social.Facebook,
  snapchat: Social.Snapchat,
} as const;

export const { isPackageInstalled, canOpenLink, shareToApp, openShareSheet }: ShareTargets = {
  isPackageInstalled: async (androidPackage) => (await Share.isPackageInstalled(androidPackage)).isInstalled,
  canOpenLink: (url) => Linking.canOpenURL(url),
  async shareToApp(target, picture) {
    const { success, message } = await Share.shareSingle({ ...picture, social: SOCIALS[target] });
    if (!success) throw new Error(message);
  },
  async openShareSheet(picture) {
    // The library's own failure for a closed sheet cannot be told from a real one.
    const { success } = await Share.open({ ...picture, failOnCancel: false });
    // With `failOnCancel` off, a closed sheet resolves without success; throwing makes it fail as
    // callers expect.
    if (!success) throw new Error("User cancelled");
  },
};
