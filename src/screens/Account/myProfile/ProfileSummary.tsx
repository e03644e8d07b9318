import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { UserRecord } from "@/model/user";

export function ProfileSummary({ user }: { user: UserRecord }) {
  const [initial = "U"] = user.user_nicename ?? "";

  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.circle}>
        <AppText variant="h1Bold" color={Colors.content.primary.default}>
          {initial.toUpperCase()}
        </AppText>
      </View>
      <View style={styles.texts}>
        {Boolean(user.user_nicename) && (
          <AppText variant="body1Medium" numberOfLines={2}>
            {user.user_nicename}
          </AppText>
        )}
        <AppText color={Colors.content.gray.secondary}>{user.phone}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 4 },
  circle: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 28,
    backgroundColor: Colors.background.primary.quaternary,
  },
  texts: { flex: 1, gap: 4 },
});
