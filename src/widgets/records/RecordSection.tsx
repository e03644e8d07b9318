/*
 * Shows the pages that one side has shared for a consultation and, on the user's own tab, lets
 * them add or delete pages. `useMedicalRecord` supplies the flat page list, the loading and error
 * flags, and the deletion. The same list feeds the thumbnails and `RecordViewer`, so the index of
 * a pressed thumbnail is also the right index in the viewer. With no pages to show, `placeholder`
 * chooses between a loader, a failure and a note.
 */
import FileText from "lucide-react-native/icons/file-text";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { type MedicalRecordAttachment, recordIdOf } from "@/model/medicalRecordEntry";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { log } from "@platform/log";

import { MedicalRecordThumbnail } from "./MedicalRecordThumbnail";
import { recordFile } from "./recordFile";
import { RecordViewer } from "./RecordViewer";
import type { RecordsTabId } from "./Tabs";
import { ThumbnailRow } from "./ThumbnailRow";
import { useMedicalRecord } from "./useMedicalRecord";

type Props = {
  selectedTabId: RecordsTabId;
  consultationInfo: VideoConsultationInfo | null | undefined;
  onAddMedicalRecord: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The pages that the patient or the doctor has shared for a consultation. */
export function RecordSection({ selectedTabId, consultationInfo: info, onAddMedicalRecord, containerStyle }: Props) {
  // The consultation may be null or undefined; the four ids are then undefined, and the hook still
  // runs, as hooks must on every render.
  const records = useMedicalRecord({
    docId: info?.doctor_id,
    patientId: info?.patient_id,
    specialtyId: info?.primary_specialty_id,
    appointmentId: info?.appointment_id,
    added_by: selectedTabId,
    selectedTabId,
    autoFetch: true,
  });
  // Shared by `useOnReturn` and the retry button. `void` marks the promise as deliberately not
  // awaited.
  const reload = () => void records.refetch();
  useOnReturn(reload);
  // Visibility and index sit in one state, so a press sets both in a single update and the viewer
  // does not open on the page shown before. Closing keeps the index and only clears `visible`.
  const [viewer, setViewer] = useState({ visible: false, index: 0 });

  const pages = records.flattenedRecords;
  // Decides whether the upload button, its hint and the removal of pages are offered.
  const isOwn = selectedTabId === "USER";
  // A deleted page shows until the list has loaded again.
  const mayRemove = isOwn && !records.isDeleting && !records.isDeletingAttachment && !records.isLoading;

  // Either record id will do, with `medical_record_id` preferred. If no record id or no attachment
  // id is found, the case is logged and no deletion is requested. Both ids are turned into strings
  // for the call.
  function remove({ medical_record_id, consultation_record_id, attachment_id }: MedicalRecordAttachment) {
    const recordId = medical_record_id || consultation_record_id;
    if (!recordId) log.warn("Medical record ID not found for attachment:", attachment_id);
    else if (!attachment_id) log.warn("Attachment ID not found:", recordId);
    else void records.deleteAttachment(String(recordId), String(attachment_id));
  }

  // Called only when there are no pages, so an error or a reload leaves pages that are already
  // listed on display. Loading is tested before the error, so the loader wins if both are set. The
  // user's own tab needs no note here, because the prompt to add a record already stands above.
  function placeholder() {
    if (records.isLoading) return <Loader size="small" color={Colors.background.primary.default} />;
    if (records.error)
      return <LoadFailure compact error={records.loadFailure} message={records.error} onRetry={reload} />;
    return isOwn ? null : <NothingFromDoctor />;
  }

  // Thumbnail keys join the record id to the attachment id, so the same attachment id in two
  // records does not clash. The remove handler is undefined whenever `mayRemove` is false, which
  // is always so on the doctor's tab.
  return (
    <View style={[styles.card, containerStyle]}>
      {isOwn && pages.length === 0 && (
        <AppText style={styles.centred}>{"Add your medical record for better\nconsultation with doctor"}</AppText>
      )}
      {isOwn && (
        <>
          <Button look="secondary" size="medium" icon={Plus} onPress={onAddMedicalRecord}>
            Upload Medical Records
          </Button>
          <AppText variant="captionRegular" color={Colors.content.gray.secondary} style={styles.centred}>
            Supports images and PDFs, Max size 5 MB.
          </AppText>
        </>
      )}
      {pages.length === 0 ? (
        placeholder()
      ) : (
        <ThumbnailRow>
          {pages.map((page, index) => (
            <MedicalRecordThumbnail
              key={`${recordIdOf(page)}-${page.attachment_id}`}
              label={`Record ${index + 1}`}
              uri={recordFile(page).url}
              fileType={page.file_type}
              onPress={() => setViewer({ visible: true, index })}
              onRemoveMedicalRecord={mayRemove ? () => remove(page) : undefined}
            />
          ))}
        </ThumbnailRow>
      )}
      <RecordViewer
        visible={viewer.visible}
        files={pages}
        currentIndex={viewer.index}
        onRequestClose={() => setViewer({ ...viewer, visible: false })}
      />
    </View>
  );
}

/**
 * Shown on the doctor's tab when the list is empty and there is neither loading nor an error.
 */
const NothingFromDoctor = () => (
  <View style={styles.nothing}>
    <Disc size={48} color={Colors.background.gray.secondary}>
      <Disc size={32} color={ClassicColors.LIGHT_PURPLE_COLOR}>
        <FileText size={18} color={Colors.background.primary.default} />
      </Disc>
    </Disc>
    <AppText color={Colors.content.gray.secondary}>No medical records shared by doctor</AppText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  centred: { textAlign: "center" },
  nothing: { alignItems: "center", gap: 12, paddingVertical: 12 },
});
