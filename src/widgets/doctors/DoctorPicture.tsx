import { useState } from "react";

import { DOC_GENERAL_PLACEHOLDER } from "@/assets/imageAssets";
import { Picture, type PictureStyle } from "@foundation/pictures/Picture";

type Props = {
  uri: string | null | undefined;
  size: number;
  /** A circle unless given. */
  radius?: number;
  style?: PictureStyle;
};

/** A doctor's photo. The general picture stands in while it loads, and when it is missing or broken. */
export function DoctorPicture({ uri, size, radius = size / 2, style }: Props) {
  // Remembered by address, since lists and sheets hand one view a succession of doctors.
  const [brokenUri, setBrokenUri] = useState<Props["uri"]>();

  return (
    <Picture
      source={uri && uri !== brokenUri ? uri : DOC_GENERAL_PLACEHOLDER}
      placeholder={DOC_GENERAL_PLACEHOLDER}
      placeholderContentFit="cover"
      contentFit="cover"
      recyclingKey={uri}
      onError={() => setBrokenUri(uri)}
      size={size}
      style={[{ borderRadius: radius }, style]}
    />
  );
}
