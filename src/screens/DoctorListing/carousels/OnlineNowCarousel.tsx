/*
 * Renders a tinted band with a count badge, a "View all" button and a horizontal row of cards
 * built from one block of data. The component holds no state of its own. A press on a card hands
 * that card's doctor to the caller, and the button calls the caller's filter callback, so what
 * happens next is decided by the parent.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { Pulse } from "@/components/animations/Pulse";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DoctorRecord } from "@/model/doctor";
import type { OnlineNowBlock } from "@/model/doctorSearch";
import { Touchable } from "@foundation/press/Touchable";

import { listingColors } from "../classic/listingColors";
import { OnlineNowCard } from "./OnlineNowCard";

type Props = {
  data: OnlineNowBlock;
  onStarConsultationPress: (doctor: DoctorRecord) => void;
  onlineNowFilterPress: () => void;
};

/** The doctors who can take a video consultation right now. */
export function OnlineNowCarousel({ data, onStarConsultationPress, onlineNowFilterPress }: Props) {
  // The defaults apply to undefined only. The count may exceed the number of cards: with 3 doctors
  // and a count of 12 the badge says 12, and with no count it says 3.
  const { online_now_doctors: doctors = [], online_now_doctors_count: count = doctors.length } = data;

  // The badge needs at least one doctor whose is_online is exactly true, whatever the count says.
  // The cards are drawn either way.
  return (
    <View style={styles.band}>
      <View style={styles.header}>
        {doctors.some((doctor) => doctor.is_online === true) && (
          <View style={styles.count}>
            <CustomFontTextView style={styles.countText}>{`${count} doctors online now`}</CustomFontTextView>
            <Pulse size={12} color={listingColors.onlineDot} />
          </View>
        )}
        <Touchable onPress={onlineNowFilterPress} style={styles.viewAll}>
          <CustomFontTextView style={styles.viewAllText}>View all</CustomFontTextView>
        </Touchable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {doctors.map((doctor) => (
          <OnlineNowCard key={doctor.worker} doctor={doctor} onPress={() => onStarConsultationPress(doctor)} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The count's radius of 17 is half its height of 34, which rounds the ends fully. The auto margin
 * on viewAll keeps the button at the right even when the badge is absent.
 */
const styles = StyleSheet.create({
  band: { gap: 24, marginBottom: 24, paddingVertical: 24, backgroundColor: listingColors.onlineBand },
  header: { flexDirection: "row", alignItems: "center", paddingHorizontal: 16 },
  count: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    height: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: colorScheme.AppBlue,
  },
  countText: { ...commonStyles.semiBoldStyle, color: colorScheme.AppWhite },
  viewAll: { marginLeft: "auto" },
  viewAllText: { ...commonStyles.semiBoldStyle, color: listingColors.link },
  cards: { gap: 16, paddingHorizontal: 16 },
});
