import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { Backdrop } from "@foundation/overlays/Backdrop";

import { Colors } from "../tokens/Colors";
import { AppModal } from "./AppModal";

type Props = {
  visible: boolean;
  label: string;
  /** Called by the back key and by a touch outside the card. Without it the dialog stays. */
  onClose?: () => void;
  closeOnBackdrop?: boolean;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white card in the middle of the dimmed screen. */
export function Dialog({ visible, label, onClose, closeOnBackdrop = true, backdropColor, style, children }: Props) {
  return (
    <AppModal visible={visible} label={label} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        <Backdrop color={backdropColor} onPress={closeOnBackdrop ? onClose : undefined} />
        <View style={[styles.card, style]}>{children}</View>
      </KeyboardAvoidingView>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 16 },
  card: {
    width: "100%",
    maxWidth: 480,
    maxHeight: "90%",
    padding: 20,
    borderRadius: 12,
    backgroundColor: Colors.background.additional.white,
  },
});
