/*
 * Composes the About tab from top to bottom: key figures, the doctor's own text as HTML, then
 * education, specialisations and memberships. It does no checks for empty lists, because the info
 * cards drop empty sections and disappear when nothing is left.
 */
import Award from "lucide-react-native/icons/award";
import GraduationCap from "lucide-react-native/icons/graduation-cap";
import IdCard from "lucide-react-native/icons/id-card";
import { StyleSheet } from "react-native";

import { HtmlView } from "@/components/html/HtmlView";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { keyFigures } from "@/services/doctors/figures";
import { EDUCATION } from "@/services/texts/labels";
import { ProfileInformation } from "@/widgets/doctors/ProfileInformation";

import { educationsOf, specialisationsOf } from "../profileTexts";
import { InfoCard, MultiSectionInfoCard } from "./InfoCard";

export function AboutContent({ doctor }: { doctor: ProfileDoctor }) {
  // The nested profile may be missing, hence the optional reads below. `educationsOf` and
  // `specialisationsOf` take the whole doctor instead, since they handle that case themselves, and
  // the specialisations can then come from the doctor record.
  const { profile } = doctor;

  return (
    <>
      <ProfileInformation information={keyFigures(doctor, profile?.star_rating)} descriptionStyle={styles.figure} />
      <HtmlView html={profile?.about} style={styles.about} />
      <MultiSectionInfoCard
        sections={[
          { title: EDUCATION, icon: GraduationCap, items: educationsOf(doctor) },
          { title: "Specialisation", icon: Award, items: specialisationsOf(doctor) },
        ]}
      />
      <InfoCard title="Professional Memberships" icon={IdCard} items={profile?.memberships} layout="twoColumn" />
    </>
  );
}

const styles = StyleSheet.create({
  figure: typography.body3Bold,
  about: { padding: 16, borderRadius: 12, backgroundColor: Colors.background.gray.secondary },
});
