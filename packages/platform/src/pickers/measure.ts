import BlobUtil from "react-native-blob-util";

import type { LocalFile } from "../files/types";

/** The pickers state the size of the original, if any, and not that of the copy that they give. */
export async function measure(copy: LocalFile) {
  const { size } = await BlobUtil.fs.stat(decodeURIComponent(copy.uri.replace("file://", "")));
  return { ...copy, size };
}
