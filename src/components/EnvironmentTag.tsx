/*
 * Shows the environment's name as a small pill over the app, and renders nothing unless the
 * setting is exactly STAGING or REVIEW.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { settings } from "@platform/settings";

import { AppText } from "./text/AppText";
import { ClassicColors } from "./tokens/ClassicColors";
import { commonStyles } from "./tokens/commonStyles";

const TOP = 15;

/** Marks staging and review builds, on every screen. */
export function EnvironmentTag() {
  // The hook runs before the early return so that hooks are called in the same order on each
  // render.
  const insets = useSafeAreaInsets();
  if (!["STAGING", "REVIEW"].includes(settings.ENV)) return null;
  return (
    <View style={[styles.tag, { top: insets.top + TOP }]}>
      <AppText variant="captionRegular" color={ClassicColors.white} style={commonStyles.semiBoldStyle}>
        {settings.ENV}
      </AppText>
    </View>
  );
}

/**
 * The tag floats above the layout without moving it, and pointerEvents "none" lets touches reach
 * whatever lies beneath.
 */
const styles = StyleSheet.create({
  tag: {
    position: "absolute",
    alignSelf: "center",
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: ClassicColors.app_orange,
    pointerEvents: "none",
  },
});
