/*
 * Shows the user as the patient, in one of three forms. Without a stored name it shows the phone
 * number read-only and a field for the name; the typed text goes into `patients.userName` and is
 * saved only when `patients.confirm()` runs. With a name it shows a placeholder while profiles
 * load, then the user's card.
 */
import { FormInput } from "@/components/fields/FormInput";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import type { PatientRecord } from "@/model/patient";
import { useUser } from "@/state/hooks";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { hasName } from "./patientChoice";
import type { PatientChoiceState } from "./usePatientChoice";
import { UserInfoCard } from "./UserInfoCard";

type Props = { patients: PatientChoiceState; showsAge?: boolean; onEdit: (own: PatientRecord) => void };

/** The user's own card; a user who has given no name is asked for it instead. */
export function MyselfSection({ patients, showsAge, onEdit }: Props) {
  const user = useUser();
  const own = patients.selected;

  // Tested before `loading`, so the name field does not wait for the profiles.
  if (!hasName(user)) {
    return (
      <>
        <FormInput
          required
          label="Phone no."
          placeholder="+92 3xx xxxxxxx"
          keyboardType="phone-pad"
          editable={false}
          value={user.phone ?? ""}
        />
        <FormInput
          required
          label="Full Name"
          placeholder="Full Name"
          autoCapitalize="words"
          value={patients.userName}
          onChangeText={patients.setUserName}
        />
      </>
    );
  }
  if (patients.loading) {
    return (
      <Skeleton>
        <SkeletonBlock height={72} radius={12} />
      </Skeleton>
    );
  }
  // With no record for the user, nothing is drawn here; `PatientStep` shows the load failure, if
  // there is one, below this section.
  return (
    own && (
      <UserInfoCard
        item={own}
        selected
        showsAge={showsAge}
        onPress={() => patients.choose({ consultationFor: "myself" })}
        onEditPress={() => onEdit(own)}
      />
    )
  );
}
