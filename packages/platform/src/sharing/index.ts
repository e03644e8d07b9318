/*
 * Sends text and links through React Native's share sheet and files through Expo's.
 */
import { shareAsync } from "expo-sharing";
import { Share } from "react-native";

import type { Sharing } from "./types";

export const { shareText, shareLink, shareFile }: Sharing = {
  shareText: async (message) => {
    await Share.share({ message });
  },
  shareLink: async ({ url, message, title, subject }) => {
    // Android shares one text, and takes the subject from `title`.
    await Share.share({ message: message ? `${message} ${url}` : url, title: subject }, { dialogTitle: title });
  },
  // `path` must come without a scheme, which is added here; the subject serves only as the
  // dialog's title.
  shareFile: ({ path, mime, subject }) => shareAsync(`file://${path}`, { mimeType: mime, dialogTitle: subject }),
};
