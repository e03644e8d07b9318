/*
 * Lays out titled figures in a row, with a thin rule between them, and skips those whose
 * description is an empty string.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ProfileInfoEntry } from "@/services/doctors/figures";

type Props = {
  /**
   * Titles serve as keys, so they must differ within one list.
   */
  information: ProfileInfoEntry[];
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A doctor's key figures, each a third of the row wide. */
export function ProfileInformation({ information, titleStyle, descriptionStyle, containerStyle }: Props) {
  // The rule goes by the position in the full list, skipped entries included: of three, indexes 0
  // and 1 get one on their right and 2 does not.
  return (
    <View style={[styles.row, containerStyle]}>
      {information.map(
        ({ title, description }, index) =>
          description !== "" && (
            <View key={title} style={[styles.column, index < information.length - 1 && styles.divided]}>
              <AppText variant="captionMedium" color={Colors.content.gray.tertiary} style={titleStyle}>
                {title}
              </AppText>
              <AppText variant="captionMedium" style={descriptionStyle}>
                {description}
              </AppText>
            </View>
          ),
      )}
    </View>
  );
}

/**
 * The columns do not grow, so with two figures a third of the row stays empty.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", marginHorizontal: 8 },
  column: { width: "33.33%", alignItems: "center", gap: 4 },
  divided: { borderRightWidth: 1, borderColor: Colors.stroke.gray.disable },
});
