/*
 * Draws the way into the records in one of two forms, a round icon with a count or a labelled
 * button, and leaves the press to its parent.
 */
import Folder from "lucide-react-native/icons/folder";
import FolderPlus from "lucide-react-native/icons/folder-plus";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

const { app_orange: ORANGE, white: WHITE } = ClassicColors;

export function RecordsButton({ round, count, onPress }: { round: boolean; count: number; onPress: () => void }) {
  // The round form has no visible words, so its label names it and includes the count.
  return round ? (
    <Touchable label={`Medical Records, ${count}`} onPress={onPress} style={styles.circle}>
      <Folder size={22} color={WHITE} />
      <View style={styles.badge}>
        <CustomFontTextView variant="label" style={styles.count}>
          {count}
        </CustomFontTextView>
      </View>
    </Touchable>
  ) : (
    <Button look="navy" size="small" color={ORANGE} icon={FolderPlus} onPress={onPress} style={styles.button}>
      Add Records
    </Button>
  );
}

/**
 * `as const` keeps the literal types that style properties ask for; a plain string would not fit
 * them.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * Each radius is half the height. The badge is a circle at its least width of 18 and grows into a
 * pill for longer counts.
 */
const styles = StyleSheet.create({
  circle: { ...centred, width: 50, height: 50, borderRadius: 25, backgroundColor: ORANGE },
  badge: {
    ...centred,
    position: "absolute",
    top: -2,
    right: -2,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: WHITE,
  },
  count: { color: ClassicColors.orange_text },
  button: { alignSelf: "flex-end", paddingHorizontal: 12 },
});
