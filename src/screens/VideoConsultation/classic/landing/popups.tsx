/*
 * Provides the two dialogs that can cover the landing page, one for an expired appointment and one
 * for a failed connection. Both are built on a private `Popup` that fixes the card's layout, and
 * they differ in icon, wording and the buttons passed as children. Neither holds state: the caller
 * decides through `visible` when a dialog shows, and a button press only reports back or opens the
 * dialer.
 */
import type { LucideIcon } from "lucide-react-native";
import ClockAlert from "lucide-react-native/icons/clock-alert";
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { openDialer } from "@platform/calling";
import { log } from "@platform/log";

type PopupProps = {
  visible: boolean;
  icon: LucideIcon;
  title: string;
  text: string;
  onBack: () => void;
  children: ReactNode;
};

/**
 * A tap on the backdrop does not close the dialog, so the user has to choose a way out. The
 * dialog's own close request goes to `onBack`, and `title` doubles as its label.
 */
function Popup({ visible, icon: Icon, title, text, onBack, children }: PopupProps) {
  return (
    <Dialog visible={visible} label={title} onClose={onBack} closeOnBackdrop={false} style={styles.card}>
      <Disc size={88}>
        <Icon size={44} color={colorScheme.AppBlue} />
      </Disc>
      <CustomFontTextView role="heading" variant="heading" style={styles.text}>
        {title}
      </CustomFontTextView>
      <CustomFontTextView role="alert" variant="body" style={styles.text}>
        {text}
      </CustomFontTextView>
      {children}
    </Dialog>
  );
}

type ExpiredProps = { visible: boolean; contactNumber: string; closeButtonPressed: () => void };

/**
 * The cross and the dialog's close request share one handler. Calling the helpline does not close
 * the popup, so it is still there when the user returns from the dialer. `contactNumber` may be an
 * empty string, as the landing view passes "" when it has no number.
 */
export function ExpiredLinkPopup({ visible, contactNumber, closeButtonPressed }: ExpiredProps) {
  return (
    <Popup
      visible={visible}
      icon={ClockAlert}
      title="Appointment Time Expired"
      text="Your video consultation appointment time has expired."
      onBack={closeButtonPressed}
    >
      <View style={styles.buttons}>
        <Button
          look="navy"
          size="medium"
          onPress={() => openDialer(contactNumber).catch(log.warn)}
          style={styles.button}
        >
          Call Helpline
        </Button>
      </View>
      <IconButton icon={X} label="Close" onPress={closeButtonPressed} style={styles.close} />
    </Popup>
  );
}

type FailedProps = { visible: boolean; onRetry: () => void; goBack: () => void };

/**
 * "Back to Home" and the dialog's close request both run `goBack`. "Try again" hides nothing by
 * itself; the popup goes once the caller turns `visible` off.
 */
export function NetworkRequestFailedModal({ visible, onRetry, goBack }: FailedProps) {
  return (
    <Popup
      visible={visible}
      icon={TriangleAlert}
      title="Oops! Something went wrong"
      text="Please check your connection and try again"
      onBack={goBack}
    >
      <View style={styles.buttons}>
        <Button look="navyOutlined" size="medium" onPress={goBack} style={styles.button}>
          Back to Home
        </Button>
        <Button look="navy" size="medium" onPress={onRetry} style={styles.button}>
          Try again
        </Button>
      </View>
    </Popup>
  );
}

/**
 * With `flex: 1` the buttons share the row evenly: two take half each, and a single one fills it.
 * The cross is positioned absolutely, so it takes no space in the card's column.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 10 },
  text: { textAlign: "center" },
  buttons: { alignSelf: "stretch", flexDirection: "row", gap: 12, marginTop: 8 },
  button: { flex: 1 },
  close: { position: "absolute", top: 16, right: 16 },
});
