/*
 * Draws a row with an icon, a name and a switch for one device that a call needs. The permission's
 * key picks the icon and name from a table; the granted state comes from the parent, and requests
 * go back to it.
 */
import Mic from "lucide-react-native/icons/mic";
import Video from "lucide-react-native/icons/video";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import type { CallPermission } from "./callPermissions";

type Props = {
  permission: CallPermission;
  isGranted: boolean;
  disabled?: boolean;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Needs an entry for each member of `CallPermission`, or the lookup by `permission` no longer
 * type-checks.
 */
const DEVICES = { camera: { label: "Camera", Icon: Video }, microphone: { label: "Microphone", Icon: Mic } };

/** The switch only mirrors its permission: a press asks for it. */
export function PermissionToggleRow({ permission, isGranted, disabled, onToggle, style }: Props) {
  const { label, Icon } = DEVICES[permission];
  // `onChange` drops the value the switch reports, since the outcome depends on the answer to the
  // request and not on the position pressed.
  return (
    <View style={[styles.row, style]}>
      <Icon size={20} color={Colors.content.primary.default} />
      <AppText variant="body2Medium" style={styles.label}>
        {label}
      </AppText>
      <AnimatedSwitch
        label={label}
        value={isGranted}
        disabled={disabled}
        activeColor={Colors.background.primary.default}
        onChange={() => onToggle()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 32 },
  label: { flex: 1 },
});
