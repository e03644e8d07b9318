import { Image, type ImageProps } from "expo-image";
import { StyleSheet } from "react-native";

/** A constant of `src/assets`, or an address. */
export type PictureSource = ImageProps["source"];
export type PictureStyle = ImageProps["style"];

type Props = ImageProps & {
  /** Width and height of a square picture. */
  size?: number;
  /** What a screen reader says. Without it the picture is decoration. */
  label?: string;
};

/** A picture scaled to fit its box. */
export function Picture({ size, label, style, ...props }: Props) {
  const { tintColor, ...rest } = StyleSheet.flatten(style) ?? {};

  return (
    <Image
      contentFit="contain"
      accessible={Boolean(label)}
      accessibilityLabel={label ?? ""}
      // The browser reads the tint from this prop only.
      tintColor={tintColor?.toString()}
      {...props}
      style={[size !== undefined && { width: size, height: size }, rest]}
    />
  );
}
