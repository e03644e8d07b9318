import { getDocumentAsync } from "expo-document-picker";
import { launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";

import { requestPermission } from "../permissions";
import { fitPicture } from "./fitPicture";
import { CameraPermissionError, type PickedFile, type Pickers } from "./types";

export const { pickPictures, takePhoto, pickDocuments }: Pickers = {
  async pickPictures({ limit = 1, ...options } = {}) {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: "images",
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      quality: options.quality,
    });
    const pictures: PickedFile[] = [];
    // One after the other: several at full size would not fit into a small phone's memory.
    for (const picture of (assets ?? []).slice(0, limit)) pictures.push(await fitPicture(picture, options));
    return pictures;
  },

  async takePhoto(options = {}) {
    if ((await requestPermission("camera")) !== "granted") throw new CameraPermissionError();
    const photo = (await launchCameraAsync({ mediaTypes: "images", quality: options.quality })).assets?.[0];
    return photo && fitPicture(photo, options);
  },

  async pickDocuments({ mime, multiple }) {
    const { assets } = await getDocumentAsync({ type: mime, multiple, copyToCacheDirectory: true });
    return (assets ?? []).map(({ uri, name, mimeType = mime, size = 0 }) => ({ uri, name, type: mimeType, size }));
  },
};
