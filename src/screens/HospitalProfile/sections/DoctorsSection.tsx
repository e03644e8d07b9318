import { StyleSheet } from "react-native";

import { IC_DOUBLE_ARROW_DOWN, IC_NO_ALGOLIA_RESULTS } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { NO_RESULTS_FOUND } from "@/services/texts/labels";
import { useSelectedLocation } from "@/state/hooks";
import { DoctorListingItem } from "@/widgets/doctors/classicCard/DoctorListingItem";

import type { ShownDoctors } from "../useHospital";
import { OutlinedButton } from "./OutlinedButton";
import { type Measured, Section } from "./Section";

export function DoctorsSection({ doctors, ...section }: Measured & { title: string; doctors: ShownDoctors }) {
  const { items, loading, loadingMore, hasMore, showMore } = doctors;
  const location = useSelectedLocation();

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
      {items.length === 0 && !loading && (
        <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text={NO_RESULTS_FOUND} containerStyle={styles.empty} />
      )}
      {hasMore && (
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
