/*
 * Picks files in the browser through a hidden file input and holds each as a blob under a URI from
 * `holdFile`. Pictures are first decoded and, if need be, scaled down on a canvas. The three
 * pickers differ mainly in the input's attributes, and lists are read through `readEach`.
 */
import { holdFile } from "../browser/heldFiles.web";
import { requestPermission } from "../permissions";
import { readEach } from "./readEach";
import { CameraPermissionError, type PickedFile, type Pickers, type PictureOptions } from "./types";

const chooseFiles = (properties: { accept: string; multiple?: boolean; capture?: string }) =>
  new Promise<File[]>((resolve) => {
    const input: HTMLInputElement = document.createElement("input");
    Object.assign(input, properties, { type: "file", hidden: true });
    // Runs for a choice and for a cancel alike. After a cancel there are no files, so the promise
    // still resolves, with an empty list.
    const done = () => {
      input.remove();
      resolve(Array.from(input.files ?? []));
    };
    input.addEventListener("change", done);
    input.addEventListener("cancel", done);
    document.body.append(input);
    input.click();
  });

const hold = (name: string, content: Blob): PickedFile => ({
  uri: holdFile(content),
  name,
  type: content.type,
  size: content.size,
});

async function holdPicture(file: File, { maxSide = Infinity, quality }: PictureOptions) {
  // Rejects for a file that the browser can't decode, even one that would need no scaling.
  const picture = await createImageBitmap(file);
  // A picture of 4000 by 3000 with a `maxSide` of 1000 gives 0.25, so 1000 by 750. Without a
  // `maxSide` the scale is infinite and the file is kept as it is.
  const scale = maxSide / Math.max(picture.width, picture.height);
  if (scale >= 1) return hold(file.name, file);

  const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
  canvas.getContext("2d")?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  // The browser encodes as PNG when it can't write the wanted type, so `hold` takes the type from
  // the blob and not from the file.
  return hold(file.name, await canvas.convertToBlob({ type: file.type, quality }));
}

export const { pickPictures, takePhoto, pickDocuments }: Pickers = {
  async pickPictures({ limit = 1, ...options } = {}) {
    const files = await chooseFiles({ accept: "image/*", multiple: limit > 1 });
    return readEach(files, (file) => holdPicture(file, options));
  },

  async takePhoto(options = {}) {
    if ((await requestPermission("camera")) !== "granted") throw new CameraPermissionError();
    const [photo] = await chooseFiles({ accept: "image/*", capture: "environment" });
    return photo && holdPicture(photo, options);
  },

  pickDocuments: async ({ mime, multiple = false }) =>
    readEach(await chooseFiles({ accept: mime, multiple }), async (file) => hold(file.name, file)),
};
