import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { ImagePickerAsset } from "expo-image-picker";
import BlobUtil from "react-native-blob-util";

import type { PickedFile, PictureOptions } from "./types";

/** The picture as it is when it fits, else a smaller JPEG copy. */
export async function fitPicture(picture: ImagePickerAsset, options: PictureOptions): Promise<PickedFile> {
  const { maxSide = Infinity, quality = 0.8 } = options;
  const name = picture.fileName ?? "";
  if (Math.max(picture.width, picture.height) <= maxSide) {
    return { uri: picture.uri, name, type: picture.mimeType ?? "image/jpeg", size: picture.fileSize ?? 0 };
  }

  const longSide = picture.width > picture.height ? { width: maxSide } : { height: maxSide };
  const smaller = await ImageManipulator.manipulate(picture.uri).resize(longSide).renderAsync();
  const { uri } = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  const { size } = await BlobUtil.fs.stat(uri.replace("file://", ""));
  return { uri, name: name.replace(/\.\w+$/, ".jpg"), type: "image/jpeg", size };
}
