import { Touchable } from "@foundation/press/Touchable";

import { ImageAssets } from "../assets/ImageAssets";
import { background, content } from "../tokens/FitColors";
import { Disc } from "./layout";

export function CloseButton({ size, onPress }: { size: number; onPress: () => void }) {
  return (
    <Touchable label="Close" onPress={() => onPress()}>
      <Disc size={size} color={background.gray.tertiary}>
        <ImageAssets.cross_icon size={size / 2} color={content.gray.default} />
      </Disc>
    </Touchable>
  );
}
