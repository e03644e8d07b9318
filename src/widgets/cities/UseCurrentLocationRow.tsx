/*
 * A row that offers the phone's position as the city. It only reports the press and reflects
 * `loading`; finding the position is up to the caller. Two fixed sets of text, icon, spinner and
 * style cover the picker's looks.
 */
import { StyleSheet } from "react-native";

import { IC_CURRENT_LOCATION } from "@/assets/imageAssets";
import { Loader } from "@/components/feedback/Loader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { GpsIcon } from "../labs/icons";
import type { PickerLook } from "./pickerLooks";

const PRIMARY = Colors.content.primary.default;
/**
 * Passed as the row's `label` in both sets, although the visible text of `BARE` is capitalized
 * differently.
 */
const LABEL = "Use current location";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 44,
    marginHorizontal: 16,
  },
  tinted: {
    marginBottom: 16,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: Colors.background.primary.light,
  },
  bare: { marginBottom: 12 },
});

/**
 * The icon and spinner elements are built once when the module loads and reused on every render,
 * so they cannot depend on props.
 */
const TINTED = {
  text: LABEL,
  variant: "body3Medium",
  icon: <Picture source={IC_CURRENT_LOCATION} size={20} />,
  spinner: <Loader size="small" />,
  style: styles.tinted,
} as const;

const BARE = {
  text: "Use Current Location",
  variant: "body2Medium",
  icon: <GpsIcon />,
  spinner: <Loader color={PRIMARY} />,
  style: styles.bare,
} as const;

type Props = { look: PickerLook; loading: boolean; onPress: () => void };

export function UseCurrentLocationRow({ look, loading, onPress }: Props) {
  // Only `search` gets the tinted box; `labs` and `delivery` share the bare row.
  const { text, variant, icon, spinner, style } = look === "search" ? TINTED : BARE;

  // While loading, the row takes no press, so a second request cannot be started from here. The
  // spinner takes the icon's place and the text stays.
  return (
    <Touchable label={LABEL} disabled={loading} onPress={onPress} style={[styles.row, style]}>
      <AppText variant={variant} color={PRIMARY}>
        {text}
      </AppText>
      {loading ? spinner : icon}
    </Touchable>
  );
}
