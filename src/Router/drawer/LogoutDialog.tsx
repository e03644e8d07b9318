import LogOut from "lucide-react-native/icons/log-out";
import { StyleSheet, View } from "react-native";

import { logout } from "@/api/auth";
import { Dialog } from "@/components/dialogs/Dialog";
import { Loader } from "@/components/feedback/Loader";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { signOutUser } from "@/services/account/signOutUser";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { Touchable } from "@foundation/press/Touchable";

const TOAST_DELAY_MS = 500;
const WHITE = Colors.content.additional.white;

export function LogoutDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const token = useToken();

  const logOut = useAction(async () => {
    const revoked = await logout(token).catch(() => false);
    if (!revoked) return HVBaseComponent.renderErrorToast("Something went wrong!");
    await signOutUser({ onFinally: onClose });
    setTimeout(() => HVBaseComponent.renderSuccessToast("You have successfully logged out."), TOAST_DELAY_MS);
  });

  return (
    <Dialog visible={visible} label="Logging Out?" onClose={onClose} closeOnBackdrop={false} style={styles.card}>
      <View style={styles.disc}>
        <LogOut size={24} color={WHITE} />
      </View>
      <AppText role="heading" variant="h2SemiBold" color={Colors.content.gray.emphasis}>
        Logging Out?
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        Are you sure you want to log out?
      </AppText>
      <View style={styles.buttons}>
        <Touchable onPress={onClose} style={[styles.button, styles.cancel]}>
          <AppText variant="body2Medium" color={Colors.content.danger.emphasis}>
            Cancel
          </AppText>
        </Touchable>
        <Touchable
          label="Log Out"
          aria-busy={logOut.busy}
          onPress={() => logOut.run()}
          style={[styles.button, styles.confirm]}
        >
          {logOut.busy ? (
            <Loader color={WHITE} />
          ) : (
            <AppText variant="body2Medium" color={WHITE}>
              Log Out
            </AppText>
          )}
        </Touchable>
      </View>
    </Dialog>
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
  button: { flex: 1, minHeight: 48, alignItems: "center", justifyContent: "center", borderRadius: 12 },
  cancel: { borderWidth: 1, borderColor: Colors.stroke.danger.emphasis },
  confirm: { backgroundColor: Colors.background.primary.default },
});
