import X from "lucide-react-native/icons/x";

import { Touchable } from "@foundation/press/Touchable";

import { background, content } from "../tokens/FitColors";
import { Disc } from "./layout";

export function CloseButton({ size, onPress }: { size: number; onPress: () => void }) {
  return (
    <Touchable label="Close" onPress={() => onPress()}>
      <Disc size={size} color={background.gray.tertiary}>
        <X size={size / 2} color={content.gray.default} />
      </Disc>
    </Touchable>
  );
}
