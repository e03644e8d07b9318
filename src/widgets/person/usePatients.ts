/*
 * Fetches an account's patients, either for a given user or, in a component, for the current one,
 * where a failure becomes a toast.
 */
import { fetchUsers } from "@/api/patients";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { UserRecord } from "@/model/user";
import { useUser } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

/**
 * An answer without patients gives an empty list, while a failed request still rejects.
 */
export const fetchPatients = async (user: UserRecord) => (await fetchUsers(user)).patients ?? [];

/** The account's patients: its holder and the family members. */
export function usePatients() {
  const user = useUser();
  return useLoad(() => fetchPatients(user), [], { onError: toastFailure });
}
