/*
 * Draws a pressable card for one item in progress: a picture, a title line, an optional subtitle
 * and an arrow or spinner in a row, with helper text and further content beneath. It keeps no
 * state and knows nothing of bookings, so each caller supplies the texts and decides what a press
 * does.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  /**
   * A finished element, drawn as it is. Its width sets where the title starts, so cards line up
   * only if their pictures take equal room.
   */
  picture: ReactNode;
  title?: string;
  /** Follows the title on its line, in grey. */
  aside?: string;
  subtitle?: string;
  /** Runs across the card, below the row. */
  helperText?: string;
  /**
   * Swaps the arrow for a spinner; the press handler stays the same.
   */
  loading?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

const caption = { variant: "captionRegular", color: Colors.content.gray.secondary } as const;

/** The one look of everything in progress. */
export function ActivityCard({ picture, title, aside, subtitle, helperText, loading, onPress, children }: Props) {
  // `Boolean` matters in the conditions below: with an empty string, a bare `&&` would hand that
  // string to a view, and React Native allows strings only inside text elements.
  return (
    <Touchable onPress={onPress} pressedOpacity={0.8} style={styles.card}>
      <View style={styles.row}>
        {picture}
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <AppText variant="body3Bold" color={Colors.content.gray.emphasis} numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            {Boolean(aside) && (
              <AppText {...caption} numberOfLines={1} style={styles.aside}>
                {aside}
              </AppText>
            )}
          </View>
          {Boolean(subtitle) && <AppText {...caption}>{subtitle}</AppText>}
        </View>
        {loading ? <Loader size="small" /> : <ChevronRight size={18} color={Colors.content.gray.tertiary} />}
      </View>
      {Boolean(helperText) && (
        <AppText {...caption} style={styles.helper}>
          {helperText}
        </AppText>
      )}
      {children}
    </Touchable>
  );
}

/**
 * On a narrow line the title shrinks and is cut, while the aside keeps its full width.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderRadius: 8, backgroundColor: Colors.background.gray.secondary },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
  titleLine: { flexDirection: "row", alignItems: "baseline", gap: 4 },
  title: { flexShrink: 1 },
  aside: { flexShrink: 0 },
  helper: { paddingTop: 8, lineHeight: 16, borderTopWidth: 1, borderTopColor: Colors.stroke.gray.disable },
});
