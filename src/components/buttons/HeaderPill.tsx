/*
 * Draws a rounded touchable with a white icon and one line of white text on a fill that the caller
 * picks. The props that the drawing does not use, such as the press handler and the label, go to
 * the touchable in one spread.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  icon: LucideIcon;
  text: string;
  backgroundColor: string;
  label?: string;
  hint?: string;
  disabled?: boolean;
  onPress: () => void;
};

const WHITE = Colors.content.additional.white;

/** The small button at the right of a dark header. */
export function HeaderPill({ icon: Icon, text, backgroundColor, hint, ...control }: Props) {
  // Disabling fades the whole pill by opacity, because the fill belongs to the caller and no grey
  // is set here to replace it.
  return (
    <Touchable
      {...control}
      accessibilityHint={hint}
      style={[styles.pill, { backgroundColor }, control.disabled && styles.disabled]}
    >
      <Icon size={16} color={WHITE} style={styles.icon} />
      <AppText variant="body3Medium" color={WHITE} numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </Touchable>
  );
}

/**
 * The text may shrink and the icon may not, so a long text is cut short on its one line while the
 * icon keeps its 16 points.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  disabled: { opacity: 0.7 },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
