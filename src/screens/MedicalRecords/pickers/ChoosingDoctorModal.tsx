/*
 * Offers a record's doctor from three sources: the doctors the account already has, the hits of a
 * search by name, and the typed name itself. One search text serves them all, as it narrows the
 * first list, feeds the server search and fills the last row. A pressed row ends in `choose`, and
 * a doctor who was only typed has an empty `id`.
 */
import UserPlus from "lucide-react-native/icons/user-plus";

import { getYourDoctorsForMedicalRecord } from "@/api/medicalRecords";
import { searchDoctors } from "@/api/search";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { RecordDoctor } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { withInsets } from "@foundation/screen/windowInsets";

import { PickerLoader, PickerModal } from "./PickerModal";
import { DoctorRow, NameRow, PickerSection } from "./pickerRows";
import { useHits, useSearchText } from "./useSearchText";

type Props = { closeModal: () => void; selectedDocObject: (doctor: RecordDoctor) => void };

function ChoosingDoctorModal({ closeModal, selectedDocObject }: Props) {
  const token = useToken();
  const past = useLoad(() => getYourDoctorsForMedicalRecord("doctor_name", token), [], { onError: toastFailure });
  const search = useSearchText();
  const hits = useHits(searchDoctors, search.term);
  // False while loading and after a failed load too. The search field appears only once loading is
  // over, so its autofocus is decided on the final value.
  const hasPast = Boolean(past.data?.length);

  // Closes first, so anything the caller opens in `selectedDocObject` comes after the close.
  function choose(doctor: RecordDoctor) {
    closeModal();
    selectedDocObject(doctor);
  }
  const row = (doctor: RecordDoctor) => <DoctorRow doctor={doctor} onPress={() => choose(doctor)} />;

  return (
    <PickerModal
      title="Choose doctor"
      onClose={closeModal}
      search={past.loading ? undefined : { ...search, placeholder: "Type doctor name", autoFocus: !hasPast }}
      searchPrompt={hasPast ? "Didn’t find your doctor?" : undefined}
    >
      {past.loading && <PickerLoader />}
      <PickerSection heading="Your doctors" items={search.matching(past.data)} row={row} />
      <PickerSection heading={`Doctors named "${search.query}"`} items={hits} row={row} />
      {search.isLongEnough && (
        <NameRow
          icon={UserPlus}
          name={`Add doctor named "${search.query}"`}
          onPress={() => choose({ id: "", name: search.query })}
        />
      )}
    </PickerModal>
  );
}

export const ChooseDoctorModalWithInsets = withInsets(ChoosingDoctorModal);
