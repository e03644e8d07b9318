/*
 * Frames a screen as a coloured title bar above a white panel that fills the remaining height.
 * `footer` and `overlay` pass through to `Screen` untouched.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Colors } from "../tokens/Colors";
import { InstantCallHeader } from "./InstantCallHeader";
import { Screen } from "./Screen";

type Props = {
  title: string;
  backLabel?: string;
  onBack: () => void;
  footer?: ReactNode;
  overlay?: ReactNode;
  children: ReactNode;
};

/**
 * Shared by the status bar and the area behind the panel, so the two look like one surface.
 */
const TOP_COLOR = Colors.background.primary.secondary;

/** A white panel with rounded shoulders under a blue title bar. */
export function PanelScreen({ title, backLabel, onBack, children, ...frame }: Props) {
  return (
    <Screen {...frame} statusBarColor={TOP_COLOR} barStyle="light-content" contentStyle={styles.top}>
      <InstantCallHeader titleText={title} backLabel={backLabel} headerBackPress={onBack} />
      <View style={styles.panel}>{children}</View>
    </Screen>
  );
}

/**
 * `overflow: "hidden"` clips the children to the rounded corners; otherwise their square edges
 * could cover the colour that shows there.
 */
const styles = StyleSheet.create({
  top: { backgroundColor: TOP_COLOR },
  panel: {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.background.additional.white,
  },
});
