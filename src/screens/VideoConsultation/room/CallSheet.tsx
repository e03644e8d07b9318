/*
 * Keeps one sheet for the whole call and switches its body between the shared records, the upload
 * categories and the question whether to end the call. The hook owns the content and the
 * visibility, while its caller passes the result back in as `sheet`. So buttons outside the sheet
 * and the bodies inside it change the same state through `show` and `close`. Uploading goes from
 * the records to the categories and then to `upload`, which was given `showRecords` as its way
 * back.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { MedicalRecord } from "@/widgets/records/MedicalRecord";
import type { RecordsTabId } from "@/widgets/records/Tabs";

import { useRecordUpload } from "../useRecordUpload";
import { DisconnectCallConfirmation } from "./DisconnectCallConfirmation";

type Content = "medical_record" | "medical_record_category" | "end_call";

export function useCallSheet() {
  const [state, setState] = useState<{ content: Content; visible: boolean }>({
    content: "medical_record",
    visible: false,
  });
  return {
    ...state,
    show: (content: Content) => setState({ content, visible: true }),
    // Only the visibility changes, so the body stays the same while the sheet goes away:
    // `end_call` and true become `end_call` and false. Clearing the content as well would empty
    // the sheet before it is gone.
    close: () => setState((current) => ({ ...current, visible: false })),
  };
}

type Props = {
  sheet: ReturnType<typeof useCallSheet>;
  consultationInfo: VideoConsultationInfo | undefined;
  uploadSuccess: boolean | undefined;
  onEndCall: () => void;
};

/** The shared records, the choice of where a new one comes from, or the question whether to end the call. */
export function CallSheet({ sheet, consultationInfo, uploadSuccess, onEndCall }: Props) {
  // Lives here and not in the records body, which unmounts while the categories show. The chosen
  // tab is therefore still selected on the way back.
  const [selectedTabId, setSelectedTabId] = useState<RecordsTabId>("USER");
  const showRecords = () => sheet.show("medical_record");
  const upload = useRecordUpload(consultationInfo, uploadSuccess, showRecords);

  return (
    <Sheet
      label={sheet.content === "end_call" ? "End the call" : "Medical records"}
      visible={sheet.visible}
      onClose={sheet.close}
    >
      {sheet.content === "end_call" && (
        <DisconnectCallConfirmation
          doctorName={consultationInfo?.doctor_name}
          onClose={sheet.close}
          onEndCall={onEndCall}
        />
      )}
      {sheet.content === "medical_record" && (
        <View style={styles.records}>
          <AppText role="heading" variant="body1SemiBold">
            Shared Medical Records
          </AppText>
          <MedicalRecord.Tabs selectedTabId={selectedTabId} onPress={({ id }) => setSelectedTabId(id)} />
          <MedicalRecord.RecordSection
            selectedTabId={selectedTabId}
            consultationInfo={consultationInfo}
            onAddMedicalRecord={() => sheet.show("medical_record_category")}
          />
        </View>
      )}
      {sheet.content === "medical_record_category" && (
        <MedicalRecord.UploadCategoryItems
          listingTitle="Upload Medical Records"
          onPress={({ id }) => upload(id)}
          onBackPress={showRecords}
        />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ records: { gap: 16, padding: 16 } });
