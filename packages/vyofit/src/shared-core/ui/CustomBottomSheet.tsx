import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { SheetBase, type SheetBaseProps } from "@foundation/overlays/SheetBase";

import { LocalToast } from "../toasts/ToastProvider";
import { background } from "../tokens/FitColors";
import { black } from "../tokens/rgba";
import { CloseButton } from "./CloseButton";
import { Caption } from "./FitText";

type Props = Pick<SheetBaseProps, "onClose" | "onClosed" | "scrollable" | "footer" | "dismissible" | "children"> & {
  isVisible: boolean;
  /** Also what a screen reader calls the sheet, when it is not shown. */
  title: string;
  titleVisible?: boolean;
  /** In place of the visible title. Stays in view when the content scrolls. */
  heading?: ReactNode;
  handleVisible?: boolean;
  isCrossIconVisible?: boolean;
  /** Stands clear of the edges, with all its corners rounded. */
  floating?: boolean;
  /** For long content: a wider handle over tighter corners. */
  tall?: boolean;
  maxHeight?: ViewStyle["maxHeight"];
  containerStyle?: StyleProp<ViewStyle>;
};

export function CustomBottomSheet({
  isVisible,
  title,
  heading,
  titleVisible = heading === undefined,
  handleVisible = true,
  isCrossIconVisible = false,
  floating = false,
  tall = false,
  maxHeight,
  containerStyle,
  ...props
}: Props) {
  return (
    <SheetBase
      {...props}
      visible={isVisible}
      label={title}
      draggable={false}
      backdropColor={black(0.5)}
      overlay={<LocalToast />}
      style={[styles.sheet, floating && styles.floating, tall && styles.tall, { maxHeight }]}
      contentStyle={[styles.content, containerStyle]}
      renderHeader={(dismiss) => (
        <View style={styles.header}>
          {handleVisible && <View style={[styles.handle, tall && styles.wideHandle]} />}
          {titleVisible && <Caption variant="captionMedium">{title}</Caption>}
          {heading}
          {isCrossIconVisible && (
            <View style={styles.cross}>
              <CloseButton size={36} onPress={dismiss} />
            </View>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: background.gray.white },
  floating: { margin: 16, borderRadius: 40, borderTopLeftRadius: 40, borderTopRightRadius: 40 },
  tall: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  header: { gap: 12, padding: 16, paddingTop: 12 },
  handle: { alignSelf: "center", width: 40, height: 4, borderRadius: 2, backgroundColor: background.gray.disable },
  wideHandle: { width: 54 },
  cross: { alignSelf: "flex-end" },
  content: { gap: 20, paddingHorizontal: 16, paddingBottom: 30 },
});
