/*
 * Collects the pages and the type of a new record in a modal over the call, then creates the
 * record and sends its pages in two steps. Only the first step holds the modal open: once the back
 * end has returned an id, the modal closes and the upload goes on behind the call. Progress
 * therefore goes to the store and to the caller's callback, not to local state that closing would
 * discard.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { UploadMedicalRecord } from "@/api/medicalRecords";
import { AppModal } from "@/components/dialogs/AppModal";
import { toastFailure } from "@/components/feedback/toastFailure";
import { TitleBar } from "@/components/layout/TitleBar";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { MedicalRecordsLimits, UploadFrom } from "@/model/medicalRecord";
import type { MedicalRecordType } from "@/model/medicalRecordEntry";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { consultationRecord } from "@/services/records/consultationRecord";
import { useAppDispatch, useUser } from "@/state/hooks";
import { setMedicalRecordsUploading } from "@/state/slices/medicalRecord";
import { numbered, uploadAttachments } from "@/widgets/records/sending/pageUploads";
import { useAction } from "@foundation/loading/useAction";
import { withInsets } from "@foundation/screen/windowInsets";

import { PageGrid } from "../adding/PageGrid";
import { RecordForm } from "../adding/RecordForm";
import { RecordTypePicker } from "../adding/RecordTypePicker";
import { useRecordPages } from "../adding/useRecordPages";

type Props = {
  uploadFrom: UploadFrom;
  prefilledDetails: VideoConsultationInfo;
  medicalRecordConfigObj?: MedicalRecordsLimits;
  closeModal: () => void;
  /** Called once every page has settled. */
  onUploadCompelte?: () => void;
};

const TITLE = "Add Medical Record";
const FULL_QUALITY = 1;

/** Adds a record without leaving the call. Mount it to show it. */
function AddMedicalRecordForVc({ uploadFrom, prefilledDetails, closeModal, ...props }: Props) {
  const user = useUser();
  const dispatch = useAppDispatch();
  // The limits are spread first, so this factor wins over one that they may carry. Without limits
  // the spread adds nothing.
  const pages = useRecordPages(uploadFrom, { ...props.medicalRecordConfigObj, compressionFactor: FULL_QUALITY });
  const [type, setType] = useState<MedicalRecordType>("PRESCRIPTION");

  // Can run after the modal has closed, so it touches only the store and the caller. The flag is
  // cleared before the caller hears of the end.
  function onBusy(isBusy: boolean) {
    dispatch(setMedicalRecordsUploading(isBusy));
    if (!isBusy) props.onUploadCompelte?.();
  }

  async function create() {
    const record = consultationRecord(prefilledDetails, type);
    const { id } = await UploadMedicalRecord(record, user.token);
    // Not awaited, so `create` resolves as soon as the record exists. Awaiting it would keep the
    // modal open until the pages had been sent. The date comes from the record just created, so
    // record and pages agree.
    void uploadAttachments({
      medicalRecordId: id,
      reportDate: record.recordDate,
      pages: numbered(pages.pages),
      user,
      onBusy,
    });
  }
  // A failed creation leaves the modal open with its pages and type still in place, for another
  // press of the button.
  const creation = useAction(create, { onSuccess: closeModal, onError: toastFailure });
  // Does nothing while the record is being created. Closing then would unmount the form, and a
  // failure would lose the chosen pages.
  const leave = () => !creation.busy && closeModal();

  return (
    <AppModal visible animationType="slide" label={TITLE} onRequestClose={leave}>
      <RecordForm
        header={<TitleBar look="onDark" title={TITLE} onBack={leave} style={styles.header} />}
        button="Upload record"
        busy={pages.isAdding || creation.busy}
        onSubmit={() => pages.validate() && creation.run()}
      >
        <PageGrid {...pages} />
        <RecordTypePicker type={type} onChange={setType} />
      </RecordForm>
    </AppModal>
  );
}

export const AddMedicalRecordForVcWithInsets = withInsets(AddMedicalRecordForVc);

const styles = StyleSheet.create({ header: { backgroundColor: ClassicColors.app_blue } });
