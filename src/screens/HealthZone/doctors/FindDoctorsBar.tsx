import { StyleSheet } from "react-native";

import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

/** Leads to the doctors of the specialty that a topic or video belongs to. */
export function FindDoctorsBar({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <StickyButtonsView
      getButtonText={text}
      onButtonPressed={onPress}
      mainContainerStyle={styles.bar}
      buttonStyle={styles.button}
      buttonTextStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 9 },
  button: { height: 50, backgroundColor: ClassicColors.link_color },
  label: { paddingVertical: 0 },
});
