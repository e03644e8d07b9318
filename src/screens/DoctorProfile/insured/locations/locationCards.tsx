/*
 * Builds the two cards that list a doctor's locations, one in brief for booking and one in full.
 * Both hand the same actions on to each row.
 */
import { CardHeading } from "@/components/layout/CardHeading";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";

import { ProfileCard } from "../cards/ProfileCard";
import type { ProfileActions } from "../useProfileActions";
import { AllClinicPracticeLocation } from "./AllClinicPracticeLocation";
import { BookablePracticeLocation } from "./BookablePracticeLocation";

type Props = { locations: PracticeLocationRecord[]; actions: ProfileActions };

export function BookingCard({ locations, actions }: Props) {
  // An empty list removes the card together with its heading.
  if (locations.length === 0) return null;

  // Keys are positions, so a row's opened timings belong to its place in the list and would not
  // follow a location that moved.
  return (
    <ProfileCard>
      <CardHeading title="Book Appointment" />
      {locations.map((location, index) => (
        <BookablePracticeLocation key={index} location={location} actions={actions} />
      ))}
    </ProfileCard>
  );
}

export function ClinicLocationsCard({ doctor, locations, actions }: Props & { doctor: DoctorRecord }) {
  if (locations.length === 0) return null;

  // The count is that of the locations passed in, after any filtering by cover.
  return (
    <ProfileCard>
      <CardHeading title={`Clinic Locations of ${doctor.doc_name ?? ""}`} count={locations.length} numberOfLines={1} />
      {locations.map((location, index) => (
        <AllClinicPracticeLocation key={index} location={location} actions={actions} />
      ))}
    </ProfileCard>
  );
}
