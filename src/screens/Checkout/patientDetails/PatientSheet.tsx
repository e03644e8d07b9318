/*
 * A sheet with two pages, the list of patients and the form for a new one, switched by `isAdding`.
 * Picking a patient sets it in the form and closes the sheet. Adding one reports it to the parent,
 * chooses it and goes back to the list, so the sheet stays open until the user leaves it. The
 * entries of the new member are cleared on each return to the list.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Check from "lucide-react-native/icons/check";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PatientRecord } from "@/model/patient";
import { relationOf } from "@/services/people/relationships";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";
import { AddMemberPage } from "./AddMemberPage";
import { useNewMember } from "./useNewMember";
import type { PatientFormState } from "./usePatientForm";

/**
 * `onAdded` is expected to put the patient into the account's list, since this sheet only reads
 * `form.patients`.
 */
type Props = {
  visible: boolean;
  form: PatientFormState;
  onAdded: (patient: PatientRecord) => void;
  onClose: () => void;
};

const BLUE = ClassicColors.app_blue;

/** Picks one of the account's patients, or adds one. */
export function PatientSheet({ visible, form, onAdded, onClose }: Props) {
  // `useNewMember` is called here with `takeNewMember`, which is declared further down; that works
  // because function declarations are hoisted, and turning it into a `const` arrow would break it.
  const [isAdding, setIsAdding] = useState(false);
  // Held here, since the sheet's content goes while another screen covers the booking.
  const member = useNewMember(form, takeNewMember);

  // Serves the back arrow, a finished addition and the sheet's `onClosed`. Switching the page and
  // resetting the member belong together, or the next visit to the form would start with the
  // previous entries.
  function showList() {
    setIsAdding(false);
    member.reset();
  }

  function choose(patient: PatientRecord) {
    form.choose(patient);
    onClose();
  }

  // The patient is reported before being chosen, so that the list is told of the newcomer before
  // the selection points to it.
  function takeNewMember(patient: PatientRecord) {
    onAdded(patient);
    form.choose(patient);
    showList();
  }

  // The back arrow depends on the page: from the form it returns to the list, from the list it
  // closes the sheet. The tick compares objects, not ids, so `form.selected` must be the very
  // object found in `form.patients`; a copy with the same id would show as unticked.
  return (
    <Sheet
      scrollable
      visible={visible}
      label="Select the patient"
      onClose={onClose}
      onClosed={showList}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <View style={[classic.row, styles.heading]}>
        <IconButton icon={ArrowLeft} label="Back" onPress={isAdding ? showList : onClose} />
        <CustomFontTextView role="heading" variant="heading">
          {isAdding ? "Add Family Member" : "Select the patient"}
        </CustomFontTextView>
      </View>
      {isAdding ? (
        <AddMemberPage {...member} />
      ) : (
        <>
          <Touchable onPress={() => setIsAdding(true)} style={[classic.row, styles.line]}>
            <Plus size={18} color={BLUE} />
            <CustomFontTextView variant="strong" style={[classic.fill, styles.add]}>
              Add Family Member
            </CustomFontTextView>
            <ChevronRight size={18} color={BLUE} />
          </Touchable>
          {form.patients.map((patient) => (
            <Touchable
              key={patient.patient_id}
              role="radio"
              checked={patient === form.selected}
              onPress={() => choose(patient)}
              style={[classic.row, styles.line]}
            >
              <CustomFontTextView variant="strong" style={classic.fill}>
                {relationOf(patient)}
                {patient.profile_name ? (
                  <CustomFontTextView variant="note">{` (${patient.profile_name})`}</CustomFontTextView>
                ) : null}
              </CustomFontTextView>
              {patient === form.selected && <Check size={18} color={ClassicColors.app_orange} />}
            </Touchable>
          ))}
        </>
      )}
    </Sheet>
  );
}

/**
 * Rows have a fixed height, and `sheet` caps the whole at 600, beyond which a long list of
 * patients scrolls.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: 600 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { paddingTop: 12, paddingBottom: 16 },
  line: { height: 54, borderTopWidth: 1, borderTopColor: ClassicColors.separator_color },
  add: { color: BLUE },
});
