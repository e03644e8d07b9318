/*
 * Draws one choice in the location picker: name and fee, the locality if there is one, the
 * availability with an arrow, and a discount band. The values come from helpers that read the same
 * record, with the fee and discount taken from the picker's own variants. It keeps no state of its
 * own and leaves it to the parent to close the sheet and act on the choice.
 */
import CircleChevronRight from "lucide-react-native/icons/circle-chevron-right";
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { PracticeLocationRecord } from "@/model/doctor";
import { shownLocality } from "@/model/practiceLocation";
import { locationAvailability } from "@/services/doctors/availability";
import { pickerDiscountStrip } from "@/services/doctors/discounts";
import { pickerFee } from "@/services/doctors/fees";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";
import { useToday } from "@foundation/timing/useToday";

import { AvailabilityLine } from "../AvailabilityLine";
import { ClassicFee } from "../ClassicFee";
import { DiscountBand } from "../DiscountBand";

/**
 * The hospital flag affects nothing but the discount band.
 */
type Props = { location: PracticeLocationRecord; onHospitalDetail?: boolean; onPress: () => void };

export function BookableHospitalCard({ location, onHospitalDetail, onPress }: Props) {
  // An empty string means there is no locality to show, and the whole line with its pin is then
  // left out, so no gap remains.
  const locality = shownLocality(location);
  // Its row and text styles are placed last in their arrays, so they can override the usual
  // side-by-side layout of name and fee.
  const room = besideText();

  // A pressed opacity of 1 means the card does not fade under the finger. useToday is called
  // within the markup and has to stay on a line that is rendered every time, unlike the locality
  // line above it.
  return (
    <Touchable onPress={onPress} pressedOpacity={1} style={styles.card}>
      <View style={styles.lines}>
        <View style={[styles.line, room.row]}>
          <CustomFontTextView numberOfLines={1} style={[styles.name, room.text]}>
            {location.subs_name}
          </CustomFontTextView>
          <ClassicFee {...pickerFee(location)} />
        </View>
        {locality !== "" && (
          <View style={styles.line}>
            <MapPin size={14} color={ClassicColors.neutral_Gray} />
            <CustomFontTextView numberOfLines={1} style={styles.locality}>
              {locality}
            </CustomFontTextView>
          </View>
        )}
        <View style={styles.line}>
          <AvailabilityLine {...locationAvailability(location, useToday())} />
          <CircleChevronRight size={20} color={ClassicColors.app_blue} />
        </View>
      </View>
      <DiscountBand strip={pickerDiscountStrip(location, onHospitalDetail)} />
    </Touchable>
  );
}

/**
 * The name and the locality take the free width and are cut at one line, which keeps the fee in
 * view beside a long name. Clipping fits the discount band to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.slots_border, overflow: "hidden" },
  lines: { gap: 4, paddingHorizontal: 12, paddingVertical: 11 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 6 },
  name: { ...commonStyles.semiBoldStyle, flex: 1, fontSize: 14, color: ClassicColors.title_color },
  locality: { ...commonStyles.regularTextStyle, flex: 1, color: ClassicColors.neutral_Gray },
});
