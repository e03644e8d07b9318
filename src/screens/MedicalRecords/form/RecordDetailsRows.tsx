/*
 * Draws the rows of a record's details and opens a picker for the row that is tapped. It keeps no
 * copy of the details: each choice goes up through `onChange` as a function of the current
 * details, and the new values come back as props. Only the open picker and the date that the date
 * sheet starts from are local state. `DetailRow` is the shared look of these rows and can also be
 * used alone with a control of its own.
 */
import SquarePen from "lucide-react-native/icons/square-pen";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { DatePickerSheet } from "@/components/dates/DatePickerSheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { dayjs } from "@/services/dates/dayjs";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { usePatients } from "@/widgets/person/usePatients";
import { RecordTypePicker } from "@/widgets/records/adding/RecordTypePicker";
import { Touchable } from "@foundation/press/Touchable";

import { ChooseDoctorModalWithInsets } from "../pickers/ChoosingDoctorModal";
import { PatientsListModalWithInsets } from "../pickers/ChoosingPatientModal";
import { ChooseSpecialityModalWithInsets } from "../pickers/ChoosingSpecialtyModal";
import { type RecordDetails, withDoctor, withPatient } from "./recordDetails";

/**
 * Stands in for a missing name of either the patient or the doctor, and is exported so that others
 * can use the same words.
 */
export const NAME_HINT = "Add name to easily identify records";

type Props = {
  details: RecordDetails;
  /**
   * Takes an updater instead of finished details, so two changes in quick succession build on each
   * other. A state setter fits here directly.
   */
  onChange: (change: (details: RecordDetails) => RecordDetails) => void;
  patients: ReturnType<typeof usePatients>;
};

/** Whose record it is, of what type, of what day and from which doctor. */
export function RecordDetailsRows({ details, onChange, patients }: Props) {
  // One value for all pickers means that at most one can be open. Undefined means none.
  const [open, setOpen] = useState<"patient" | "date" | "doctor" | "specialty">();
  const close = () => setOpen(undefined);
  const { patientName, relation, recordDate } = details;
  // Keeps the record date of the first render. The sheet thus receives the same starting date
  // however often `recordDate` changes.
  const [openingDate] = useState(recordDate);
  // Merges a few fields into the current details. Patient and doctor go through `withPatient` and
  // `withDoctor` instead of this plain merge.
  const set = (changes: Partial<RecordDetails>) => onChange((current) => ({ ...current, ...changes }));

  function choosePatient() {
    // A list that failed to load is requested again on the tap. The picker opens without waiting
    // for it, with an empty list if no patients have been loaded yet.
    if (patients.error) patients.revalidate();
    setOpen("patient");
  }

  return (
    <>
      <DetailRow
        label="Record for"
        value={patientName && relation ? `${patientName} (${relation})` : patientName}
        hint={NAME_HINT}
        onPress={choosePatient}
      />
      <RecordTypePicker type={details.type} onChange={(type) => set({ type })} />
      <DetailRow
        label="Record date"
        value={getDesiredFormattedDate(recordDate, GENERAL_DATE_FORMAT, "MMM DD, YYYY")}
        onPress={() => setOpen("date")}
      />
      <DetailRow
        label="Doctor (optional)"
        value={details.doctorName}
        hint={NAME_HINT}
        onPress={() => setOpen("doctor")}
      />
      <DetailRow
        label="Specialty (optional)"
        value={details.specialtyName}
        hint="Add specialty to easily identify records"
        onPress={details.isSpecialtyLocked ? undefined : () => setOpen("specialty")}
      />

      <DatePickerSheet
        visible={open === "date"}
        date={dayjs(openingDate).toDate()}
        onClose={close}
        onConfirm={(date) => {
          // The date sheet stays mounted and follows `visible`, whereas the other pickers exist
          // only while open. The chosen date is stored as text in the general format, which the
          // row then turns into its own display format.
          close();
          set({ recordDate: dayjs(date).format(GENERAL_DATE_FORMAT) });
        }}
      />
      {open === "patient" && (
        <PatientsListModalWithInsets
          patients={patients.data ?? []}
          refreshPatientsList={patients.revalidate}
          selectedPatientObject={(patient) => onChange((current) => withPatient(current, patient))}
          closeModal={close}
        />
      )}
      {open === "doctor" && (
        <ChooseDoctorModalWithInsets
          selectedDocObject={(doctor) => onChange((current) => withDoctor(current, doctor))}
          closeModal={close}
        />
      )}
      {open === "specialty" && (
        <ChooseSpecialityModalWithInsets
          selectedSpecialityObject={({ id, name }) => set({ specialtyId: id, specialtyName: name })}
          closeModal={close}
        />
      )}
    </>
  );
}

/**
 * `hint` is shown only while `value` is empty, and `control` only in a row without `onPress`.
 */
type RowProps = { label: string; value: string; hint?: string; onPress?: () => void; control?: ReactNode };

export function DetailRow({ label, value, hint, onPress, control }: RowProps) {
  // A real value is set in strong type and the hint in body type, so a filled row can be told from
  // an empty one.
  const words = (
    <View style={styles.words}>
      <CustomFontTextView variant="note">{label}</CustomFontTextView>
      <CustomFontTextView variant={value ? "strong" : "body"}>{value || hint}</CustomFontTextView>
    </View>
  );
  // Without `onPress` the row is plain and has no pen, which is how a locked specialty shows that
  // it can't be edited.
  return onPress ? (
    <Touchable exactTouchArea onPress={onPress} style={styles.row}>
      {words}
      <SquarePen size={20} color={ClassicColors.app_blue} />
    </Touchable>
  ) : (
    <View style={styles.row}>
      {words}
      {control}
    </View>
  );
}

/**
 * Each row has a border of 1 above and below. The negative margin lays adjoining borders over each
 * other, so the line between two rows is 1 thick instead of 2.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: -1,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ClassicColors.separator_color,
  },
  words: { flex: 1, gap: 4 },
});
