import { type ReactNode, useState } from "react";
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";

import { useHasBeenSeen } from "../press/useHasBeenSeen";
import { useScreenFocused } from "../screen/useScreenFocused";
import { useWindowInsets } from "../screen/windowInsets";
import { Backdrop } from "./Backdrop";
import { LayerWindow } from "./LayerWindow";
import { ToastFreeZone } from "./ToastFreeZone";
import { useSheetMotion } from "./useSheetMotion";

export type SheetBaseProps = {
  /** What a screen reader calls the sheet. */
  label?: string;
  visible: boolean;
  /** The user asks to close the sheet: by backdrop, drag, back key or close button. */
  onClose: () => void;
  /** The sheet has left the screen. */
  onClosed?: () => void;
  /** In points or as a share of the screen. Without it the sheet is as tall as its content. */
  height?: number | `${number}%`;
  /** The height of a bar at the window's foot, which the sheet then stands on and leaves undimmed. */
  above?: number;
  scrollable?: boolean;
  /** Stays in view under the content. */
  footer?: ReactNode;
  dismissible?: boolean;
  /** False leaves closing to the backdrop and the back key. */
  draggable?: boolean;
  /** Drawn above the content, which may scroll. */
  renderHeader?: (dismiss: () => void) => ReactNode;
  /** Drawn over the sheet, as toasts must be: on Android it is a window above the app's own. */
  overlay?: ReactNode;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const TOP_GAP = 24;

/** A bottom sheet with no look. Its content exists only while it is on screen, and it stays behind with its own screen. */
export function SheetBase(props: SheetBaseProps) {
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
  label,
  onClose,
  height,
  above = 0,
  scrollable = false,
  footer,
  dismissible = true,
  draggable = dismissible,
  renderHeader,
  overlay,
  backdropColor,
  style,
  contentStyle,
  children,
}: SheetBaseProps & { open: boolean; onSlidOut: () => void }) {
  const { top = 0, bottom: systemBar = 0 } = useWindowInsets() ?? {};
  const bottom = above > 0 ? 0 : systemBar;

  function dismiss() {
    if (open && dismissible) onClose();
  }

  const motion = useSheetMotion({ open, draggable, onDraggedAway: dismiss, onSlidOut });
  const { pan, slide, dim, onLayout } = motion;
  const size = { height: typeof height === "number" ? height + bottom : height, paddingBottom: bottom };

  return (
    <LayerWindow label={label} animationType="none" onRequestClose={dismiss}>
      <GestureHandlerRootView style={[styles.fill, { marginBottom: above }]}>
        <Animated.View style={[StyleSheet.absoluteFill, dim]}>
          <Backdrop color={backdropColor} onPress={dismiss} />
        </Animated.View>
        <KeyboardAvoidingView
          behavior="padding"
          // The space for the system bar lies under the keyboard.
          keyboardVerticalOffset={-bottom}
          style={[styles.stage, { paddingTop: top + TOP_GAP }]}
        >
          <GestureDetector gesture={pan}>
            <Animated.View onLayout={onLayout} style={[styles.panel, size, style, slide]}>
              {renderHeader?.(dismiss)}
              {scrollable ? (
                <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={contentStyle}>
                  {children}
                </ScrollView>
              ) : (
                <View style={[styles.body, height !== undefined && styles.fill, contentStyle]}>{children}</View>
              )}
              {footer ? <ToastFreeZone style={styles.footer}>{footer}</ToastFreeZone> : null}
              <TapShield open={open} />
            </Animated.View>
          </GestureDetector>
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
      {overlay}
    </LayerWindow>
  );
}

/**
 * Takes the second half of a double tap: of the one that opened the sheet, which would choose whatever has slid under the
 * finger, and of one on a sheet that is leaving.
 */
function TapShield({ open }: { open: boolean }) {
  const seen = useHasBeenSeen("sheet");
  const [settled, setSettled] = useState(seen);
  if (seen && !settled) setSettled(true);

  if (open && settled) return null;
  // Android would leave out a view that draws nothing.
  return <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: "hidden" },
  stage: { flex: 1, justifyContent: "flex-end", pointerEvents: "box-none" },
  panel: { flexShrink: 1, overflow: "hidden" },
  body: { flexShrink: 1 },
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
});
