import { Asset, requestPermissionsAsync } from "expo-media-library";
import { Platform } from "react-native";

import type { SaveToGallery } from "./types";

export const saveToGallery: SaveToGallery = async (uri) => {
  // From Android 11 on, adding a picture takes no permission.
  if (Number(Platform.Version) < 30 && !(await requestPermissionsAsync(true, [])).granted) {
    throw new Error("The storage permission was not given.");
  }
  await Asset.create(uri);
};
