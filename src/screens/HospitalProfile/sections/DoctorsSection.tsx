/*
 * Shows the doctors revealed so far, followed by whatever fits the state of loading: a failure, an
 * empty notice or a button for more. It holds no paging state itself and passes presses back to
 * the functions it was given.
 */
import { StyleSheet } from "react-native";

import { IC_DOUBLE_ARROW_DOWN, IC_NO_ALGOLIA_RESULTS } from "@/assets/imageAssets";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { NO_RESULTS_FOUND } from "@/services/texts/labels";
import { useSelectedLocation } from "@/state/hooks";
import { DoctorListingItem } from "@/widgets/doctors/classicCard/DoctorListingItem";

import type { ShownDoctors } from "../useHospital";
import { OutlinedButton } from "./OutlinedButton";
import { type Measured, Section } from "./Section";

export function DoctorsSection({ doctors, ...section }: Measured & { title: string; doctors: ShownDoctors }) {
  // Loading and loading more are separate: the first holds back the empty notice, while the second
  // only changes the button at the end of the list.
  const { items, loading, loadingMore, hasMore, showMore, error, retry } = doctors;
  const location = useSelectedLocation();

  // The cards stay in place when a further page fails, and the failure with its retry takes the
  // place of the button. The empty notice needs an empty list with neither loading nor an error,
  // so it does not appear before the first reply.
  return (
    <Section {...section} bare>
      {items.map((doctor, index) => (
        <DoctorListingItem
          key={index}
          doctor={doctor}
          location={location}
          renderingOnListingPage
          renderingOnHospitalDetail
          shouldClick
          shouldRenderBookingButton
        />
      ))}
      {error !== undefined && <LoadFailure compact error={error} onRetry={retry} />}
      {items.length === 0 && !loading && !error && (
        <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text={NO_RESULTS_FOUND} containerStyle={styles.empty} />
      )}
      {hasMore && !error && (
        <OutlinedButton icon={IC_DOUBLE_ARROW_DOWN} loading={loadingMore} onPress={showMore} style={styles.more}>
          {loadingMore ? "Loading" : "View more doctors"}
        </OutlinedButton>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  empty: { marginTop: 8, marginBottom: 24 },
  more: { marginHorizontal: 16, marginTop: 2, marginBottom: 8 },
});
