import { useState } from "react";

import { Picture } from "../pictures/Picture";

/** As wide as the text, but no larger than the picture itself. One that fails to load takes no room. */
export function HtmlImage({ uri, alt }: { uri: string; alt: string }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [failed, setFailed] = useState(false);
  if (failed) return null;

  return (
    <Picture
      source={{ uri }}
      label={alt}
      onLoad={({ source }) => setSize(source)}
      onError={() => setFailed(true)}
      style={{ width: "100%", maxWidth: size?.width, aspectRatio: size?.height ? size.width / size.height : 16 / 9 }}
    />
  );
}
