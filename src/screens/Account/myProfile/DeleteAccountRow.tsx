import Trash from "lucide-react-native/icons/trash";
import { StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

const DANGER = Colors.content.danger.emphasis;

export function DeleteAccountRow({ deleting, onPress }: { deleting: boolean; onPress: () => void }) {
  return (
    <Touchable label="Delete Account" disabled={deleting} onPress={onPress} style={styles.row}>
      {deleting ? (
        <Loader color={DANGER} />
      ) : (
        <>
          <Trash size={18} color={DANGER} />
          <AppText variant="body3Medium" color={DANGER}>
            Delete Account
          </AppText>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", alignSelf: "center", gap: 8, minHeight: 44 },
});
