/*
 * Asks for the camera and the microphone in a dialog with one row for each. All permission state
 * comes in through `permissions`; the only state kept here is whether the patient has closed the
 * card. The rows call back into the same object, so a grant changes the status there and the
 * dialog then hides by itself.
 */
import InfoIcon from "lucide-react-native/icons/info";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { PermissionToggleRow } from "@/widgets/calls/PermissionToggleRow";

import type { CallPermissions } from "../useVideoConsultationPermissions";

type Props = { permissions: CallPermissions };

const { content, stroke } = Colors;

/** Holds the card up until both permissions are granted, or the patient closes it. */
export function PermissionWrapper({ permissions }: Props) {
  // Closing lasts as long as this component stays mounted, even if a permission is lost later.
  const [isDismissed, setDismissed] = useState(false);
  const dismiss = () => setDismissed(true);
  // Until the first answer the status is undefined, and the card stays hidden so that it does not
  // flash up for a patient who has already granted both.
  const isMissing = permissions.permissionStatus !== undefined && !permissions.hasAllPermissions;

  return (
    <Dialog label="Camera and microphone" visible={isMissing && !isDismissed} onClose={dismiss} style={styles.card}>
      <PermissionSetup permissions={permissions} onCloseModal={dismiss} />
    </Dialog>
  );
}

/**
 * A blocked permission sends its row to the app settings, while the other rows ask again. With the
 * camera granted and the microphone blocked, the camera row shows as granted and the microphone
 * row opens the settings.
 */
function PermissionSetup({ permissions, onCloseModal }: Props & { onCloseModal: () => void }) {
  const { permissionStatus, openAppSettings, requestPermissions } = permissions;
  return (
    <>
      <IconButton icon={X} label="Close" size={18} onPress={onCloseModal} style={styles.close} />
      <AppText role="heading" variant="body2Medium" align="center">
        We need access to your camera and microphone for the video consultation
      </AppText>
      {(["camera", "microphone"] as const).map((permission) => (
        <PermissionToggleRow
          key={permission}
          permission={permission}
          isGranted={permissionStatus?.[permission] === "granted"}
          onToggle={permissionStatus?.[permission] === "blocked" ? openAppSettings : requestPermissions}
          style={styles.outlined}
        />
      ))}
      <Info />
    </>
  );
}

function Info() {
  return (
    <View style={styles.note}>
      <InfoIcon size={16} color={content.gray.secondary} />
      <AppText variant="captionRegular" color={content.gray.secondary} style={styles.text}>
        These permissions are only used during your consultation
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 16 },
  close: { alignSelf: "flex-end" },
  outlined: { minHeight: 56, paddingHorizontal: 14, borderWidth: 1, borderRadius: 8, borderColor: stroke.gray.disable },
  note: { flexDirection: "row", alignItems: "center", gap: 10 },
  text: { flex: 1 },
});
