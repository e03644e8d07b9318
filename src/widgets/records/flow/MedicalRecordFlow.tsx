/*
 * Leads the patient from one button to the list of shared records, and from there to a viewer or
 * to the form that adds a record. A single state names the open sheet, so the list and the choice
 * of sources replace each other and cannot both be open. The form and the viewer are each mounted
 * while their own state is set. They all work beside one listing, which is fetched for the
 * appointment and asked for again on opening the list, after a delete and after an upload.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Camera from "lucide-react-native/icons/camera";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { fetchMedicalRecordsListing } from "@/api/medicalRecords";
import { IconButton } from "@/components/buttons/IconButton";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { TwoButtonsModule } from "@/components/options/TwoButtonsModule";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type UploadFrom, renderTypeOfRecord } from "@/model/medicalRecord";
import { type MedicalRecordAttachment, entriesOf, pagesOf } from "@/model/medicalRecordEntry";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { useToken } from "@/state/hooks";
import { useLatest } from "@foundation/hooks/useLatest";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { useLater } from "@foundation/timing/useLater";

import { AddMedicalRecordOptionsSheet } from "../adding/AddMedicalRecordOptionsSheet";
import { MedicalRecordImages, PdfSource } from "../viewers";
import { AddMedicalRecordForVcWithInsets } from "./AddMedicalRecordForVc";
import { RecordsButton } from "./RecordsButton";
import { EMPTY_HEIGHT, RenderMedicalRecordItem } from "./RenderMedicalRecordItem";

type Props = {
  /**
   * Without it nothing is fetched and the form cannot open, though the button is still drawn.
   */
  info: VideoConsultationInfo | null | undefined;
  /** A round button with the number of pages, in place of the labelled one. */
  circleButton?: boolean;
  /** For analytics. */
  screenName?: string;
};

/**
 * The order matters: index 0 is the patient's side, and `isOwn` is read from it.
 */
const SIDES = ["Shared by you", "Shared by doctor"] as const;
/**
 * The time that the records sheet gets to close before a viewer takes its place.
 */
const SHEET_CLOSING_MS = 600;

