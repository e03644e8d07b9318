import { StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { ClickableText } from "@/components/buttons/ClickableText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Picture } from "@foundation/pictures/Picture";

type Props = { rightText: string; onRightButtonPress: () => void };

export function HeaderWithLogo({ rightText, onRightButtonPress }: Props) {
  return (
    <View style={styles.row}>
      <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
      <ClickableText text={rightText} onPress={onRightButtonPress} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: 16,
    marginTop: 42,
  },
  logo: { width: 92, height: 20 },
  text: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.app_blue },
});
