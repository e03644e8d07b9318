import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { View } from "react-native";

import { OptionRow } from "@/components/options/OptionRow";
import { Colors } from "@/components/tokens/Colors";
import type { PatientRecord } from "@/model/patient";

import { labStyles } from "../parts/labStyles";
import { RetryNotice } from "../parts/RetryNotice";
import { NoPatientCard, PatientCard } from "./PatientCard";
import { PatientEditor } from "./PatientEditor";
import type { EditorSubject } from "./patientForm";
import type { LabPatientChoice } from "./useLabPatient";

export function PatientSection({ choice }: { choice: LabPatientChoice }) {
  const { patient, patients } = choice;
  // The subject outlasts `visible`, for the sheet to slide out with.
  const [editor, setEditor] = useState<{ visible: boolean; subject: EditorSubject }>({
    visible: false,
    subject: { mode: "add" },
  });
  const [openings, setOpenings] = useState(0);

  function open(subject: EditorSubject) {
    setOpenings(openings + 1);
    setEditor({ visible: true, subject });
  }
  const editSelf = () => open({ mode: "self", patient });

  function editMember(member: PatientRecord) {
    choice.select(member);
    open({ mode: "member", patient: member });
  }

  const self = patient ? (
    <PatientCard patient={patient} onEditPress={editSelf} />
  ) : (
    <NoPatientCard onEditPress={editSelf} />
  );
  const family = (
    <>
      <OptionRow
        icon={Plus}
        label="Add a new family member"
        color={Colors.content.primary.default}
        onPress={() => open({ mode: "add" })}
      />
      {patients.error !== undefined && choice.members.length === 0 && (
        <RetryNotice error={patients.error} fallback="Could not load family members." onRetry={patients.revalidate} />
      )}
      {choice.members.map((member) => (
        <PatientCard
          key={member.patient_id}
          patient={member}
          selected={member === patient}
          onPress={() => choice.select(member)}
          onEditPress={() => editMember(member)}
        />
      ))}
    </>
  );

  return (
    <View style={labStyles.stack}>
      {choice.target === "SELF" ? self : family}
      <PatientEditor
        key={openings}
        {...editor}
        onSaved={choice.keep}
        onInDoubt={patients.revalidate}
        onClose={() => setEditor({ ...editor, visible: false })}
      />
    </View>
  );
}
