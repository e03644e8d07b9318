/*
 * Lists the ways to reach a hospital: its address, a fixed line on emergency hours and the
 * helpline number for the selected city. The number is loaded separately, so the section appears
 * first and gains that row later.
 */
import Clock from "lucide-react-native/icons/clock";
import MapPin from "lucide-react-native/icons/map-pin";
import Phone from "lucide-react-native/icons/phone";
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { getCitySpecificNumber } from "@/services/device/callCenter";
import { useSelectedLocation } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { type Measured, Section, sectionText } from "./Section";

export function ContactSection({ address, onLayout }: Measured & { address: string | undefined }) {
  const location = useSelectedLocation();
  // The location is a dependency, so choosing another one loads its number again.
  const helpline = useLoad(() => getCitySpecificNumber(location), [location]);
  // Rows without text are dropped, which covers a missing address and a number that has not
  // arrived. The emergency row always remains, so the section is never empty.
  const rows = [
    { Icon: MapPin, text: address },
    { Icon: Clock, text: "24/7 Emergency Services" },
    { Icon: Phone, text: helpline.data },
  ].filter(({ text }) => text);

  // Dividers go before every row but the first of those left. With no address and no number yet,
  // the emergency row stands alone without a divider; with all three rows there are two.
  return (
    <Section title="Contact & Location" onLayout={onLayout}>
      {rows.map(({ Icon, text }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <View style={styles.row}>
            <Icon size={18} color={ClassicColors.app_blue} />
            <CustomFontTextView style={[sectionText.body, styles.text]}>{text}</CustomFontTextView>
          </View>
        </Fragment>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  text: { flex: 1 },
});
