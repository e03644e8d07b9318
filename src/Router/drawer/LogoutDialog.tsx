/*
 * Asks for confirmation, has the server revoke the token, and only then signs the user out on the
 * device. A single action runs both steps, and its busy flag locks Cancel and every other way of
 * closing the dialog until they settle. The dialog keeps no state of its own: the parent owns its
 * visibility, and onClose is reached through cancel or handed to signOutUser.
 */
import LogOut from "lucide-react-native/icons/log-out";
import { StyleSheet, View } from "react-native";

import { logout } from "@/api/auth";
import { isSessionOver } from "@/api/core/failures";
import { Button } from "@/components/buttons/Button";
import { Dialog } from "@/components/dialogs/Dialog";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { signOutUser } from "@/services/account/signOutUser";
import { useIsUploading } from "@/services/files/uploadsUnderWay";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

const TOAST_DELAY_MS = 500;
const WHITE = Colors.content.additional.white;

export function LogoutDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const token = useToken();

  const logOut = useAction(async () => {
    // A token that the server no longer knows is as good as revoked.
    const revoked = await logout(token).catch(isSessionOver);
    // Any failure that isSessionOver does not accept ends here. The user stays signed in and the
    // dialog stays open, so Log Out can be pressed again.
    if (!revoked) return HVBaseComponent.renderErrorToast("Something went wrong!");
    await signOutUser({ onFinally: onClose });
    // Reached only if signOutUser resolves. The timer touches no state of this component, so it
    // may fire after the dialog is gone.
    setTimeout(() => HVBaseComponent.renderSuccessToast("You have successfully logged out."), TOAST_DELAY_MS);
  });

  // The server may have signed the user out already, so it is too late to cancel.
  const cancel = () => !logOut.busy && onClose();

  return (
    <Dialog visible={visible} label="Logging Out?" onClose={cancel} closeOnBackdrop={false} style={styles.card}>
      <View style={styles.disc}>
        <LogOut size={24} color={WHITE} />
      </View>
      <AppText role="heading" variant="h2SemiBold" color={Colors.content.gray.emphasis}>
        Logging Out?
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        Are you sure you want to log out?
      </AppText>
      <UploadWarning />
      <View style={styles.buttons}>
        <Button look="danger" size="large" disabled={logOut.busy} onPress={cancel} style={styles.button}>
          Cancel
        </Button>
        <Button look="primary" size="large" loading={logOut.busy} onPress={logOut.run} style={styles.button}>
          Log Out
        </Button>
      </View>
    </Dialog>
  );
}

/**
 * A component of its own, so that a change in the uploads re-renders this text and not the whole
 * dialog. It only warns: Log Out stays enabled.
 */
function UploadWarning() {
  if (!useIsUploading()) return null;
  return (
    <AppText color={Colors.content.gray.secondary} align="center">
      Files that you added are still being uploaded. If you log out now, they may be lost.
    </AppText>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 380, alignItems: "center", gap: 8, padding: 24, borderRadius: 16 },
  disc: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    marginBottom: 8,
    borderRadius: 28,
    backgroundColor: Colors.background.danger.emphasis,
  },
  buttons: { alignSelf: "stretch", flexDirection: "row", gap: 12, marginTop: 16 },
  button: { flex: 1, borderRadius: 12 },
});
