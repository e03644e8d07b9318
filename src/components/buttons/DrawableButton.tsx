/*
 * Fills the `before` and `after` slots of `Button` with pictures and passes nearly everything else
 * through.
 */
import { StyleSheet, type ViewStyle } from "react-native";

import { Picture, type PictureSource, type PictureStyle } from "@foundation/pictures/Picture";

import { Loader } from "../feedback/Loader";
import { ClassicColors } from "../tokens/ClassicColors";
import { Button, type ButtonProps } from "./Button";

type Props = ButtonProps & {
  loadingStyle?: ViewStyle & { color?: string };
  img?: PictureSource;
  /** Whether `rightImg` is shown. */
  rightImage?: boolean;
  rightImg?: PictureSource;
  imgStyle?: PictureStyle;
};

/** An orange button with a picture before or after its label. While `loading`, a spinner takes the left one's place. */
export function DrawableButton({ loading, loadingStyle, img, rightImage, rightImg, imgStyle, ...button }: Props) {
  const picture = (source: PictureSource) => (source ? <Picture source={source} size={16} style={imgStyle} /> : null);

  // `loading` is not handed on, because `Button` would then add a spinner of its own. Font scaling
  // is set after the spread, so a caller cannot turn it on.
  return (
    <Button
      {...button}
      allowFontScaling={false}
      before={
        loading ? <Loader color={loadingStyle?.color ?? ClassicColors.white} style={loadingStyle} /> : picture(img)
      }
      after={rightImage ? picture(rightImg) : undefined}
      style={[styles.box, button.style]}
      textStyle={[styles.label, button.textStyle]}
    />
  );
}

/**
 * Removes the gap of 8 that `Button` puts between its parts, leaving 2 before the label.
 */
const styles = StyleSheet.create({
  box: { gap: 0 },
  label: { marginLeft: 2, paddingHorizontal: 0 },
});
