/*
 * Provides the headings of the health zone's screens: a title bar with a way back, a plain section
 * title, or a bar with only the way back.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { TitleBar } from "@/components/layout/TitleBar";
import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack } from "@/navigation/NavigationHelpers";

/** With the way back it is the feed's title bar, white on the band; without, the title of a section. */
export function HealthZoneHeader({ text, isBackButton = false }: { text: string; isBackButton?: boolean }) {
  // Called before the branch because hooks must run in the same order on every render, even though
  // the section title makes no use of it.
  const navigation = useNavigation();
  if (isBackButton) return <TitleBar look="onDark" title={text} onBack={() => GoBack({ navigation })} />;
  return (
    <AppText role="heading" variant="h2SemiBold" style={styles.section}>
      {text}
    </AppText>
  );
}

/**
 * The caller passes the way back, so this one needs no navigation hook. Without the bottom border,
 * the white bar runs on into a white heading below it.
 */
export function AnimatedCategoryHeader({ onBack }: { onBack: () => void }) {
  return <TitleBar onBack={onBack} style={styles.plain} />;
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingTop: 20 },
  plain: { borderBottomWidth: 0, backgroundColor: ClassicColors.white },
});
