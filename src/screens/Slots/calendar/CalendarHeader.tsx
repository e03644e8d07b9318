/*
 * Draws the title bar on the primary background, with a back button and a call button whose
 * presses go straight to the caller's handlers. It keeps no state.
 */
import Phone from "lucide-react-native/icons/phone";
import { StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { TitleBar } from "@/components/layout/TitleBar";
import { Colors } from "@/components/tokens/Colors";

type Props = { title: string; onCallPress: () => void; onBackPress: () => void };

/**
 * Fits the bar's onDark look, as the call icon sits on the primary background.
 */
const WHITE = Colors.content.additional.white;

export function CalendarHeader({ title, onCallPress, onBackPress }: Props) {
  return (
    <TitleBar
      look="onDark"
      title={title}
      backLabel="Go back"
      onBack={onBackPress}
      actions={<IconButton icon={Phone} label="Call the clinic" color={WHITE} onPress={onCallPress} />}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 56, backgroundColor: Colors.background.primary.default } });
