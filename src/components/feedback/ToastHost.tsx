/*
 * Subscribes to the toast store and draws the toasts that it gives for this host. A host registers
 * itself after mounting, under an id of its own and with `inModal`, and asks `toastsFor` by that
 * id. This lets the root's host and a modal's be mounted at once without knowing of each other.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import CircleCheck from "lucide-react-native/icons/circle-check";
import { useEffect, useId, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

import { useToastLift } from "@foundation/overlays/ToastFreeZone";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { overlays } from "../tokens/overlays";
import { toastStore, type Toast } from "./toasts";

const LIFT = 50;
const WHITE = Colors.content.additional.white;
/**
 * Looked up by a toast's `kind`, so a new kind needs an entry here.
 */
const LOOKS = {
  success: { Icon: CircleCheck, backgroundColor: Colors.content.success.emphasis },
  error: { Icon: CircleAlert, backgroundColor: Colors.background.danger.emphasis },
};

/** Draws the toasts. One is mounted last in the app's root, and `AppModal` brings its own. */
export function ToastHost({ inModal = false }) {
  const id = useId();
  // React compares snapshots by identity, so `toastsFor` has to return the same array until
  // something changes, or the host would render without end.
  const toasts = useSyncExternalStore(toastStore.subscribe, () => toastStore.toastsFor(id));
  const bottom = useToastLift(LIFT);

  // What `addHost` returns serves as the effect's clean-up, which React runs on unmount and before
  // it registers a changed `id` or `inModal`.
  useEffect(() => toastStore.addHost(id, inModal), [id, inModal]);

  // Covers both a missing list and an empty one.
  if (!toasts?.length) return null;
  return (
    <View style={[styles.host, { bottom }]}>
      {toasts.map((toast) => (
        <ToastView key={`${toast.kind}:${toast.title}`} {...toast} />
      ))}
    </View>
  );
}

function ToastView({ kind, title }: Toast) {
  const { Icon, backgroundColor } = LOOKS[kind];
  return (
    <View accessible testID={`${kind}-toast`} role="alert" style={[styles.toast, { backgroundColor }]}>
      <Icon size={20} color={WHITE} style={styles.icon} />
      {title !== "" && (
        <AppText variant="body3Medium" color={WHITE} style={styles.title}>
          {title}
        </AppText>
      )}
    </View>
  );
}

/**
 * Among siblings the host lies above `BlockingLoader`, 10000 against 9999, and it lets touches
 * through to what is under it.
 */
const styles = StyleSheet.create({
  host: {
    position: "absolute",
    left: 24,
    right: 24,
    zIndex: 10000,
    alignItems: "center",
    gap: 8,
    pointerEvents: "none",
  },
  toast: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 22,
    boxShadow: overlays.floatingShadow,
  },
  icon: { flexShrink: 0 },
  title: { flexShrink: 1 },
});
