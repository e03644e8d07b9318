import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { ImagePickerAsset } from "expo-image-picker";

import type { LocalFile } from "../files/types";
import { measure } from "./measure";
import type { PictureOptions } from "./types";

async function shrink(picture: ImagePickerAsset, name: string, maxSide: number, quality: number): Promise<LocalFile> {
  const longSide = picture.width > picture.height ? { width: maxSide } : { height: maxSide };
  const smaller = await ImageManipulator.manipulate(picture.uri).resize(longSide).renderAsync();
  const { uri } = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { uri, name: name.replace(/\.\w+$/, ".jpg"), type: "image/jpeg" };
}

/** The picture as it is when it fits, else a smaller JPEG copy. */
export async function fitPicture(picture: ImagePickerAsset, options: PictureOptions) {
  const { maxSide = Infinity, quality = 0.8 } = options;
  const { uri, fileName, mimeType } = picture;
  // Android gives the broken picture all the same, but without a size.
  if (picture.width <= 0) throw new Error("The picture can't be decoded.");
  const name = fileName ?? "";
  return measure(
    Math.max(picture.width, picture.height) <= maxSide
      ? { uri, name, type: mimeType ?? "image/jpeg" }
      : await shrink(picture, name, maxSide, quality),
  );
}
