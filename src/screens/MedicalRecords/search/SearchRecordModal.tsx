/*
 * Lets the user put together a record search from lists of patients, doctors and specialties. The
 * choice is a draft in `chosen`, which rows change through `toggle`; the caller hears of it only
 * when `apply` runs, from the Search or the Reset button. Closing the modal in another way drops
 * the draft. Typing only filters the loaded lists by name and never alters the draft.
 */
import { useState } from "react";

import { getYourDoctorsForMedicalRecord } from "@/api/medicalRecords";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { RecordDoctor, RecordSpecialty } from "@/model/medicalRecordEntry";
import type { PatientRecord } from "@/model/patient";
import { useUser } from "@/state/hooks";
import { fetchPatients } from "@/widgets/person/usePatients";
import { ActionBar, ActionBarButton } from "@/widgets/records/ActionBar";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { withInsets } from "@foundation/screen/windowInsets";

import { PickerLoader, PickerModal } from "../pickers/PickerModal";
import { DoctorRow, NameRow, PickerSection } from "../pickers/pickerRows";
import { useSearchText } from "../pickers/useSearchText";
import { ANY_PATIENT, ANY_SOURCE, type Criteria, NO_CRITERIA, hasCriteria } from "./criteria";

type Props = { selectedParams: Criteria; onSearch: (criteria: Criteria) => void; closeModal: () => void };

/** Narrows the records to a patient, and to a doctor or a specialty that they name. */
function SearchRecordModal({ selectedParams, onSearch, closeModal }: Props) {
  const user = useUser();
  // Without `forgets`, cutting "ali" down to "al" keeps filtering by "ali"; only an empty field
  // brings the full lists back.
  const search = useSearchText();
  // Starts from the search in force, so its rows are ticked at first. Later changes of the prop do
  // not reach the draft.
  const [chosen, setChosen] = useState(selectedParams);
  // The three requests run one after another and succeed or fail together: if one throws, none of
  // the lists is delivered, and a single failure notice with one retry stands for all.
  const { data, ...lists } = useLoad(
    async () => ({
      doctors: await getYourDoctorsForMedicalRecord("doctor_name", user.token),
      specialties: await getYourDoctorsForMedicalRecord("specialization_name", user.token),
      patients: await fetchPatients(user),
    }),
    [],
  );

  function apply(criteria: Criteria) {
    onSearch(criteria);
    closeModal();
  }

  /** A row that sets `choice` in place of `cleared`, or clears it again. */
  function toggle(choice: Partial<Criteria>, cleared: Partial<Criteria>, checked: boolean) {
    // The order of the spreads matters. With a specialty chosen, pressing a doctor first empties
    // the whole source group and then sets the doctor, so the two never stand together. Pressing a
    // ticked row spreads undefined, which adds nothing, and leaves its group empty. The other
    // group is untouched.
    return { checked, onPress: () => setChosen({ ...chosen, ...cleared, ...(checked ? undefined : choice) }) };
  }

  // The row shows `name`, while the criteria carry `profile_name`, or "" when there is none. The
  // id becomes text because criteria hold only strings.
  function patientRow({ patient_id, name, profile_name }: PatientRecord) {
    const choice = { patientId: String(patient_id), patientName: profile_name ?? "" };
    return <NameRow name={name} {...toggle(choice, ANY_PATIENT, choice.patientId === chosen.patientId)} />;
  }

  // Compares the name as well as the id, so that two doctors with the same id, such as 0, are not
  // both ticked.
  function doctorRow(doctor: RecordDoctor) {
    const choice = { doctorId: String(doctor.id), doctorName: doctor.name ?? "" };
    const checked = choice.doctorId === chosen.doctorId && choice.doctorName === chosen.doctorName;
    return <DoctorRow doctor={doctor} {...toggle(choice, ANY_SOURCE, checked)} />;
  }

  // An empty id proves nothing, since it equals the empty `specialtyId` of a draft without a
  // specialty. Such a row must match by name too, or it would be ticked before anyone chose it.
  function specialtyRow({ id, name }: RecordSpecialty) {
    const choice = { specialtyId: String(id), specialtyName: name };
    const checked = choice.specialtyId === chosen.specialtyId && (id !== "" || name === chosen.specialtyName);
    return <NameRow name={name} {...toggle(choice, ANY_SOURCE, checked)} />;
  }

  // Reset applies the empty criteria at once instead of just clearing the draft. Search is
  // disabled for an empty draft, so within this modal Reset is the way to drop all criteria.
  return (
    <PickerModal
      title="Search Records"
      onClose={closeModal}
      action={
        !lists.loading && (
          <Touchable onPress={() => apply(NO_CRITERIA)}>
            <CustomFontTextView variant="link">Reset</CustomFontTextView>
          </Touchable>
        )
      }
      search={{ ...search, placeholder: "Search by patients, doctors or specialties" }}
      footer={
        <ActionBar>
          <ActionBarButton
            look="primary"
            color={ClassicColors.app_blue}
            disabled={!hasCriteria(chosen)}
            onPress={() => apply(chosen)}
          >
            Search
          </ActionBarButton>
        </ActionBar>
      }
    >
      {lists.loading && <PickerLoader />}
      {!lists.loading && !data && <LoadFailure error={lists.error} onRetry={lists.reload} />}
      <PickerSection heading="Records for" items={search.matching(data?.patients)} row={patientRow} />
      <PickerSection heading="Doctor" items={search.matching(data?.doctors)} row={doctorRow} />
      <PickerSection heading="Specialty" items={search.matching(data?.specialties)} row={specialtyRow} />
    </PickerModal>
  );
}

export const SearchRecordModalWithInsets = withInsets(SearchRecordModal);
