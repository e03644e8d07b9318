/*
 * Draws a spinner and a line of text side by side, centred in a padded row; the one text is both
 * the spinner's label and the visible words.
 */
import { StyleSheet, View } from "react-native";

import { Loader } from "../feedback/Loader";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";

/** Under a list's rows while a further page loads. */
export function MoreLoader({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <Loader label={text} color={ClassicColors.link_color} />
      <CustomFontTextView variant="note">{text}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, padding: 16 },
});
