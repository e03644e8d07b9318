import { isOffline } from "@/api/core/failures";
import { fetchUsers } from "@/api/patients";
import { accountHolderIn, type PatientRecord } from "@/model/patient";
import { withEdited } from "@/services/people/editPatient";
import { useUser } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnOutdated } from "@foundation/screen/useOnOutdated";

function removeSelfProfile(patients: PatientRecord[]) {
  const holder = accountHolderIn(patients);
  return patients.filter((patient) => patient !== holder);
}

export function useFamilyMembers(onOffline: () => void) {
  const user = useUser();
  const members = useLoad(async () => removeSelfProfile((await fetchUsers(user)).patients ?? []), [], {
    onError: (failure) => {
      if (isOffline(failure)) onOffline();
    },
  });
  // From an outdated list, an edit would undo one that was made on another phone.
  useOnOutdated(() => members.data && members.revalidate());
  const { data: items = [], loading, refreshing, refresh, reload, error } = members;

  // A pull empties the list; a reload after an edit leaves the rows until the new ones arrive.
  return {
    list: { items, loading: refreshing || (loading && items.length === 0), refreshing, refresh, error, reload },
    refreshListings(edited?: PatientRecord) {
      members.update((shown) => withEdited(shown, edited));
      reload();
    },
  };
}
