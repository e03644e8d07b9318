/*
 * Draws the title bar of a listing with an optional back button and an optional call button. It
 * keeps no state and leaves both presses to the caller.
 */
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

import { IC_CALL } from "@/assets/imageAssets";
import { TitleBar } from "@/components/layout/TitleBar";
import { typography } from "@/components/tokens/typography";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  title?: string;
  /**
   * When false, TitleBar gets no onBack at all, although onBackPress is still required.
   */
  showBackButton?: boolean;
  showCallButton?: boolean;
  onBackPress: () => void;
  onCallPress: () => void;
  /**
   * Comes after the standard heading style, so its values win.
   */
  titleStyle?: StyleProp<TextStyle>;
};

/** White on whatever lies behind it. */
export function DoctorListingHeader({
  title,
  showBackButton = true,
  showCallButton = true,
  onBackPress,
  onCallPress,
  titleStyle,
}: Props) {
  return (
    <TitleBar
      look="onDark"
      title={title}
      backLabel="Go back"
      onBack={showBackButton ? onBackPress : undefined}
      actions={
        showCallButton && (
          <Touchable label="Call helpline" onPress={onCallPress}>
            <Picture source={IC_CALL} size={19} />
          </Touchable>
        )
      }
      style={styles.bar}
      titleStyle={[typography.h2Medium, titleStyle]}
    />
  );
}

const styles = StyleSheet.create({ bar: { gap: 8 } });
