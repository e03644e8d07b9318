/*
 * Opens the system's share sheet for a text or a file.
 */
import { shareAsync } from "expo-sharing";
import { Share } from "react-native";

import type { Sharing } from "./types";

export const { shareText, shareFile }: Sharing = {
  shareText: async (message) => {
    await Share.share({ message });
  },
  // `path` has to be absolute and without a scheme.
  shareFile: ({ path, mime, subject }) => shareAsync(`file://${path}`, { mimeType: mime, dialogTitle: subject }),
};
