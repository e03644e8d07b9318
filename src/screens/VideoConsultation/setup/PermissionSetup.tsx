import Info from "lucide-react-native/icons/info";
import Mic from "lucide-react-native/icons/mic";
import Video from "lucide-react-native/icons/video";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import type { CallPermissions } from "../useVideoConsultationPermissions";

const { content, background, stroke } = Colors;

const ROWS = [
  { permission: "camera", label: "Camera", Icon: Video },
  { permission: "microphone", label: "Microphone", Icon: Mic },
] as const;

/** Asks for what is missing, until it is granted or the patient closes the card. A switch only mirrors its permission. */
export function PermissionSetup({ permissions }: { permissions: CallPermissions }) {
  const { permissionStatus, hasAllPermissions, openAppSettings, requestPermissions } = permissions;
  const [isDismissed, setDismissed] = useState(false);
  const dismiss = () => setDismissed(true);
  const isFocused = useScreenFocused();

  return (
    <Dialog
      label="Camera and microphone"
      visible={isFocused && permissionStatus !== undefined && !hasAllPermissions && !isDismissed}
      onClose={dismiss}
      style={styles.card}
    >
      <IconButton icon={X} label="Close" size={18} onPress={dismiss} style={styles.close} />
      <AppText role="heading" variant="body2Medium" align="center">
        We need access to your camera and microphone for the video consultation
      </AppText>
      {ROWS.map(({ permission, label, Icon }) => (
        <View key={permission} style={[styles.row, styles.outlined]}>
          <Icon size={20} color={content.primary.default} />
          <AppText variant="body2Regular" style={styles.text}>
            {label}
          </AppText>
          <AnimatedSwitch
            label={label}
            value={permissionStatus?.[permission] === "granted"}
            activeColor={background.primary.default}
            onChange={() =>
              permissionStatus?.[permission] === "blocked" ? openAppSettings() : void requestPermissions()
            }
          />
        </View>
      ))}
      <View style={styles.row}>
        <Info size={16} color={content.gray.secondary} />
        <AppText variant="captionRegular" color={content.gray.secondary} style={styles.text}>
          These permissions are only used during your consultation
        </AppText>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 16 },
  close: { alignSelf: "flex-end" },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  outlined: { minHeight: 56, paddingHorizontal: 14, borderWidth: 1, borderRadius: 8, borderColor: stroke.gray.disable },
  text: { flex: 1 },
});
