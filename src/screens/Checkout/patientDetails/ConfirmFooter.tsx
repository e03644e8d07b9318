import Clock from "lucide-react-native/icons/clock";
import { StyleSheet, View } from "react-native";

import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { DoctorPicture } from "@/components/doctors/DoctorPicture";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";

import { slotStartOf } from "../bookingFacts";
import { classic } from "../ClassicCard";
import type { Booking } from "./paymentRules";

type Props = { booking: Booking | undefined; disabled: boolean; onConfirm: () => void };

export function ConfirmFooter({ booking, disabled, onConfirm }: Props) {
  return (
    <StickyButtonsView
      getButtonText="Confirm Booking"
      isDisabled={disabled}
      onButtonPressed={onConfirm}
      renderTopView={() => booking && <SlotStrip booking={booking} />}
    />
  );
}

function SlotStrip({ booking }: { booking: Booking }) {
  return (
    <View style={[classic.spread, styles.strip]}>
      <View style={styles.fact}>
        <Clock size={18} color={ClassicColors.app_blue} />
        <CustomFontTextView style={classic.strong}>
          {formatOrEmpty(readDate(slotStartOf(booking)), "MMM DD, hh:mm A")}
        </CustomFontTextView>
      </View>
      <View style={[styles.fact, styles.shrinking]}>
        <DoctorPicture uri={booking.doc_pic} size={28} />
        <CustomFontTextView numberOfLines={1} style={[classic.strong, styles.shrinking]}>
          {booking.doc_name}
        </CustomFontTextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginBottom: 12 },
  fact: { flexDirection: "row", alignItems: "center", gap: 6 },
  shrinking: { flexShrink: 1 },
});
