/*
 * Draws a top row with an optional logo on the left and an optional text button on the right.
 * Callers' styles come last in each style array, so they override the defaults below property by
 * property.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { ClickableText } from "@/components/buttons/ClickableText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Picture } from "@foundation/pictures/Picture";

type Props = {
  mainContainerStyle?: StyleProp<ViewStyle>;
  /**
   * The number React Native gives to a bundled image. It is compared with undefined instead of
   * being tested for truth, so 0 would still draw a picture.
   */
  leftImage?: number;
  leftImageStyle?: StyleProp<ImageStyle>;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  rightTextContainer?: StyleProp<ViewStyle>;
  onRightButtonPress?: () => void;
};

export function HeaderWithLogo({
  mainContainerStyle,
  leftImage,
  leftImageStyle,
  rightText,
  rightTextStyle,
  rightTextContainer,
  onRightButtonPress,
}: Props) {
  return (
    <View style={[styles.row, mainContainerStyle]}>
      {leftImage !== undefined && <Picture source={leftImage} label="Heliva" style={[styles.logo, leftImageStyle]} />}
      {Boolean(rightText) && (
        <View style={[styles.end, rightTextContainer]}>
          <ClickableText text={rightText} onPress={onRightButtonPress} style={[styles.text, rightTextStyle]} />
        </View>
      )}
    </View>
  );
}

/**
 * The automatic left margin of `end` pushes the text to the right edge, even when no logo stands
 * before it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 16,
    marginTop: 42,
  },
  logo: { width: 92, height: 20 },
  end: { marginLeft: "auto" },
  text: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.app_blue },
});
