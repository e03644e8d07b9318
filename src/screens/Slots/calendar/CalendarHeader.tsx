import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Phone from "lucide-react-native/icons/phone";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = { title: string; onCallPress: () => void; onBackPress: () => void };

const WHITE = Colors.content.additional.white;

export function CalendarHeader({ title, onCallPress, onBackPress }: Props) {
  return (
    <View style={styles.bar}>
      <IconButton icon={ArrowLeft} label="Go back" color={WHITE} size={24} onPress={onBackPress} />
      <AppText role="heading" variant="h2SemiBold" color={WHITE} numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <IconButton icon={Phone} label="Call the clinic" color={WHITE} onPress={onCallPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    backgroundColor: Colors.background.primary.default,
  },
  title: { flex: 1 },
});
