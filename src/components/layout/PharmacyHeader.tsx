import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ARROW_LEFT } from "@/assets/imageAssets";
import { HEADER_BACK_TITLE } from "@/services/texts/labels";
import { Picture } from "@foundation/pictures/Picture";

import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import { TitleBar } from "./TitleBar";

type Props = {
  title?: string;
  /** Called instead of going back. */
  onBack?: () => void;
  /** A control at the far end. */
  action?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
};

const ARROW_SIZE = 24;

/** A white header with a back arrow and a centred title. */
export function PharmacyHeader({ title, onBack, action, headerStyle }: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <TitleBar
        title={title}
        backLabel={HEADER_BACK_TITLE}
        onBack={onBack ?? navigation.goBack}
        arrow={<Picture source={ARROW_LEFT} size={ARROW_SIZE} />}
        style={[styles.row, headerStyle]}
        titleStyle={[styles.title, !action && styles.balanced]}
        actions={action}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: ClassicColors.white },
  row: { gap: 12, minHeight: 60, borderBottomWidth: 0, backgroundColor: ClassicColors.white },
  title: {
    ...commonStyles.regularTextStyle,
    fontSize: 16,
    textAlign: "center",
    color: ClassicColors.title_color,
  },
  // Against the arrow, so that the title sits in the middle of the screen.
  balanced: { marginRight: 12 + ARROW_SIZE },
});
