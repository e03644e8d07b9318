/*
 * Asks whether to end the consultation and passes the answer on through its two callbacks. It
 * holds no state and ends nothing itself: closing the sheet and leaving the call are up to the
 * caller.
 */
import PhoneOff from "lucide-react-native/icons/phone-off";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = { doctorName: string | undefined; onClose: () => void; onEndCall: () => void };

const { background, content } = Colors;

export function DisconnectCallConfirmation({ doctorName, onClose, onEndCall }: Props) {
  // The fallback "the doctor" steps in only for an undefined name, as before the consultation has
  // loaded. An empty name would be printed as it is.
  return (
    <View style={styles.box}>
      <Disc size={48} color={background.danger.default}>
        <Disc size={32} color={background.danger.emphasis}>
          <PhoneOff size={16} color={content.additional.white} />
        </Disc>
      </Disc>
      <AppText role="heading" variant="body3Medium" align="center">
        {`Are you sure you want to end your consultation\nwith ${doctorName ?? "the doctor"}`}
      </AppText>
      <View style={styles.buttons}>
        <Button look="secondary" size="large" onPress={onClose} style={styles.button}>
          Cancel
        </Button>
        <Button commits look="danger" size="large" onPress={onEndCall} style={styles.button}>
          End Call
        </Button>
      </View>
    </View>
  );
}

/**
 * Two buttons of 48% with the space between them leave a gap of 4% of the row. Wider buttons would
 * use up that gap.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 16, padding: 16 },
  buttons: { alignSelf: "stretch", flexDirection: "row", justifyContent: "space-between", marginTop: 4 },
  button: { width: "48%" },
});
