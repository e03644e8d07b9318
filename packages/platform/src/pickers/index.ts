/*
 * Lets the user pick pictures, take a photo or pick documents with Expo's native pickers. What
 * they give passes through `fitPicture` or `measure`, which add the true size in bytes, and lists
 * go through `readEach`, so one bad file doesn't stop the others from being read.
 */
import { getDocumentAsync } from "expo-document-picker";
import { launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";

import { requestPermission } from "../permissions";
import { fitPicture } from "./fitPicture";
import { measure } from "./measure";
import { readEach } from "./readEach";
import { CameraPermissionError, type Pickers } from "./types";

export const { pickPictures, takePhoto, pickDocuments }: Pickers = {
  async pickPictures({ limit = 1, ...options } = {}) {
    // Given a quality, the library would decode every picture itself, and give none when one can't be read.
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: "images",
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
    });
    // `assets` is null when the user cancels, which ends as an empty list.
    return readEach(assets ?? [], (picture) => fitPicture(picture, options));
  },

  async takePhoto(options = {}) {
    if ((await requestPermission("camera")) !== "granted") throw new CameraPermissionError();
    const photo = (await launchCameraAsync({ mediaTypes: "images", quality: options.quality })).assets?.[0];
    return photo && fitPicture(photo, options);
  },

  async pickDocuments({ mime, multiple }) {
    const { assets } = await getDocumentAsync({ type: mime, multiple, copyToCacheDirectory: true });
    // The type asked for stands in when the picker states none.
    return readEach(assets ?? [], ({ uri, name, mimeType = mime }) => measure({ uri, name, type: mimeType }));
  },
};
