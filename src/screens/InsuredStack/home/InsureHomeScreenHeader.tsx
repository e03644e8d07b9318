/*
 * Draws the bar above the insured home, with the account on the left, the logo in the middle and
 * the chosen city on the right. The user's token decides what the left side shows, a badge or the
 * words Sign Up, but a press opens the drawer in both cases. The menuDisabled flag blocks that
 * side alone, so the location can still be changed while the home is busy.
 */
import { useNavigation } from "@react-navigation/native";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import Menu from "lucide-react-native/icons/menu";
import User from "lucide-react-native/icons/user";
import { StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { NavigateTo, openHomeDrawer } from "@/navigation/NavigationHelpers";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

const { AppBlue, AppWhite, LightPurple } = colorScheme;

export function InsureHomeScreenHeader({ menuDisabled }: { menuDisabled: boolean }) {
  // The navigation helpers take an object with a navigation property, as a screen's props have it,
  // so the hook's result is wrapped.
  const screen = { navigation: useNavigation() };
  const { token, user_nicename } = useUser();
  const city = useSelectedLocation().name;

  return (
    <View style={styles.row}>
      <Touchable
        label={token ? "Menu" : undefined}
        disabled={menuDisabled}
        pressedOpacity={1}
        onPress={() => openHomeDrawer(screen)}
        style={styles.side}
      >
        {token ? <UserBadge name={user_nicename} /> : <CustomFontTextView variant="strong">Sign Up</CustomFontTextView>}
      </Touchable>
      <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
      <Touchable
        label={`Change location: ${city}`}
        pressedOpacity={1}
        onPress={() => NavigateTo(screen, "SetLocation")}
        style={[styles.side, styles.location]}
      >
        <CustomFontTextView numberOfLines={1} variant="strong" style={styles.city}>
          {city}
        </CustomFontTextView>
        <ChevronDown size={16} color={AppBlue} />
      </Touchable>
    </View>
  );
}

function UserBadge({ name }: { name: string | undefined }) {
  // Taking a string apart this way yields its first whole character, even one made of two code
  // units, which name[0] would cut in half. "Sara" gives "S"; a missing or empty name gives
  // undefined, which leads to the plain user icon without the small menu mark.
  const [initial] = name ?? "";

  return (
    <View>
      <Disc size={36} color={LightPurple}>
        {initial ? (
          <CustomFontTextView variant="title" style={styles.initial}>
            {initial}
          </CustomFontTextView>
        ) : (
          <User size={20} color={AppBlue} />
        )}
      </Disc>
      {Boolean(initial) && (
        <View style={styles.menuMark}>
          <Menu size={10} strokeWidth={3} color={AppWhite} />
        </View>
      )}
    </View>
  );
}

/**
 * Both sides and the logo have flex 1 and so share the row equally, which keeps the logo centred
 * however long the city is. The city may shrink within its third, so its one line is cut short
 * before the chevron is pushed out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: 56, paddingHorizontal: 16, backgroundColor: AppWhite },
  side: { flex: 1, flexDirection: "row", alignItems: "center" },
  logo: { flex: 1, height: 24 },
  location: { justifyContent: "flex-end", gap: 2 },
  city: { flexShrink: 1, color: AppBlue },
  initial: { color: AppBlue },
  menuMark: {
    position: "absolute",
    right: -5,
    bottom: -3,
    padding: 2.5,
    borderWidth: 1.5,
    borderColor: AppWhite,
    borderRadius: 9,
    backgroundColor: AppBlue,
  },
});
