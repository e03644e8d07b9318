/*
 * Opens Expo's pickers and the camera, and brings what they return into one file shape. Cancelling
 * is no error: it gives an empty list, or undefined for a photo.
 */
import { getDocumentAsync } from "expo-document-picker";
import { type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";

import { requestPermission } from "../permissions";
import { CameraPermissionError, type PickedFile, type Pickers } from "./types";

/**
 * A size of 0 means that the picker did not report one, not that the file is empty.
 */
const toFile = (picture: ImagePickerAsset): PickedFile => ({
  uri: picture.uri,
  name: picture.fileName ?? "",
  type: picture.mimeType ?? "image/jpeg",
  size: picture.fileSize ?? 0,
});

export const { pickPictures, takePhoto, pickDocuments }: Pickers = {
  async pickPictures({ limit = 1, quality } = {}) {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: "images",
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      quality,
    });
    // Cuts the list again, as not every system's picker enforces `selectionLimit`.
    return (assets ?? []).slice(0, limit).map(toFile);
  },

  async takePhoto({ quality } = {}) {
    // A refused permission throws, so that callers can tell it from a cancelled photo.
    if ((await requestPermission("camera")) !== "granted") throw new CameraPermissionError();
    const photo = (await launchCameraAsync({ mediaTypes: "images", quality })).assets?.[0];
    return photo && toFile(photo);
  },

  async pickDocuments({ mime, multiple }) {
    const { assets } = await getDocumentAsync({ type: mime, multiple, copyToCacheDirectory: true });
    return (assets ?? []).map(({ uri, name, mimeType = mime, size = 0 }) => ({ uri, name, type: mimeType, size }));
  },
};
