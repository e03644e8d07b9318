import { HeaderHeightContext } from "@react-navigation/elements";
import { type ReactNode, type Ref, use } from "react";
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type StatusBarStyle,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

import { ToastFreeZone } from "@foundation/overlays/ToastFreeZone";
import { WindowInsetsContext, useWindowInsets } from "@foundation/screen/windowInsets";

import { Colors } from "../tokens/Colors";
import { FocusAwareStatusBar } from "./FocusAwareStatusBar";

type Props = {
  header?: ReactNode;
  /** Stays at the foot of the screen, above the keyboard. */
  footer?: ReactNode;
  /** Drawn over everything, header and footer included: a blocking loader. */
  overlay?: ReactNode;
  /** Lets the body scroll. Leave it off when the body is a list. */
  scroll?: boolean;
  /** The scrolling body, for a screen that moves it. */
  scrollRef?: Ref<ScrollView>;
  /** The scrolling body may hold no control, so it takes the focus itself, for a keyboard to scroll it. */
  textOnly?: boolean;
  backgroundColor?: string;
  statusBarColor?: string;
  barStyle?: StatusBarStyle;
  /** The edges kept clear of the system bars. */
  edges?: readonly ("top" | "bottom")[];
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const WHITE = Colors.background.additional.white;

/** The frame of a screen: status bar, safe area, header, body and footer. */
export function Screen({
  header,
  footer,
  overlay,
  scroll = false,
  scrollRef,
  textOnly = false,
  backgroundColor = WHITE,
  statusBarColor = WHITE,
  barStyle = "dark-content",
  edges = ["top", "bottom"],
  contentStyle,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const windowInsets = useWindowInsets();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const top = edges.includes("top") ? insets.top : 0;
  const bottom = edges.includes("bottom") ? insets.bottom : 0;
  // Headers and footers that mind the insets themselves must not add them a second time.
  const insetsLeft = { ...insets, top: insets.top - top, bottom: insets.bottom - bottom };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The keyboard is measured against the window, and this view against the space under the stack's header. What is
      // kept clear for the lower system bar makes room for the keyboard too.
      keyboardVerticalOffset={headerHeight - bottom}
      style={[styles.fill, { backgroundColor }]}
    >
      <FocusAwareStatusBar barStyle={barStyle} backgroundColor={statusBarColor} />
      <View style={{ height: top, backgroundColor: statusBarColor }} />
      <WindowInsetsContext value={windowInsets}>
        <SafeAreaInsetsContext value={insetsLeft}>
          {header}
          {scroll ? (
            <ScrollView
              ref={scrollRef}
              style={styles.fill}
              contentContainerStyle={[styles.grow, contentStyle]}
              keyboardShouldPersistTaps="handled"
              tabIndex={textOnly ? 0 : undefined}
            >
              {children}
            </ScrollView>
          ) : (
            <View style={[styles.fill, contentStyle]}>{children}</View>
          )}
          {footer ? <ToastFreeZone>{footer}</ToastFreeZone> : null}
        </SafeAreaInsetsContext>
      </WindowInsetsContext>
      <View style={{ height: bottom, backgroundColor: footer ? WHITE : backgroundColor }} />
      {overlay}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
});
