/*
 * Puts a question beside a map pin, with a Yes and a No picture below it, and reports the press
 * through `onYes` or `onNo`. It keeps no state, so the caller decides what an answer does and when
 * the question goes away.
 */
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { VOUCHER_NO, VOUCHER_YES } from "@/assets/illustrations";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = { text: string | undefined; color?: string; onYes: () => void; onNo: () => void };

/** Asks whether a voucher has been used. It takes the voucher's place on a press, so a second tap must not answer it. */
export function ClaimQuestion({ text, color = colorScheme.AppWhite, onYes, onNo }: Props) {
  // The arrows call the handlers without arguments. LabOrderCard passes `claim.run`, whose
  // optional parameter must not receive whatever the press handler is given.
  return (
    <>
      <View style={styles.row}>
        <MapPin size={14} color={colorScheme.AppOrange} />
        <CustomFontTextView variant="caption" style={[styles.text, { color }]}>
          {text}
        </CustomFontTextView>
      </View>
      <View style={styles.row}>
        <Touchable label="Yes" commits onPress={() => onYes()}>
          <Picture source={VOUCHER_YES} style={styles.answer} />
        </Touchable>
        <Touchable label="No" commits onPress={() => onNo()}>
          <Picture source={VOUCHER_NO} style={styles.answer} />
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  text: { flexShrink: 1 },
  answer: { width: 81, height: 36 },
});
