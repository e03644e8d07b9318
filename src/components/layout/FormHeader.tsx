import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { arrowBack } from "@/assets/imageAssets";
import { HEADER_BACK_TITLE } from "@/services/texts/labels";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  title?: string;
  titleColor?: string;
  /** Called instead of going back. */
  onBackPress?: () => void;
  headerContainer?: StyleProp<ViewStyle>;
};

/** The header of the redesigned screens. The arrow shows only when there is a screen to go back to. */
export function FormHeader({ title, titleColor, onBackPress, headerContainer }: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.row, { marginTop: top }, headerContainer]}>
      {navigation.canGoBack() && (
        <Touchable label={HEADER_BACK_TITLE} onPress={() => (onBackPress ? onBackPress() : navigation.goBack())}>
          <Picture source={arrowBack} tintColor={Colors.content.gray.default} style={styles.arrow} />
        </Touchable>
      )}
      <AppText role="heading" variant="h2Medium" color={titleColor} numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.stroke.gray.disable,
  },
  arrow: { width: 18, height: 14 },
  title: { flex: 1, paddingVertical: 4 },
});
