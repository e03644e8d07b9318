/*
 * Shows two dialogs of the instant call flow, one asking to confirm a start and one saying a limit
 * is reached. Both hand their text and buttons to Notice, which does the layout and picks its look
 * from whether it was given onDismiss. No state is kept here: visible comes from the caller, and
 * presses only run the caller's callbacks.
 */
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { WARNING_RED } from "@/assets/imageAssets";
import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Picture } from "@foundation/pictures/Picture";
import { besideText } from "@foundation/text/enlarged";

type Message = { visible: boolean; title: string; description: string };

type NoticeProps = Message & {
  /** Makes it a warning, which a cross and the back key close. */
  onDismiss?: () => void;
  children: ReactNode;
};

/**
 * Without onDismiss the picture and cross are left out, the heading takes the larger-role "title"
 * variant, and Dialog receives no onClose. Backdrop closing is off in both cases.
 */
function Notice({ visible, title, description, onDismiss, children }: NoticeProps) {
  return (
    <Dialog visible={visible} label={title} onClose={onDismiss} closeOnBackdrop={false} style={styles.card}>
      {onDismiss && (
        <>
          <Picture source={WARNING_RED} size={40} />
          <IconButton icon={X} size={18} label="Close" onPress={onDismiss} style={styles.cross} />
        </>
      )}
      <CustomFontTextView role="heading" variant={onDismiss ? "strong" : "title"} style={styles.centred}>
        {title}
      </CustomFontTextView>
      <CustomFontTextView variant="text" style={styles.centred}>
        {description}
      </CustomFontTextView>
      <View style={[styles.buttons, besideText().row]}>{children}</View>
    </Dialog>
  );
}

type ConfirmProps = Message & { cancelText?: string; confirmText?: string; onClose: () => void; onStart: () => void };

/**
 * onClose is taken out before the rest is gathered, so message holds just visible, title and
 * description. Notice therefore gets no onDismiss, and the user has to pick one of the two
 * buttons.
 */
export function ConfirmActionModal({
  cancelText = "Not Now",
  confirmText = "Start Consultation",
  onClose,
  onStart,
  ...message
}: ConfirmProps) {
  const button = [styles.button, besideText().text];

  return (
    <Notice {...message}>
      <Button look="navyOutlined" size="medium" onPress={onClose} style={button}>
        {cancelText}
      </Button>
      <Button look="navy" size="medium" commits onPress={onStart} style={button}>
        {confirmText}
      </Button>
    </Notice>
  );
}

type LimitProps = {
  visible?: boolean;
  modalTitle?: string;
  description?: string;
  onClose: () => void;
  onButtonClick: () => void;
};

/**
 * The cross runs onClose while the button runs onButtonClick, so a caller can tell leaving for
 * home from merely closing. With no visible prop it stays hidden.
 */
export function LimitReachedModal({
  visible = false,
  modalTitle = "Limit Reached",
  description = "You have used all instant appointments for today",
  onClose,
  onButtonClick,
}: LimitProps) {
  return (
    <Notice visible={visible} title={modalTitle} description={description} onDismiss={onClose}>
      <Button look="navy" size="medium" onPress={onButtonClick} style={styles.button}>
        Back to Home
      </Button>
    </Notice>
  );
}

/**
 * Two buttons with flex 1 share the row: at the full 296 width, less the gap of 16, each gets 140.
 * A lone button fills it.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 16, paddingHorizontal: 16 },
  cross: { position: "absolute", top: 16, right: 16 },
  centred: { maxWidth: 296, textAlign: "center" },
  buttons: { flexDirection: "row", width: "100%", maxWidth: 296, gap: 16 },
  button: { flex: 1, paddingHorizontal: 4 },
});
