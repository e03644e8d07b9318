import ArrowLeft from "lucide-react-native/icons/arrow-left";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = { titleText: string; headerBackPress: () => void };

const WHITE = Colors.content.additional.white;

/** A white title and back arrow, for a screen with a dark top. */
export function InstantCallHeader({ titleText, headerBackPress }: Props) {
  return (
    <View style={styles.bar}>
      <IconButton icon={ArrowLeft} size={24} color={WHITE} label="Back" onPress={() => headerBackPress()} />
      <AppText role="heading" variant="h2SemiBold" color={WHITE} maxFontSizeMultiplier={1.15}>
        {titleText}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 12, height: 62, paddingHorizontal: 16 },
});
