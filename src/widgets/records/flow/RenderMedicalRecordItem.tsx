/*
 * Chooses between the grid of records and an empty state for one side of a consultation. Whose
 * side it is decides the rest: the patient's own records can be deleted, and their empty state
 * offers to add some, while the doctor's side can only be read. Presses in the grid come back
 * through one callback, whatever the kind of file.
 */
import ClipboardPlus from "lucide-react-native/icons/clipboard-plus";
import Folder from "lucide-react-native/icons/folder";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type MedicalRecordAttachment, type MedicalRecordEntry, recordsByType } from "@/model/medicalRecordEntry";

import { MedicalRecordsAttachments } from "./MedicalRecordsAttachments";

/**
 * Also the height of the parent's loader, so that the sheet does not jump when an empty list
 * arrives.
 */
export const EMPTY_HEIGHT = 130;

type Props = {
  /** The patient's own records, which can be added to and deleted. */
  selfRecords: boolean;
  medicalRecords: MedicalRecordEntry["medical_records"];
  /**
   * Used by the empty state of the patient's own side only.
   */
  onAddMore: () => void;
  /** Given the pictures of one record, or one PDF. */
  openFile: (pages: MedicalRecordAttachment[]) => void;
  refreshMedicalRecords: () => void;
};

/** What one side has shared for a consultation. */
export function RenderMedicalRecordItem({ selfRecords, onAddMore, openFile, ...grid }: Props) {
  // Groups the records by the same function as the grid, so the grid is mounted only when there is
  // at least one group to draw.
  if (recordsByType(grid.medicalRecords).length > 0) {
    // Pictures come as a whole record and a PDF as a single page. Wrapping the page in an array
    // gives both the same form, and the parent then tells them apart by the first page's kind.
    return (
      <MedicalRecordsAttachments
        {...grid}
        showDeleteIcon={selfRecords}
        fullImageViewerPressed={openFile}
        openPdf={(page) => openFile([page])}
      />
    );
  }
  return selfRecords ? (
    <View style={styles.nothing}>
      <Button
        look="navy"
        size="medium"
        color={ClassicColors.app_orange}
        icon={Folder}
        onPress={onAddMore}
        style={styles.add}
      >
        Add Medical Records
      </Button>
      <CustomFontTextView variant="note" style={styles.centred}>
        Add your first Medical Record for better consultation
      </CustomFontTextView>
    </View>
  ) : (
    <View style={styles.nothing}>
      <ClipboardPlus size={40} strokeWidth={1.5} color={ClassicColors.app_blue} />
      <CustomFontTextView variant="strong">Prescription not shared yet!</CustomFontTextView>
      <CustomFontTextView variant="note">Ask doctor to share prescription</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: "center", justifyContent: "center", gap: 8, height: EMPTY_HEIGHT },
  add: { paddingHorizontal: 20 },
  centred: { textAlign: "center" },
});
