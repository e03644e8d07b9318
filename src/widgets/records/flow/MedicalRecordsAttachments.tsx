/*
 * Draws a consultation's records as a grid of tiles and turns a press into one of three outcomes:
 * the picture viewer, the PDF viewer, or a sheet that asks which PDF to open. Opening is left to
 * the parent through callbacks. Deleting is done here: a tile's remove button only notes the id, a
 * dialog confirms it, and then the request is sent. The grid keeps no copy of the records, so a
 * deleted one goes away when the parent has refreshed its list.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View, useWindowDimensions } from "react-native";

import { DELETE_MEDICAL_RECORD } from "@/api/medicalRecords";
import { IC_PDF } from "@/assets/imageAssets";
import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { Loader } from "@/components/feedback/Loader";
import { showToast } from "@/components/feedback/toasts";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { renderTypeOfRecord } from "@/model/medicalRecord";
import { type MedicalRecordAttachment, type MedicalRecordEntry, recordsByType } from "@/model/medicalRecordEntry";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { FileTile } from "../../files/FileTile";
import { BottomOptionsList } from "../BottomOptionsList";

type Pages = MedicalRecordAttachment[];

type Props = {
  medicalRecords: MedicalRecordEntry["medical_records"];
  /**
   * Without it a tile gets no remove handler, so the dialog cannot be reached.
   */
  showDeleteIcon: boolean;
  refreshMedicalRecords: () => void;
  /**
   * Gets all the pages of a record, whereas `openPdf` gets the single page to show.
   */
  fullImageViewerPressed: (pages: Pages) => void;
  openPdf: (page: MedicalRecordAttachment) => void;
};

const CHOICE_HEADING = "Select PDF to view";

/** One tile for each record of a consultation. */
export function MedicalRecordsAttachments({ medicalRecords, showDeleteIcon, openPdf, ...props }: Props) {
  const token = useToken();
  const { width } = useWindowDimensions();
  // Closing changes only `visible`. The pages stay, so the list does not empty while its sheet is
  // still going away.
  const [pdfChoice, setPdfChoice] = useState({ visible: false, pages: [] as Pages });
  // The record that waits for a yes or no. The dialog is visible as long as this is set.
  const [doomedId, setDoomedId] = useState<string>();
  const closeChoice = () => setPdfChoice({ ...pdfChoice, visible: false });
  const keep = () => setDoomedId(undefined);

  // The patient may close the sheet before the reply comes. With `outlivesScreen` the outcome is
  // still told, also when the grid is gone.
  const deletion = useAction((id: string) => DELETE_MEDICAL_RECORD(id, token), {
    outlivesScreen: true,
    onSuccess() {
      props.refreshMedicalRecords();
      showToast("success", "Medical Record has been deleted");
    },
    onError: () => showToast("error", SOMETHING_WENT_WRONG),
  });

  // Goes by the kind of the first page. One PDF opens directly, two or more open the choice, and
  // anything else goes to the picture viewer with all its pages, as does a record without pages.
  function open(pages: Pages) {
    const [first] = pages;
    if (first?.file_type !== "PDF") props.fullImageViewerPressed(pages);
    else if (pages.length > 1) setPdfChoice({ visible: true, pages });
    else openPdf(first);
  }

  // Scales the tiles with the window. At a width of 360 a tile is 360 / 3.6 - 10 = 90 square, its
  // PDF icon gets 55, and the grid scrolls once it is taller than 360 / 1.25 = 288.
  const side = width / 3.6 - 10;
  return (
    <>
      {deletion.busy && <Loader size="small" />}
      <ScrollView style={{ maxHeight: width / 1.25 }} contentContainerStyle={styles.grid}>
        {recordsByType(medicalRecords).flatMap(({ type, records }) =>
          records.map(({ id, pages }) => (
            <View key={id} style={styles.cell}>
              <FileTile
                label={renderTypeOfRecord(type)}
                uri={pages[0]?.thumbnail_name}
                fileType={pages[0]?.file_type}
                onPress={() => open(pages)}
                onRemove={showDeleteIcon ? () => setDoomedId(id) : undefined}
                pdfSize={side - 35}
                more={pages.length - 1}
                style={[styles.tile, { width: side, height: side }]}
              />
              <CustomFontTextView variant="caption">{renderTypeOfRecord(type)}</CustomFontTextView>
            </View>
          )),
        )}
      </ScrollView>
      <Sheet visible={pdfChoice.visible} label={CHOICE_HEADING} onClose={closeChoice}>
        <BottomOptionsList
          headingTitle={CHOICE_HEADING}
          icon={IC_PDF}
          data={pdfChoice.pages}
          onItemClick={(page) => {
            // The choice closes before the page is handed on, so that it does not stay open
            // beneath the viewer.
            closeChoice();
            openPdf(page);
          }}
        />
      </Sheet>
      <ErrorDialog
        visible={doomedId !== undefined}
        title="Confirm"
        message="Are you sure you want to delete this medical record?"
        closeDialog={keep}
        firstButtonText="Yes"
        firstButtonPressed={() => {
          // Hides the dialog first. `doomedId` still holds the id on the next line, because the
          // new state shows only in the next render.
          keep();
          if (doomedId) deletion.run(doomedId);
        }}
        secondButtonText="Cancel"
        secondButtonPressed={keep}
        secondButtonStyle={styles.cancel}
        secondButtonTextStyle={styles.cancelText}
      />
    </>
  );
}

/**
 * Three cells fill a row. Their width stays just below a third, so that rounding cannot push the
 * last one onto the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 16, paddingTop: 10 },
  tile: { backgroundColor: ClassicColors.dark_aqua_white },
  cell: { width: "33.33%", alignItems: "center", gap: 6 },
  cancel: { borderColor: ClassicColors.app_blue },
  cancelText: { color: ClassicColors.app_blue },
});
