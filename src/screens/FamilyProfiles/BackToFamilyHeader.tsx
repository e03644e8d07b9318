import { StyleSheet, View } from "react-native";

import { arrowBack } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/** A header without a title: the words belong to the way back. */
export function BackToFamilyHeader({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.bar}>
      <Touchable label="Back to Family Profiles" onPress={onPress} style={styles.back}>
        <Picture source={arrowBack} tintColor={Colors.content.gray.default} style={styles.arrow} />
        <AppText variant="h2Medium">Family Profiles</AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", minHeight: 56, borderBottomWidth: 1, borderBottomColor: Colors.stroke.gray.disable },
  back: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16 },
  arrow: { width: 18, height: 14 },
});
