/*
 * Lists the user's family members and opens the form that adds or edits one. useFamilyMembers owns
 * the list, and its refreshListings travels to the form in the route's params, so a save made
 * there reaches the rows here.
 */
import { NO_FAMILY_MEMBERS } from "@/assets/illustrations";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import type { PatientRecord } from "@/model/patient";
import { GoBack, navigateToAddNewProfileScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { FamilyMemberTriggerButton } from "@/widgets/familyMember/FamilyMemberTriggerButton";

import { useFamilyMembers } from "./useFamilyMembers";
import { UserListingItem } from "./UserListingItem";

export function UsersListing(screen: ScreenProps<"Users">) {
  // The callback runs when a load fails because the phone is offline: the screen then goes back.
  // Other failures stay on the screen as the list's error.
  const { list, refreshListings } = useFamilyMembers(() => GoBack(screen));

  // Null opens an empty form to add a member, and a patient opens the form filled with their
  // details.
  const openForm = (patient: PatientRecord | null) =>
    navigateToAddNewProfileScreen(screen, {
      patient,
      refresh: refreshListings,
      title: patient ? "Edit Profile" : "Add New Profile",
    });

  return (
    <Screen header={<FormHeader title="Family Profiles" />}>
      <FamilyMemberTriggerButton onPress={() => openForm(null)} />
      <PagedList
        list={list}
        keyOf={(patient) => patient.patient_id}
        skeleton={<ListingContentLoader type="User" />}
        empty={<NoResultFoundComponent img={NO_FAMILY_MEMBERS} size={100} text="No result found" />}
        renderItem={(patient) => <UserListingItem patient={patient} onEdit={() => openForm(patient)} />}
      />
    </Screen>
  );
}
