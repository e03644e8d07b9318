import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ARROW_LEFT } from "@/assets/imageAssets";
import { HEADER_BACK_TITLE } from "@/services/texts/labels";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";

type Props = {
  title?: string;
  /** Called instead of going back. */
  onBack?: () => void;
  headerStyle?: StyleProp<ViewStyle>;
};

const ARROW_SIZE = 24;

/** A white header with a back arrow and a centred title. */
export function PharmacyHeader({ title, onBack, headerStyle }: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={[styles.row, headerStyle]}>
        <Touchable
          label={HEADER_BACK_TITLE}
          pressedOpacity={0.6}
          onPress={() => (onBack ? onBack() : navigation.goBack())}
        >
          <Picture source={ARROW_LEFT} size={ARROW_SIZE} />
        </Touchable>
        <CustomFontTextView role={title?.trim() ? "heading" : undefined} numberOfLines={1} style={styles.title}>
          {title}
        </CustomFontTextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: ClassicColors.white },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 60,
    paddingHorizontal: 16,
    backgroundColor: ClassicColors.white,
  },
  title: {
    ...commonStyles.regularTextStyle,
    flex: 1,
    marginLeft: 12,
    // Balances the arrow, so that the title sits in the middle of the screen.
    marginRight: 12 + ARROW_SIZE,
    fontSize: 16,
    textAlign: "center",
    color: ClassicColors.title_color,
  },
});
