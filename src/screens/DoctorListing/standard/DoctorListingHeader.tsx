import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";

import { IC_CALL, IC_WHITE_BACK } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  title?: string;
  showBackButton?: boolean;
  showCallButton?: boolean;
  onBackPress: () => void;
  onCallPress: () => void;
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
    <View style={styles.bar}>
      {showBackButton ? (
        <Touchable label="Go back" onPress={onBackPress}>
          <Picture source={IC_WHITE_BACK} style={styles.arrow} />
        </Touchable>
      ) : (
        <View style={styles.arrow} />
      )}
      <View style={styles.title}>
        {title ? (
          <AppText
            role="heading"
            variant="h2Medium"
            color={Colors.content.additional.white}
            numberOfLines={1}
            maxFontSizeMultiplier={1.1}
            style={titleStyle}
          >
            {title}
          </AppText>
        ) : null}
      </View>
      {showCallButton ? (
        <Touchable label="Call helpline" onPress={onCallPress}>
          <Picture source={IC_CALL} size={19} />
        </Touchable>
      ) : (
        <View style={styles.arrow} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 8, height: 62, paddingLeft: 15, paddingRight: 16 },
  arrow: { width: 18, height: 15 },
  title: { flex: 1, pointerEvents: "none" },
});
