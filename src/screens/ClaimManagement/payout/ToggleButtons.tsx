/*
 * Draws two labels side by side as a radio group, over a highlight that moves under the chosen
 * one. The component keeps no choice of its own: a press only hands the label to `handleToggle`,
 * and the highlight and text colours change once the parent passes a new `selected_button`.
 */
import { View, StyleSheet } from "react-native";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import Animated from "react-native-reanimated";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The label is also the value reported and the React key, so the two texts must differ.
 */
type Props<Text> = { buttons: readonly [Text, Text]; selected_button: Text; handleToggle: (text: Text) => void };

/** A choice between two, with a highlight that slides to the chosen one. */
export function ToggleButtons<Text extends string>({ buttons, selected_button, handleToggle }: Props<Text>) {
  // Only the first label is compared: with ["A", "B"], "A" gives 0% and any other value gives 50%.
  const slide = useAnimatedStyle(() => ({
    left: withTiming(selected_button === buttons[0] ? "0%" : "50%", { duration: 200 }),
  }));

  return (
    <View role="radiogroup" style={styles.box}>
      <Animated.View style={[styles.highlight, slide]} />
      {buttons.map((text) => (
        <Touchable
          key={text}
          role="radio"
          checked={text === selected_button}
          onPress={() => handleToggle(text)}
          style={styles.half}
        >
          <CustomFontTextView
            variant="title"
            maxFontSizeMultiplier={1.2}
            style={[
              commonStyles.BoldStyle,
              styles.text,
              { color: text === selected_button ? colorScheme.AppWhite : colorScheme.AppBlue },
            ]}
          >
            {text}
          </CustomFontTextView>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The highlight is pinned by its top and bottom, so it grows with the box when enlarged text needs
 * more than 56.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "row", minHeight: 56, borderWidth: 1, borderRadius: 8, borderColor: colorScheme.AppBlue },
  half: { flex: 1, alignItems: "center", justifyContent: "center" },
  text: { textAlign: "center" },
  highlight: {
    position: "absolute",
    top: 1,
    bottom: 1,
    width: "50%",
    borderRadius: 8,
    backgroundColor: colorScheme.AppBlue,
  },
});
