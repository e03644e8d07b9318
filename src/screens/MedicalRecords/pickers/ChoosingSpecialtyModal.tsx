/*
 * Offers medical specialties in three lists on one full-screen picker: those from the user's past
 * records, a fixed popular set, and hits from the search server. The typed text filters the first
 * two by name and, from three characters on, also feeds the server search behind the third. A
 * press in any list ends in `choose`, which closes the modal and hands the specialty to the
 * caller.
 */
import { getYourDoctorsForMedicalRecord } from "@/api/medicalRecords";
import { searchSpecialties } from "@/api/search";
import type { RecordSpecialty } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { withInsets } from "@foundation/screen/windowInsets";

import { PickerLoader, PickerModal } from "./PickerModal";
import { NameRow, PickerSection, SpecialtyHitRow } from "./pickerRows";
import { useHits, useSearchText } from "./useSearchText";

/**
 * Turns each pair into the shape the rows take: `Neurologist: "36"` becomes `{ id: "36", name:
 * "Neurologist" }`. The lists follow the order written here.
 */
const POPULAR = Object.entries({
  Gynecologist: "72",
  "Skin Specialist": "15",
  "Child Specialist": "52",
  Neurologist: "36",
  "Orthopedic Surgeon": "47",
  Gastroenterologist: "22",
  Endocrinologist: "19",
  "ENT Specialist": "17",
  "General Surgeon": "23",
  "Heart Specialist": "6",
  "Eye Specialist": "76",
  Psychiatrist: "59",
  Urologist: "70",
}).map(([name, id]) => ({ id, name }));

type Props = { closeModal: () => void; selectedSpecialityObject: (specialty: RecordSpecialty) => void };

function ChoosingSpecialtyModal({ closeModal, selectedSpecialityObject }: Props) {
  const token = useToken();
  const past = useLoad(() => getYourDoctorsForMedicalRecord("specialization_name", token), []);
  // With `forgets`, cutting "skin" down to "sk" empties the term, so both local lists show in full
  // again and the hits disappear.
  const search = useSearchText({ forgets: true });
  const hits = useHits(searchSpecialties, search.term);

  function choose(specialty: RecordSpecialty) {
    closeModal();
    selectedSpecialityObject(specialty);
  }
  const row = (specialty: RecordSpecialty) => <NameRow name={specialty.name} onPress={() => choose(specialty)} />;

  // The prompt waits until loading has ended, and gives way once the query is long enough for the
  // server list to answer.
  return (
    <PickerModal
      title="Choose specialty"
      onClose={closeModal}
      search={{ ...search, placeholder: "Gynecologist, Skin Specialist, Child Specialist, etc." }}
      searchPrompt={search.isLongEnough || past.loading ? undefined : "Didn’t find what you were looking for?"}
    >
      {past.loading ? (
        <PickerLoader />
      ) : (
        <>
          <PickerSection heading="Based on your past medical records" items={search.matching(past.data)} row={row} />
          <PickerSection heading="Popular specialties" items={search.matching(POPULAR)} row={row} />
          <PickerSection
            heading={`Specialty named "${search.query}"`}
            items={hits}
            row={(hit) => <SpecialtyHitRow hit={hit} onPress={() => choose(hit)} />}
          />
        </>
      )}
    </PickerModal>
  );
}

export const ChooseSpecialityModalWithInsets = withInsets(ChoosingSpecialtyModal);
