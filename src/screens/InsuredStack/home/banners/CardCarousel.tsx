/*
 * Shows the home's cards in a row that scrolls sideways, picking a component for each by its
 * banner type. The parent's callback goes to the lab card, while the sheet of free doctors is
 * opened by a marketing banner but belongs to the carousel. Its state therefore outlives the
 * cards.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { windowWidth } from "@/components/tokens/windowMetrics";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

import { FreeDoctorsSheet } from "../freeDoctors/FreeDoctorsSheet";
import { ABOVE_CARDS, CARD_HEIGHT } from "./bannerStyles";
import { FeedbackQuestionCard } from "./FeedbackQuestionCard";
import { InstantFindDoctor } from "./InstantFindDoctor";
import type { InsuredCard } from "./insuredCards";
import { LabDiscountCardInsured } from "./LabDiscountCardInsured";
import { MarkettingBanner } from "./MarkettingBanner";
import { ReminderCard } from "./ReminderCard";
import { UpcomingAppointmentCard } from "./UpcomingAppointmentCard";

type Actions = { onClaimCode: () => void; onShowFreeDoctors: () => void };

function cardFor(banner: InsuredCard, { onClaimCode, onShowFreeDoctors }: Actions) {
  // The type also narrows the banner, so each component gets just the fields of its own kind. A
  // type without a case would leave its slot empty.
  switch (banner.banner_type) {
    case "upcoming_appointment":
      // The slots are keyed by position, so without a key of its own this card would keep its
      // state when another appointment takes its place. The lab card has one for the same reason.
      return <UpcomingAppointmentCard key={banner.appt_id} appointment={banner} />;
    case "upcoming_lab_appointment":
      return <LabDiscountCardInsured key={banner.lab_booking_id} item={banner} onClaimed={onClaimCode} />;
    case "missing_feedback":
      return <FeedbackQuestionCard data={banner} />;
    case "reminder_appointment":
      return <ReminderCard reminder={banner} />;
    case "marketing_banner":
      return <MarkettingBanner offer={banner} onShowFreeDoctors={onShowFreeDoctors} />;
    case "instant_consultations_queue":
      return <InstantFindDoctor card={banner} />;
  }
}

export function CardCarousel({ banners, onClaimCode }: { banners: InsuredCard[]; onClaimCode: () => void }) {
  // The sheet stands outside the check for banners, so a refresh that empties the list does not
  // close it.
  const [showsFreeDoctors, setShowsFreeDoctors] = useState(false);
  const actions = { onClaimCode, onShowFreeDoctors: () => setShowsFreeDoctors(true) };
  // With several cards, the next one shows at the edge.
  const width = windowWidth - (banners.length === 1 ? 32 : 56);

  return (
    <>
      {banners.length > 0 && (
        <SettlingScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {banners.map((banner, index) => (
            <View key={index} style={[styles.slot, { width }]}>
              {cardFor(banner, actions)}
            </View>
          ))}
        </SettlingScrollView>
      )}
      <FreeDoctorsSheet visible={showsFreeDoctors} onClose={() => setShowsFreeDoctors(false)} />
    </>
  );
}

/**
 * On a window 390 wide, a single card takes 358 and leaves 16 on each side. With several, each
 * takes 334; after the padding of 16 and the gap of 8, 32 points of the next card are in view.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingTop: ABOVE_CARDS, paddingHorizontal: 16 },
  slot: { minHeight: CARD_HEIGHT },
});
