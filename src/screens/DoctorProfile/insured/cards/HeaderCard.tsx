/*
 * Shows the doctor's listing card at the top of the profile, with a larger name.
 */
import { StyleSheet } from "react-native";

import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import type { DoctorRecord } from "@/model/doctor";
import { DoctorListingItem } from "@/widgets/doctors/classicCard/DoctorListingItem";

import { ProfileCard } from "./ProfileCard";

export function HeaderCard({ doctor }: { doctor: DoctorRecord }) {
  return (
    <ProfileCard>
      <DoctorListingItem doctor={doctor} is_from_detail docNameStyle={styles.name} cardStyle={styles.card} />
    </ProfileCard>
  );
}

/**
 * The listing card's own border is removed because ProfileCard already sets it off with a shadow.
 */
const styles = StyleSheet.create({
  name: { fontSize: ClassicDimensions.extra_large_font_size },
  card: { borderWidth: 0 },
});
