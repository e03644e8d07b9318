/*
 * Lets the user tick the doctors who may see an entry's records, and saves the difference from
 * those who have access now. Ticks live in `selection`, confirmed access in `granted`; what to
 * grant and what to withdraw follows from comparing the two on each render. Nothing is sent until
 * Done is pressed, and the way the modal closes tells the caller whether access has changed.
 */
import { useState } from "react";

import { SHARE_MEDICAL_RECORD } from "@/api/medicalRecords";
import { searchDoctors } from "@/api/search";
import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { MedicalRecordEntry, RecordDoctor } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { ActionBar, ActionBarButton } from "@/widgets/records/ActionBar";
import { useAction } from "@foundation/loading/useAction";
import { withInsets } from "@foundation/screen/windowInsets";

import { detailsOfEntry } from "../form/recordDetails";
import { PickerModal } from "../pickers/PickerModal";
import { DoctorRow, PickerSection } from "../pickers/pickerRows";
import { useHits, useSearchText } from "../pickers/useSearchText";
import { logRecordShared } from "../recordEvents";
import { getDistinctMedicalRecordIds } from "./distinctRecordIds";
import { sharingOutcome } from "./sharingOutcome";

type Props = {
  medicalRecordListingItem: MedicalRecordEntry;
  /** After `changed` the cards in view no longer tell who has access. After `unchanged` they need not load again. */
  closeModal: (access?: "changed" | "unchanged") => void;
};

/**
 * Ids are compared as text, so a doctor matches across the lists whether the id comes as a number
 * or a string.
 */
const idOf = ({ id }: RecordDoctor) => String(id);

/** Decides which doctors may see one entry's records. */
function ShareMedialRecord({ medicalRecordListingItem: entry, closeModal }: Props) {
  const token = useToken();
  const search = useSearchText();
  const hits = useHits(searchDoctors, search.term);
  const alreadyShared = entry.shared_with ?? [];
  const [selection, setSelection] = useState(() => alreadyShared.map(idOf));
  /** Who has access as far as the server has confirmed; half of a save can succeed. */
  const [granted, setGranted] = useState(selection);

  // With 4 and 7 granted and 7 and 9 selected, `newIds` is 9 and `stopIds` is 4. Ticking a doctor
  // and unticking them again leaves both empty.
  const newIds = selection.filter((id) => !granted.includes(id));
  const stopIds = granted.filter((id) => !selection.includes(id));

  // Grants go first, with 1, and withdrawals after, with 0. If granting fails, the error ends the
  // save before any access is withdrawn.
  async function save() {
    const recordIds = getDistinctMedicalRecordIds(entry);
    if (newIds.length > 0) {
      await SHARE_MEDICAL_RECORD(recordIds, newIds.join(","), 1, token);
      // Recorded before the second request, so that if that one fails, another press of Done sends
      // only the withdrawals.
      setGranted([...granted, ...newIds]);
    }
    if (stopIds.length > 0) await SHARE_MEDICAL_RECORD(recordIds, stopIds.join(","), 0, token);
    else logRecordShared(newIds.join(","), detailsOfEntry(entry, ""));
  }
  const saving = useAction(
    save,
    sharingOutcome(() => closeModal("changed")),
  );
  // `granted` starts as long as `alreadyShared` and grows only when a grant succeeds. With two
  // doctors at first and one added, 3 > 2 shows that the server has changed, even if the user then
  // leaves without finishing.
  const isHalfSaved = granted.length > alreadyShared.length;
  // Does nothing during a save, so the modal cannot close under a running request. After half a
  // save it reports "changed", whatever the caller of `leave` passed.
  const leave = (access?: "unchanged") => !saving.busy && closeModal(isHalfSaved ? "changed" : access);

  // Both lists use this row, so a doctor who appears in both is ticked in both. A ticked hit stays
  // in `selection` after a new search has removed it from view.
  function row(doctor: RecordDoctor) {
    const id = idOf(doctor);
    const checked = selection.includes(id);
    const toggle = () => setSelection(checked ? selection.filter((other) => other !== id) : [...selection, id]);
    return <DoctorRow doctor={doctor} checked={checked} onPress={toggle} />;
  }

  // The keyboard opens by itself only when nobody has access yet, as there is then no list to look
  // at. Done without any difference sends no request and leaves as "unchanged".
  return (
    <PickerModal
      title="Select doctor/s to share medical record with"
      onClose={() => leave()}
      onBack={() => leave("unchanged")}
      search={{ ...search, placeholder: "Search doctor to share", autoFocus: alreadyShared.length === 0 }}
      overlay={saving.busy && <BlockingLoader text="" />}
      footer={
        <ActionBar>
          <ActionBarButton look="navyOutlined" color={ClassicColors.neutral_Gray} onPress={() => leave()}>
            Cancel
          </ActionBarButton>
          <ActionBarButton
            commits
            onPress={() => (newIds.length + stopIds.length > 0 ? saving.run() : leave("unchanged"))}
          >
            Done
          </ActionBarButton>
        </ActionBar>
      }
    >
      <PickerSection heading={`Doctors named "${search.query}"`} items={hits} row={row} />
      <PickerSection heading="Already shared with" items={search.matching(alreadyShared)} row={row} />
    </PickerModal>
  );
}

export const ShareMedicalRecordModalWithInsets = withInsets(ShareMedialRecord);
