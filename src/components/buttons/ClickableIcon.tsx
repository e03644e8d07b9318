/*
 * Makes a 16-point picture pressable and gives it a spoken name, as it has no text of its own.
 */
import { type StyleProp, type ViewStyle } from "react-native";

import { Picture, type PictureSource, type PictureStyle } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  img: PictureSource;
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  tintColor?: string;
  style?: PictureStyle;
  containerViewStyle?: StyleProp<ViewStyle>;
};

export function ClickableIcon({ img, label, onPress, tintColor, style, containerViewStyle }: Props) {
  // `style` goes to the picture, `containerViewStyle` to the touch area around it. Without
  // `onPress` a press does nothing.
  return (
    <Touchable label={label} onPress={() => onPress?.()} pressedOpacity={1} style={containerViewStyle}>
      <Picture source={img} size={16} tintColor={tintColor} style={style} />
    </Touchable>
  );
}
