import { StyleSheet, useWindowDimensions, View } from "react-native";

import { Bars } from "../animations/Bars";
import { ClassicColors } from "../tokens/ClassicColors";

/** Veils the whole window and takes its touches. Place it last in the screen. */
export function BarLoader() {
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.veil, { width, height }]}>
      <Bars height={50} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: "absolute",
    top: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ClassicColors.white,
    opacity: 0.7,
  },
});
