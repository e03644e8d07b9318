import { StyleSheet, View, type ViewProps } from "react-native";

/** Takes the room that is left, and holds its children in the middle of it. */
export function Centered({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.middle, style]} />;
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
});
