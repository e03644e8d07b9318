/*
 * Shows one practice location in short form: name, fee, insurance strip, next availability and a
 * timings toggle, inside the shared location row. The price, availability and discount are worked
 * out from the location record on each render, and parts without a value are left out or replaced
 * by a fixed text. Pressing the name opens the hospital's details, while the row handles booking.
 * The only state is whether the timings are open, held separately for each location.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { DiscountedAnimatedButton } from "@/components/animations/DiscountedAnimatedButton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { canBookInApp, isOnlineLocation } from "@/model/practiceLocation";
import { localAvailableText } from "@/services/doctors/availability";
import { discountApplies } from "@/services/doctors/discounts";
import { priceUnderPlan } from "@/services/doctors/fees";
import { timingsOf } from "@/services/doctors/timings";
import { NO_ONLINE_BOOKING } from "@/services/texts/labels";
import { InsuranceStrip } from "@/widgets/badges/InsuranceStrip";
import { AvailabilityLine } from "@/widgets/doctors/AvailabilityLine";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { DayRows, DayTimes } from "./DayRows";
import { LocationRow, type LocationProps } from "./LocationRow";

/** A location in brief: its cover and when it is next free. Its call button rings the helpline. */
export function BookablePracticeLocation({ location, actions }: LocationProps) {
  // The fee line is skipped only when the price is undefined, so a price of zero would still be
  // shown.
  const price = priceUnderPlan(location);
  // Without an availability text the line falls back to the "unknown" kind and the fixed
  // no-online-booking text, so that half of the row is never blank.
  const available = localAvailableText(location, useToday());

  // The row uses the helpline call only for a location that cannot be booked in the app. The video
  // icon needs both conditions: online and bookable.
  return (
    <LocationRow location={location} actions={actions} call={{ look: "outlined", onPress: actions.callHelpline }}>
      <Touchable onPress={() => actions.navigateToHospitalDetail(location)} style={styles.nameBlock}>
        <View style={styles.nameRow}>
          {canBookInApp(location) && isOnlineLocation(location) && <Picture source={IC_VIDEO_BLUE} size={18} />}
          <CustomFontTextView variant="titleSmall" style={styles.name}>
            {location.subs_name}
          </CustomFontTextView>
          {discountApplies(location) && <DiscountedAnimatedButton text={location.app_discount_text} />}
        </View>
        {price !== undefined && (
          <CustomFontTextView variant="bodySmall">
            Fee: <CustomFontTextView variant="strongSmall">{price}</CustomFontTextView>
          </CustomFontTextView>
        )}
      </Touchable>
      <InsuranceStrip isCovered={isSet(location.covered_by_insurance)} stripText={location.insurance_text} />
      <View style={styles.halves}>
        <View style={styles.availability}>
          <AvailabilityLine kind={available ? "available" : "unknown"} text={available ?? NO_ONLINE_BOOKING} />
        </View>
        <TimingsToggle location={location} />
      </View>
    </LocationRow>
  );
}

/**
 * Closed, it shows the times of one summary day; open, it shows the whole week with day names cut
 * to three letters, so "Monday" reads "Mon".
 */
function TimingsToggle({ location }: { location: PracticeLocationRecord }) {
  const [showsAll, setShowsAll] = useState(false);
  const { summary, week } = timingsOf(location, useToday());
  const Chevron = showsAll ? ChevronUp : ChevronDown;

  // The label "Timings" is set only when there is no summary day to show, so that the control
  // still has a name. With a summary, its own content speaks for it.
  return (
    <Touchable
      label={summary ? undefined : "Timings"}
      aria-expanded={showsAll}
      onPress={() => setShowsAll(!showsAll)}
      style={styles.timings}
    >
      {showsAll ? <DayRows days={week} titleLength={3} /> : <DayTimes day={summary} />}
      <Chevron size={18} color={ClassicColors.neutral_Gray} />
    </Touchable>
  );
}

/**
 * Availability fills the free width but keeps at least a third of it. When the opened timings
 * leave less than that, they wrap onto the next line. Its least height of 19 equals the line
 * height of the times in DayRows, which keeps a single line level with the first time.
 */
const styles = StyleSheet.create({
  nameBlock: { gap: 2 },
  nameRow: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  halves: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", gap: 8 },
  availability: { flex: 1, minWidth: "33%", justifyContent: "center", minHeight: 19 },
  timings: { flexDirection: "row", alignItems: "flex-start", gap: 4 },
});
