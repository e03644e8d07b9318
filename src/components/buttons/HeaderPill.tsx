import type { LucideIcon } from "lucide-react-native";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = { icon: LucideIcon; text: string; backgroundColor: string; hint?: string; onPress: () => void };

const WHITE = Colors.content.additional.white;

/** The small button at the right of a dark header. */
export function HeaderPill({ icon: Icon, text, backgroundColor, hint, onPress }: Props) {
  return (
    <Touchable accessibilityHint={hint} onPress={onPress} style={[styles.pill, { backgroundColor }]}>
      <Icon size={16} color={WHITE} />
      <AppText variant="body3Medium" color={WHITE} numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  text: { flexShrink: 1 },
});
