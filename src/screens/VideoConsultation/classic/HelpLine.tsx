/*
 * A line that invites the patient to ask for help on WhatsApp, above the button for it; the number
 * may still be undefined and is handed on as it is.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { WhatsAppFab } from "@/widgets/calls/WhatsAppFab";

export function HelpLine({ number }: { number: string | undefined }) {
  return (
    <View style={styles.box}>
      <CustomFontTextView variant="muted" style={styles.text}>
        In case of any problem, message us on whatsapp:
      </CustomFontTextView>
      <WhatsAppFab phoneNumer={number} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 8 }, text: { textAlign: "center" } });
