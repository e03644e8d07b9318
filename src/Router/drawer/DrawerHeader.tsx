/*
 * Heads the drawer with an avatar, the user's name, the chosen city and the phone number. The user
 * is handed in, while the city comes from shared state through a hook. Tapping the city changes
 * nothing here but calls onChangeCity.
 */
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { UserRecord } from "@/model/user";
import { DEFAULT_CITY } from "@/services/constants";
import { useSelectedLocation } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

export function DrawerHeader({ user, onChangeCity }: { user: UserRecord; onChangeCity: () => void }) {
  // An empty name falls back to the default city too, which ?? would not do.
  const city = useSelectedLocation().name || DEFAULT_CITY;
  // Without a name the avatar shows "U". Array.from splits by code point, so a leading emoji is
  // not cut into half a surrogate pair as name[0] would.
  const name = user.user_nicename || "User";

  return (
    <View style={styles.header}>
      <View aria-hidden style={styles.avatar}>
        <AppText
          variant="h1Bold"
          color={Colors.content.primary.default}
          allowFontScaling={false}
          style={styles.initial}
        >
          {Array.from(name)[0]}
        </AppText>
      </View>
      <AppText variant="body1SemiBold" color={Colors.content.gray.emphasis} numberOfLines={1}>
        {name}
      </AppText>
      <Touchable accessibilityHint="Changes your city" onPress={onChangeCity} style={styles.city}>
        <MapPin size={16} color={Colors.content.primary.default} />
        <AppText variant="body3Medium" color={Colors.content.primary.default}>
          {city}
        </AppText>
      </Touchable>
      <AppText color={Colors.content.gray.secondary} style={styles.phone}>
        {user.phone}
      </AppText>
    </View>
  );
}

/**
 * The radius of 52 is half of 104, which makes the avatar a circle. Its size is fixed, hence the
 * initial ignores the system font scale.
 */
const styles = StyleSheet.create({
  header: { minHeight: 232, alignItems: "center", justifyContent: "center", gap: 6 },
  avatar: {
    width: 104,
    height: 104,
    alignItems: "center",
    justifyContent: "center",
    marginBottom: 6,
    borderRadius: 52,
    backgroundColor: Colors.background.primary.quaternary,
  },
  initial: { fontSize: 40, lineHeight: 48 },
  city: { flexDirection: "row", alignItems: "center", gap: 4 },
  phone: { pointerEvents: "none" },
});
