import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { UserRecord } from "@/model/user";

export function ProfileSummary({ user }: { user: UserRecord }) {
  const [initial = "U"] = user.user_nicename ?? "";

  return (
    <View style={styles.row}>
      <Disc size={56}>
        <AppText variant="h1Bold" color={Colors.content.primary.default}>
          {initial.toUpperCase()}
        </AppText>
      </Disc>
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
  texts: { flex: 1, gap: 4 },
});
