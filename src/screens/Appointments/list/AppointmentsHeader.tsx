import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { IC_WHITE_BACK } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

export function AppointmentsHeader({ title, showBack = false }: { title: string; showBack?: boolean }) {
  const navigation = useNavigation();

  return (
    <View style={styles.band}>
      {showBack && (
        <Touchable label="Back" onPress={() => navigation.goBack()}>
          <Picture source={IC_WHITE_BACK} size={18} />
        </Touchable>
      )}
      <AppText role="heading" variant="h2SemiBold" color={Colors.content.additional.white}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: "row", alignItems: "center", gap: 16, minHeight: 60, paddingHorizontal: 16 },
});
