/*
 * Lists the user's favorite doctors and opens a doctor's details when a row is pressed.
 * useFavoriteDoctors loads the pages, and its whole result goes on to PagedList together with the
 * skeleton, the empty notice and the row to draw. One value is changed on the way: `loading` is
 * also true during a refresh, so the list treats both alike.
 */
import { StyleSheet } from "react-native";

import { NO_FAVORITE_DOCTORS } from "@/assets/illustrations";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import type { ScreenProps } from "@/navigation/routeParams";

import { FavoriteDoctorsListingItem } from "./FavoriteDoctorsListingItem";
import { useFavoriteDoctors } from "./useFavoriteDoctors";

/**
 * The route is given only the doctor's id, not the record from this list.
 */
export function FavoriteDoctorListings({ navigation }: ScreenProps<"FavDoctors">) {
  const doctors = useFavoriteDoctors();

  return (
    <Screen header={<FormHeader title="Recent Doctors" />}>
      <PagedList
        list={{ ...doctors, loading: doctors.loading || doctors.refreshing }}
        skeleton={<ListingContentLoader type="User" />}
        empty={
          <NoResultFoundComponent
            img={NO_FAVORITE_DOCTORS}
            text="You have no bookmarked doctors"
            subText="Favorite a doctor for having an easy access to them whenever in need"
          />
        }
        renderItem={(doctor) => (
          <FavoriteDoctorsListingItem
            doctor={doctor}
            onPress={() => navigation.navigate("DoctorDetail", { id: doctor.doctor_id })}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * The rows bring their own side margins, so the list pads only its top and bottom.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
});
