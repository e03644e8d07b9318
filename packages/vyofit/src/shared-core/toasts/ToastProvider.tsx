/*
 * Draws the toasts that the toast manager passes on. ToastProvider registers a callback that puts
 * each toast into a small store, from which either the provider or an open sheet's LocalToast
 * draws it. That store also counts open sheets, and the provider draws nothing while the count is
 * above zero, so a toast does not appear twice. A timer in the provider clears the toast, so the
 * provider must stay mounted beneath the sheets.
 */
import { type PropsWithChildren, useEffect, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { create } from "zustand";

import { useToastLift } from "@foundation/overlays/ToastFreeZone";
import { Touchable } from "@foundation/press/Touchable";
import { useAnnouncement } from "@foundation/text/announce";

import { background, content } from "../tokens/FitColors";
import { FitText } from "../ui/FitText";
import { clearAllToasts, type ToastOptions, toastManager } from "./toastManager";

const DURATION_MS = 3000;
const FILLS = {
  success: content.success.emphasis,
  error: background.danger.emphasis,
  info: background.primary.default,
  warning: content.accent.emphasis,
};

/**
 * Holds one toast at a time, so a new one replaces the last. Sheets are counted, not flagged: when
 * one of two closes, the count goes from 2 to 1 and the provider still holds back.
 */
const useDisplay = create<{ toast?: ToastOptions & { message: string }; sheets: number }>(() => ({ sheets: 0 }));

const hideToast = () => useDisplay.setState({ toast: undefined });

/** Shows the module's toasts over its children. */
export function ToastProvider({ children }: PropsWithChildren) {
  const { toast, sheets } = useDisplay();
  useAnnouncement(toast?.message);

  // A layout effect runs before the children's ordinary effects, so a toast raised there on first
  // mount already finds the callback.
  useLayoutEffect(() => {
    // Each call builds a new object, which is what restarts the timer below even for the same
    // message.
    toastManager.registerCallback((message, options) => useDisplay.setState({ toast: { message, ...options } }));
    return () => {
      // A failure that is told after sign-out must not wait for the next user.
      toastManager.registerCallback(undefined);
      clearAllToasts();
      hideToast();
    };
  }, []);

  // The cleanup stops the old timer when a toast is replaced, or the new one would vanish when the
  // first one's time ran out.
  useEffect(() => {
    if (!toast) return undefined;
    // A duration of 0 also gives the standard time.
    const timer = setTimeout(hideToast, toast.duration || DURATION_MS);
    return () => clearTimeout(timer);
  }, [toast]);

  return (
    <View style={styles.fill}>
      {children}
      {sheets === 0 && <Toast />}
    </View>
  );
}

/** A sheet is a window above the screens, so it draws the toasts while it is open, clear of its own buttons. */
export function LocalToast() {
  // Selects only a boolean, so a change from one toast to another does not redraw this component
  // by itself.
  const isShown = useDisplay(({ toast }) => toast !== undefined);
  const top = useSafeAreaInsets().top + 16;

  useEffect(() => {
    useDisplay.setState(({ sheets }) => ({ sheets: sheets + 1 }));
    return () => useDisplay.setState(({ sheets }) => ({ sheets: sheets - 1 }));
  }, []);

  return (
    <>
      <Toast inSheet />
      {isShown && (
        <Touchable label="Hide message" onPress={hideToast} style={[styles.close, { top }]}>
          <FitText color={content.gray.white}>✕</FitText>
        </Touchable>
      )}
    </>
  );
}

/**
 * Inside a sheet the toast sits at the top whatever position it asks for; elsewhere it sits at the
 * bottom unless "top" is given. It lets touches through, which is why the sheet's close button is
 * a separate element drawn over it, with extra padding keeping the text clear.
 */
function Toast({ inSheet = false }) {
  const toast = useDisplay((display) => display.toast);
  const bottom = useToastLift(16);
  const top = useSafeAreaInsets().top + 16;
  if (!toast) return null;

  const { type = "info", position, message } = toast;
  return (
    <View
      accessible
      role="alert"
      testID={`${type}-toast`}
      style={[
        styles.toast,
        inSheet && styles.closable,
        inSheet || position === "top" ? { top } : { bottom },
        { backgroundColor: FILLS[type] },
      ]}
    >
      <FitText variant="body3Medium" color={content.gray.white}>
        {message}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  toast: { position: "absolute", left: 16, right: 16, padding: 14, borderRadius: 12, pointerEvents: "none" },
  closable: { paddingRight: 44 },
  close: { position: "absolute", right: 16, width: 44, paddingVertical: 14, alignItems: "center" },
});
