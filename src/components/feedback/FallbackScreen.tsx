/*
 * Shows an orange spinner on a plain white page, with no state or text.
 */
import { StyleSheet, View } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";
import { Loader } from "./Loader";

/** Shown while the router decides on the first route. */
export function FallbackScreen() {
  return (
    <View style={styles.screen}>
      <View style={styles.space} />
      <Loader color={ClassicColors.app_orange} />
    </View>
  );
}

/**
 * The empty box of 200 by 100 is centred together with the spinner, which puts the spinner's
 * middle 50 below that of the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: ClassicColors.white },
  space: { width: 200, height: 100 },
});
