import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Dialog } from "@/components/dialogs/Dialog";
import { FieldError } from "@/components/fields/FieldError";
import { formField } from "@/components/fields/formField";
import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = { visible: boolean; deleting: boolean; error: string; onConfirm: () => void; onClose: () => void };

const TITLE = "Request Account Deletion";

export function DeleteAccountDialog({ visible, deleting, error, onConfirm, onClose }: Props) {
  return (
    <Dialog visible={visible} label={TITLE} closeOnBackdrop={false} onClose={onClose} style={styles.card}>
      <Disc size={56} color={Colors.background.danger.emphasis}>
        <TriangleAlert size={26} color={Colors.content.additional.white} />
      </Disc>
      <AppText role="heading" variant="body1SemiBold" align="center">
        {TITLE}
      </AppText>
      <AppText align="center" color={Colors.content.gray.secondary}>
        All of your appointments will be cancelled. Your Profile data & appointment history will be permanently deleted
      </AppText>
      <FieldError role="alert" error={error} style={formField.error} />
      <View style={styles.buttons}>
        <Button
          look="primary"
          size="large"
          loading={deleting}
          onPress={deleting ? undefined : onClose}
          style={styles.button}
        >
          Cancel
        </Button>
        <Button look="danger" size="large" commits disabled={deleting} onPress={onConfirm} style={styles.button}>
          Delete Account
        </Button>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 12 },
  buttons: { flexDirection: "row", alignSelf: "stretch", gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
