/*
 * Renders the horizontal rows of other doctors on the insured profile: one card per group of
 * alternates, and one card for similar doctors. Both components are driven by their props and keep
 * no state. A pressed doctor goes to `actions.onViewProfileClicked`, while the tile that closes an
 * alternate row sends the group's url to `actions.navigateToListing`.
 */
import { ScrollView, StyleSheet } from "react-native";

import { CardHeading } from "@/components/layout/CardHeading";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { AlternateDoctorGroup, ProfileDoctor, SuggestedDoctor } from "@/model/doctorProfile";

import { ProfileCard } from "../cards/ProfileCard";
import type { ProfileActions } from "../useProfileActions";
import { AlternateDoctorCard, SimilarDoctorCard, ViewAllCard } from "./doctorCards";

type AlternateProps = { doctor: ProfileDoctor; groups: AlternateDoctorGroup[]; actions: ProfileActions };

/** Bookable doctors of the same specialty, offered on a reduced profile. */
export function AlternateDoctors({ doctor, groups, actions }: AlternateProps) {
  // Shared by the heading and the closing tile, each of which puts the place after it. "Dentist"
  // gives "Dentists in", and a missing or empty specialty gives "doctors in".
  const specialists = `${doctor.primary_specialty_name || "doctor"}s in`;

  // Groups are keyed by position. Without `doctors` the row holds at most the closing tile, and
  // without `url` that tile is left out. The limit uses `??`, so 0 is a real limit that shows no
  // doctor, while null or undefined shows the whole list.
  return groups.map(({ title = "", url, doctors }, index) => (
    <ProfileCard key={index}>
      <CardHeading
        title={
          <>
            {`Top verified ${specialists} `}
            <CustomFontTextView style={styles.place}>{title}</CustomFontTextView>
          </>
        }
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.carousel}>
        {doctors?.slice(0, doctor.alternate_doctors_no_of_doctors_to_show ?? doctors.length).map((doc) => (
          <AlternateDoctorCard key={doc.ID} doc={doc} onViewProfileClicked={actions.onViewProfileClicked} />
        ))}
        {url ? (
          <ViewAllCard text={`View all ${specialists}`} place={title} onPress={() => actions.navigateToListing(url)} />
        ) : null}
      </ScrollView>
    </ProfileCard>
  ));
}

export function SimilarDoctors({ doctors, actions }: { doctors: SuggestedDoctor[]; actions: ProfileActions }) {
  // Leaves out the whole card, so that the heading does not stand above an empty row.
  if (doctors.length === 0) return null;

  return (
    <ProfileCard>
      <CardHeading title="Similar Doctors" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.carousel}>
        {doctors.map((doc) => (
          <SimilarDoctorCard key={doc.ID} doc={doc} onViewProfileClicked={actions.onViewProfileClicked} />
        ))}
      </ScrollView>
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  place: {
    ...commonStyles.BoldStyle,
    fontSize: ClassicDimensions.extra_large_font_size,
    color: ClassicColors.title_color,
  },
  carousel: { gap: 10, padding: 15 },
});
