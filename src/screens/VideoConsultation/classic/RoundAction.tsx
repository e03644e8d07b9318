/*
 * Renders one entry of the call's button list as a round icon button, and hands the whole entry
 * back on press, so the parent decides what it does. Whether it is struck through follows from the
 * media state alone; a button that switches nothing never is.
 */
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import type { Media } from "../call/roomState";
import { type CallActionButton, isOff, labelOf } from "./callActionButtons";
import { callColors } from "./classicColors";

type Props = { button: CallActionButton; media: Media; onPress: (button: CallActionButton) => void };

/** A dark round button, struck through while what it switches is off. */
export function RoundAction({ button, media, onPress }: Props) {
  // The line break in a label is for the caption on screen. Here "Stop\nVideo" becomes "Stop
  // Video".
  return (
    <Touchable label={labelOf(button, media).replace("\n", " ")} onPress={() => onPress(button)}>
      <Disc size={50} color={ClassicColors.black}>
        <button.icon size={22} color={ClassicColors.white} />
        {isOff(button, media) && <View style={styles.strike} />}
      </Disc>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strike: {
    position: "absolute",
    width: 4,
    height: 45,
    borderRadius: 2,
    backgroundColor: callColors.strike,
    transform: [{ rotate: "45deg" }],
  },
});
