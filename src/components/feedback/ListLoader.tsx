/*
 * Centres a large spinner in the room its parent leaves, so the parent needs a height of its own
 * for `flex: 1` to fill.
 */
import { StyleSheet, View } from "react-native";

import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { Loader } from "./Loader";

export function ListLoader() {
  return (
    <View style={styles.space}>
      <Loader size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, marginTop: ClassicDimensions.medium, alignItems: "center", justifyContent: "center" },
});
