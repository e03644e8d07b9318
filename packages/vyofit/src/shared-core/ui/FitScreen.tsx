import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { type PropsWithChildren, use } from "react";
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ToastFreeZone } from "@foundation/overlays/ToastFreeZone";

import { background } from "../tokens/FitColors";
import { Fill } from "./layout";
import { useFitStatusBar } from "./useFitStatusBar";

type Props = PropsWithChildren<{
  backgroundColor?: string;
  /** For a dark top: the status bar's content turns light. */
  dark?: boolean;
  /** The host hides its tab bar for this screen. */
  withoutTabBar?: boolean;
}>;

/** The frame of a screen: status bar, safe area and keyboard. */
export function FitScreen({
  backgroundColor = background.gray.white,
  dark = false,
  withoutTabBar = false,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const standsOnTabBar = use(BottomTabBarHeightContext) !== undefined && !withoutTabBar;
  useFitStatusBar({ style: dark ? "light-content" : "dark-content" });

  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.fill, { backgroundColor }]}>
      <Fill style={{ marginTop: top, marginBottom: standsOnTabBar ? 0 : bottom }}>{children}</Fill>
    </KeyboardAvoidingView>
  );
}

/** The part of a screen that scrolls. */
export function ScrollBody({
  gap = 16,
  style,
  children,
}: PropsWithChildren<{ gap?: number; style?: StyleProp<ViewStyle> }>) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.fill}
      contentContainerStyle={[styles.body, { gap }, style]}
    >
      {children}
    </ScrollView>
  );
}

/** The buttons at a screen's foot. */
export function Footer({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <ToastFreeZone style={[styles.footer, style]}>{children}</ToastFreeZone>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flexGrow: 1, padding: 16 },
  footer: { gap: 10, padding: 16, paddingTop: 12 },
});
