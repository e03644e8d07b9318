/*
 * Lays out a loaded profile as a scrolling column of cards with a fixed footer. The cards are
 * keyed by block and drawn in the order of BLOCKS, each in a wrapper that reports its position.
 * The section hook uses those positions to mark the current tab and to scroll to a chosen one. One
 * set of actions, made here for the doctor, is shared by the cards and the footer. The tabs show
 * only for a doctor who takes bookings, and only after a little scrolling.
 */
import { useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { FadeInView } from "@/components/animations/FadeInView";
import { useSectionTabs } from "@/components/hooks/useSectionTabs";
import { Screen } from "@/components/layout/Screen";
import { SectionTabs } from "@/components/layout/SectionTabs";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { DoctorRecord } from "@/model/doctor";
import { SERVICES, CONDITIONS_TREATED, EDUCATION } from "@/services/texts/labels";
import { InsuranceStrip } from "@/widgets/badges/InsuranceStrip";

import { FeedbackCard } from "./cards/FeedbackCard";
import { HeaderCard } from "./cards/HeaderCard";
import { FurtherCards, ListCard } from "./cards/infoCards";
import { SpecialistBanner } from "./cards/SpecialistBanner";
import { StickyFooter } from "./footer/StickyFooter";
import { BLOCKS, type Block, type InsuredProfile } from "./insuredProfile";
import { BookingCard, ClinicLocationsCard } from "./locations/locationCards";
import { ReviewsCard } from "./reviews/ReviewsCard";
import { AlternateDoctors, SimilarDoctors } from "./suggestions/carousels";
import { useProfileActions } from "./useProfileActions";

const TABS_SHOW_FROM = 10;
/**
 * Must match the drawn height of SectionTabs, since the landing position is worked out from it.
 */
const TABS_HEIGHT = 44;

type Props = { profile: InsuredProfile; headerDoctor: DoctorRecord };

/** One long page of cards, under tabs that follow the scroll. */
export function ProfilePage({ profile, headerDoctor }: Props) {
  const { doctor, lists, headings, takesBookings } = profile;
  const actions = useProfileActions(doctor);
  const [isScrolled, setScrolled] = useState(false);
  // select also serves the feedback card, which jumps to the reviews even when no tabs are shown.
  const { pageProps, measure, selectedKey, select } = useSectionTabs({
    blocks: BLOCKS,
    headings,
    readingLine: 100,
    // The tabs lie over the top of the page, so a chosen section has to allow for their 44 points.
    // Without bookings they are not drawn and the offset is 0.
    landing: () => (takesBookings ? -TABS_HEIGHT : 0),
  });

  // The Record type makes a block without a card a compile error. The order of the entries here
  // has no effect on the page.
  const cards: Record<Block, ReactNode> = {
    doc_header_card: (
      <>
        <HeaderCard doctor={headerDoctor} />
        {profile.insuranceText ? (
          <View style={styles.coverage}>
            <InsuranceStrip isCovered stripText={profile.insuranceText} />
          </View>
        ) : null}
      </>
    ),
    bookable_hospitals: takesBookings ? (
      <BookingCard locations={profile.bookableHospitals} actions={actions} />
    ) : (
      <SpecialistBanner specialty={doctor.primary_specialty_name ?? ""} onPress={actions.goToSpeciality} />
    ),
    patient_feedback: <FeedbackCard doctor={doctor} onReadReviews={() => select("reviews")} />,
    alternate_doctors: <AlternateDoctors doctor={doctor} groups={profile.alternateGroups} actions={actions} />,
    clinic_details: <ClinicLocationsCard doctor={doctor} locations={profile.locations} actions={actions} />,
    services: <ListCard title={SERVICES} list={lists.services} twoColumns />,
    conditions: <ListCard title={CONDITIONS_TREATED} list={lists.conditions} twoColumns />,
    education: <ListCard title={EDUCATION} list={lists.education} twoColumns />,
    other_info: <FurtherCards profile={profile} />,
    reviews: <ReviewsCard doctor={doctor} firstReviews={profile.reviews} />,
    similar_doctors: <SimilarDoctors doctors={profile.similarDoctors} actions={actions} />,
  };

  return (
    <Screen
      edges={["bottom"]}
      backgroundColor={ClassicColors.divider_color}
      footer={<StickyFooter profile={profile} actions={actions} />}
    >
      <ScrollView
        {...pageProps}
        onScroll={(event) => {
          // True from offset 10 and false again at 9. Scroll events that leave the value unchanged
          // set the same boolean, which React does not re-render for.
          setScrolled(event.nativeEvent.contentOffset.y >= TABS_SHOW_FROM);
          // This handler comes after the spread and replaces the hook's own, so it has to pass the
          // event on or the selected tab stops following the scroll.
          pageProps.onScroll(event);
        }}
        contentContainerStyle={styles.page}
      >
        {BLOCKS.map((block) => (
          <View key={block} onLayout={measure(block)}>
            {cards[block]}
          </View>
        ))}
      </ScrollView>
      {takesBookings && isScrolled && (
        <FadeInView style={styles.tabs}>
          <SectionTabs
            headings={headings}
            selectedKey={selectedKey}
            onSelect={select}
            accentColor={ClassicColors.app_orange}
          />
        </FadeInView>
      )}
    </Screen>
  );
}

/**
 * The tabs are positioned absolutely so that their appearance does not push the cards down under
 * the reader's finger.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 10 },
  coverage: { marginTop: 10, marginBottom: -8 },
  tabs: { position: "absolute", top: 0, left: 0, right: 0 },
});
