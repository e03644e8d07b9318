/*
 * Lets the user pick, add or edit a family member as the patient. Selection lives in the shared
 * `patients` state: a press on a card writes the choice there, and the highlighted card is read
 * back from it. Adding and editing are handed up to the parent through `onAdd` and `onEdit`.
 */
import { View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { isAccountHolder, type PatientRecord } from "@/model/patient";

import { FamilyMemberTriggerButton } from "../../familyMember/FamilyMemberTriggerButton";
import type { PatientChoiceState } from "./usePatientChoice";
import { UserInfoCard } from "./UserInfoCard";

type Props = { patients: PatientChoiceState; onAdd: () => void; onEdit: (member: PatientRecord) => void };

export function FamilySection({ patients, onAdd, onEdit }: Props) {
  return (
    <>
      <View style={[outlined.box, outlined.flush]}>
        <FamilyMemberTriggerButton onPress={onAdd} />
      </View>
      <FamilyMembersList patients={patients} onEdit={onEdit} />
    </>
  );
}

function FamilyMembersList({ patients, onEdit }: Omit<Props, "onAdd">) {
  // The account holder is in the same list and is taken out here. If nobody else remains, the
  // heading goes too.
  const members = patients.familyMembers.filter((patient) => !isAccountHolder(patient));
  if (members.length === 0) return null;

  // Comparing by object identity works because `patients.selected` is looked up in the same
  // `familyMembers` array.
  return (
    <>
      <AppText role="heading" variant="body2Medium">
        Select your family member
      </AppText>
      {members.map((member) => (
        <UserInfoCard
          key={member.patient_id}
          item={member}
          selected={member === patients.selected}
          onPress={() => patients.choose({ consultationFor: "family", memberId: member.patient_id })}
          onEditPress={() => onEdit(member)}
        />
      ))}
    </>
  );
}
