/*
 * Dresses the shared `SheetBase` with the app's panel style, header and toast host. Opening,
 * closing and the remaining props pass through to the base, whose `dismiss` callback reaches the
 * header's close button.
 */
import { StyleSheet } from "react-native";

import { SheetBase, type SheetBaseProps } from "@foundation/overlays/SheetBase";

import { ToastHost } from "../feedback/ToastHost";
import { Colors } from "../tokens/Colors";
import { overlays } from "../tokens/overlays";
import { SheetHeader } from "./SheetHeader";

/** A `title` is drawn with a close button; a sheet without one needs a `label` for screen readers. */
type Name = { title: string; label?: string } | { title?: undefined; label: string };

/**
 * The omitted props are settled here, so callers cannot replace the header or the overlay.
 */
type Props = Name & Omit<SheetBaseProps, "label" | "renderHeader" | "overlay"> & { handle?: boolean };

/**
 * The title doubles as the screen reader label, and the handle follows `dismissible` unless set.
 * With `dismissible` false the header gets no `onClose`, so no close button appears either.
 */
export function Sheet({ title, label = title, dismissible = true, handle = dismissible, style, ...props }: Props) {
  return (
    <SheetBase
      {...props}
      label={label}
      dismissible={dismissible}
      renderHeader={(dismiss) => (
        <SheetHeader title={title} handle={handle} onClose={dismissible ? dismiss : undefined} />
      )}
      overlay={<ToastHost inModal />}
      style={[styles.panel, style]}
    />
  );
}

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
});
