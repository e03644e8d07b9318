/*
 * Draws one country as a pressable, bordered row with its flag, name and calling code. Whether it
 * is selected is decided by the caller, and the row shows this by its colours and a check mark.
 */
import Check from "lucide-react-native/icons/check";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import type { Country } from "./countries";
import { CountryFlag } from "./CountryFlag";

type Props = { country: Country; selected: boolean; onPress: () => void };

/**
 * Prints the first calling code, as in "Pakistan (+92)", so the list must hold at least one.
 */
export function CountryRow({ country: { cca2, name, callingCode }, selected, onPress }: Props) {
  return (
    <Touchable exactTouchArea selected={selected} onPress={onPress} style={[styles.row, selected && styles.selected]}>
      <CountryFlag code={cca2} />
      <AppText variant="body3Medium" numberOfLines={1} style={styles.name}>
        {`${name} (+${callingCode[0]})`}
      </AppText>
      {selected && <Check size={18} color={Colors.content.primary.default} />}
    </Touchable>
  );
}

/**
 * Every row has the 1-point border, so selecting one changes colours without moving its
 * neighbours. The name takes all the free width, which puts the check mark at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.disable,
  },
  selected: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
  name: { flex: 1 },
});
