import { type ReactNode, use, useState } from "react";
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

import { AppModal } from "../dialogs/AppModal";
import { Backdrop } from "../dialogs/Backdrop";
import { useScreenFocused } from "../hooks/useScreenFocused";
import { Colors } from "../tokens/Colors";
import { overlays } from "../tokens/overlays";
import { SheetHeader } from "./SheetHeader";
import { useSheetMotion } from "./useSheetMotion";

/** A `title` is drawn with a close button; a sheet without one needs a `label` for screen readers. */
type Name = { title: string; label?: string } | { title?: undefined; label: string };

type Props = Name & {
  visible: boolean;
  /** The user asks to close the sheet: by backdrop, drag, back key or close button. */
  onClose: () => void;
  /** The sheet has left the screen. */
  onClosed?: () => void;
  /** In points or as a share of the screen. Without it the sheet is as tall as its content. */
  height?: number | `${number}%`;
  scrollable?: boolean;
  /** Stays in view under the content. */
  footer?: ReactNode;
  dismissible?: boolean;
  handle?: boolean;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const TOP_GAP = 24;

/** The bottom sheet. Its content exists only while it is on screen, and it stays behind with its own screen. */
export function Sheet(props: Props) {
  const open = useScreenFocused() && props.visible;
  const [onScreen, setOnScreen] = useState(open);
  if (open && !onScreen) setOnScreen(true);

  function finishClosing() {
    setOnScreen(false);
    if (!props.visible) props.onClosed?.();
  }

  return onScreen && <ShownSheet {...props} open={open} onSlidOut={finishClosing} />;
}

function ShownSheet({
  open,
  onSlidOut,
  title,
  label = title,
  onClose,
  height,
  scrollable = false,
  footer,
  dismissible = true,
  handle = dismissible,
  backdropColor,
  style,
  contentStyle,
  children,
}: Props & { open: boolean; onSlidOut: () => void }) {
  const { top = 0, bottom = 0 } = use(SafeAreaInsetsContext) ?? {};

  function dismiss() {
    if (open && dismissible) onClose();
  }

  const motion = useSheetMotion({ open, draggable: dismissible, onDraggedAway: dismiss, onSlidOut });
  const { pan, slide, dim, onLayout } = motion;
  const size = { height: typeof height === "number" ? height + bottom : height, paddingBottom: bottom };

  return (
    <AppModal visible label={label} animationType="none" onRequestClose={dismiss}>
      <GestureHandlerRootView style={styles.fill}>
        <Animated.View style={[StyleSheet.absoluteFill, dim]}>
          <Backdrop color={backdropColor} onPress={dismiss} />
        </Animated.View>
        <KeyboardAvoidingView behavior="padding" style={[styles.stage, { paddingTop: top + TOP_GAP }]}>
          <GestureDetector gesture={pan}>
            <Animated.View onLayout={onLayout} style={[styles.panel, size, style, slide]}>
              <SheetHeader title={title} handle={handle} onClose={dismissible ? dismiss : undefined} />
              {scrollable ? (
                <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={contentStyle}>
                  {children}
                </ScrollView>
              ) : (
                <View style={[styles.body, height !== undefined && styles.fill, contentStyle]}>{children}</View>
              )}
              {footer ? <View style={styles.footer}>{footer}</View> : null}
              {/* A second tap must not act again on a sheet that is leaving. */}
              {!open && <View style={StyleSheet.absoluteFill} />}
            </Animated.View>
          </GestureDetector>
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: "hidden" },
  stage: { flex: 1, justifyContent: "flex-end", pointerEvents: "box-none" },
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: "hidden",
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  body: { flexShrink: 1 },
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
});