/** The records button of the classic call screens, with everything that it leads to. */
export function MedicalRecordFlow({ info, circleButton = false, screenName = "LandingView" }: Props) {
  const token = useToken();
  const appointmentId = info?.appointment_id;
  // The appointment is the dependency, because `info` may come later than the first render. Until
  // both it and the token are there, the load stays disabled.
  const listing = useLoad(() => fetchMedicalRecordsListing({ token, page: 1, appointmentId }), [appointmentId], {
    enabled: Boolean(token && appointmentId),
  });
  // Undefined when neither sheet is open.
  const [sheet, setSheet] = useState<"records" | "sources">();
  const [side, setSide] = useState(0);
  // Set by the choice of a source, which mounts the form. Clearing it unmounts the form, so the
  // next record starts with no pages left over from the last one.
  const [uploadFrom, setUploadFrom] = useState<UploadFrom>();
  const [viewed, setViewed] = useState<MedicalRecordAttachment[]>();
  const onceClosed = useLater(SHEET_CLOSING_MS);
  // Tells whether anything already covers the call. With a viewer open, for example, the first two
  // are undefined and the array of pages makes it true. An empty string or array is not skipped by
  // `??`, only null and undefined are.
  const isOccupied = useLatest(Boolean(sheet ?? uploadFrom ?? viewed));

  const entries = entriesOf(listing.data);
  const isOwn = side === 0;
  // Undefined when the chosen side has no entry. The list then gets no records and draws its empty
  // state.
  const shown = entries.find((entry) => entry.info.creator_type === (isOwn ? "USER" : "DOCTOR"));
  // Swaps the two looks with the choice: side 0 gives the first button the filled one, side 1
  // gives it to the second.
  const [own, doctors] = isOwn ? [chosenSide, otherSide] : [otherSide, chosenSide];
  const closeSheet = () => setSheet(undefined);
  const startAdding = () => setSheet("sources");

  // Asks for the list again at each opening, since the doctor may have shared something since the
  // last one.
  function openRecords() {
    listing.revalidate();
    setSheet("records");
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
      entity_name: "Add Medical Records",
      screen_name: screenName,
      source_of_action: screenName,
    });
  }

  /** An upload can end while the next record is being added, or a file read, which the list must not cover. */
  function showUploaded() {
    // Read through `current`, because the upload holds on to a callback from a render in which the
    // form was still open. A plain boolean captured there would stay true, and the list would
    // never open by itself.
    if (isOccupied.current) listing.revalidate();
    else openRecords();
  }

  // Closes the sheet at once and mounts the viewer 600 ms later, so that the two are not on screen
  // together. Pictures and PDFs both come this way, as an array of pages.
  function openFile(pages: MedicalRecordAttachment[]) {
    closeSheet();
    onceClosed(() => setViewed(pages));
  }

  // The order of the checks decides what is seen: a load under way hides an earlier error, and
  // records are drawn only when there is neither. The loader is as tall as the empty state, so the
  // sheet keeps its height if nothing turns out to be shared.
  function body() {
    if (listing.loading) return <Loader style={styles.loader} />;
    if (listing.error) return <LoadFailure compact error={listing.error} onRetry={listing.reload} />;
    return (
      <RenderMedicalRecordItem
        selfRecords={isOwn}
        medicalRecords={shown?.medical_records}
        onAddMore={startAdding}
        openFile={openFile}
        refreshMedicalRecords={listing.revalidate}
      />
    );
  }

  return (
    <>
      <RecordsButton round={circleButton} count={pagesOf(entries[0]).length} onPress={openRecords} />
      <Sheet visible={sheet === "records"} label="Medical Records" onClose={closeSheet} contentStyle={styles.sheet}>
        <View style={styles.header}>
          <IconButton icon={ArrowLeft} label="Back" onPress={closeSheet} />
          <CustomFontTextView role="heading" variant="title" style={styles.title}>
            Medical Records
          </CustomFontTextView>
          <Touchable onPress={startAdding} style={styles.header}>
            <Camera size={18} color={ClassicColors.app_orange} />
            <CustomFontTextView variant="strong">Add More</CustomFontTextView>
          </Touchable>
        </View>
        <TwoButtonsModule
          values={SIDES}
          selectedIndex={side}
          getValue={(_, position) => setSide(position)}
          firstButtonStyle={own.half}
          firstButtonTextStyle={own.text}
          secondButtonStyle={doctors.half}
          secondButtonTextStyle={doctors.text}
        />
        {body()}
      </Sheet>
      <AddMedicalRecordOptionsSheet
        visible={sheet === "sources"}
        onClose={closeSheet}
        bottomSheetOptionPressed={setUploadFrom}
      />
      {uploadFrom && info && (
        <AddMedicalRecordForVcWithInsets
          uploadFrom={uploadFrom}
          prefilledDetails={info}
          closeModal={() => setUploadFrom(undefined)}
          onUploadCompelte={showUploaded}
        />
      )}
      {viewed && <Viewer pages={viewed} info={info} closeModalPressed={() => setViewed(undefined)} />}
    </>
  );
}

type ViewerProps = { pages: MedicalRecordAttachment[]; info: Props["info"]; closeModalPressed: () => void };

/**
 * The first page decides for the whole record. If it is a PDF, that one address goes to the PDF
 * viewer; otherwise all the pages go to the picture viewer, also when the array is empty. The
 * title and the date come from the first page too, hence the optional access.
 */
function Viewer({ pages, ...viewer }: ViewerProps) {
  const [first] = pages;
  const about = { title: renderTypeOfRecord(first?.attachment_label), recordDate: first?.report_date };
  return first?.file_type === "PDF" ? (
    <PdfSource asModal pdfSource={first.attachment_name} {...about} {...viewer} />
  ) : (
    <MedicalRecordImages asModal imagesArray={pages} {...about} {...viewer} />
  );
}

const { app_blue: BLUE, white: WHITE } = ClassicColors;
const chosenSide = StyleSheet.create({ half: { backgroundColor: BLUE }, text: { color: WHITE } });
const otherSide = StyleSheet.create({ half: { borderColor: BLUE, backgroundColor: WHITE }, text: { color: BLUE } });

const styles = StyleSheet.create({
  sheet: { gap: 16, padding: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 10 },
  title: { flex: 1 },
  loader: { height: EMPTY_HEIGHT },
});
