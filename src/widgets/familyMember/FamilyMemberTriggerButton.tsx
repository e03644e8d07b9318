/*
 * Draws the flow's default button, a plus sign on a disc beside two lines of text, for a host that
 * gives no `renderTrigger`.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The whole row is one press target and keeps no state; `FamilyMemberFlow` passes its `open` as
 * `onPress`. The texts take the width that the disc leaves.
 */
export function FamilyMemberTriggerButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Disc size={40}>
        <Plus size={20} color={Colors.content.primary.default} />
      </Disc>
      <View style={styles.texts}>
        <AppText variant="body2Medium" color={Colors.content.primary.default}>
          Add a new family member
        </AppText>
        <AppText color={Colors.content.gray.secondary}>Create a new profile</AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  texts: { flex: 1, gap: 2 },
});
