/*
 * Derives a dialog's visibility from an optional message: undefined hides it, while even an empty
 * string shows it. The owner holds that message, so the dialog goes away only once `onClose` has
 * cleared it, which the settings button asks for too.
 */
import { StyleSheet } from "react-native";

import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { openAppSettings } from "@platform/permissions";

/** Shown while there is a `message`. */
export function PermissionDialog({ message, onClose }: { message: string | undefined; onClose: () => void }) {
  function openSettings() {
    onClose();
    void openAppSettings();
  }

  return (
    <ErrorDialog
      visible={message !== undefined}
      title="Permissions Required"
      message={message}
      closeDialog={onClose}
      firstButtonText="Go to Settings"
      firstButtonPressed={openSettings}
      firstButtonStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: "70%" } });
