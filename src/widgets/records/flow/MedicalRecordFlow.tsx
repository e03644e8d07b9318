import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Camera from "lucide-react-native/icons/camera";
import ClipboardPlus from "lucide-react-native/icons/clipboard-plus";
import Folder from "lucide-react-native/icons/folder";
import FolderPlus from "lucide-react-native/icons/folder-plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { fetchMedicalRecordsListing } from "@/api/medicalRecords";
import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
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
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";

import { FileViewerModal } from "../../files/FileViewer";
import { AddMedicalRecordOptionsSheet } from "../adding/AddMedicalRecordOptionsSheet";
import { pdfContent, picturesContent } from "../viewers";
import { AddMedicalRecordForVc } from "./AddMedicalRecordForVc";
import { MedicalRecordsAttachments } from "./MedicalRecordsAttachments";

type Props = {
  info: VideoConsultationInfo | null | undefined;
  /** A round button with the number of pages, in place of the labelled one. */
  circleButton?: boolean;
  /** For analytics. */
  screenName?: string;
};

const SIDES = ["Shared by you", "Shared by doctor"] as const;
const { app_orange: ORANGE, white: WHITE } = ClassicColors;

/** The records button of the classic call screens, with everything that it leads to. */
export function MedicalRecordFlow({ info, circleButton = false, screenName = "LandingView" }: Props) {
  const token = useToken();
  const appointmentId = info?.appointment_id;
  const listing = useLoad(() => fetchMedicalRecordsListing({ token, page: 1, appointmentId }), [appointmentId], {
    enabled: Boolean(token && appointmentId),
  });
  const [sheet, setSheet] = useState<"records" | "sources">();
  const [side, setSide] = useState(0);
  const [uploadFrom, setUploadFrom] = useState<UploadFrom>();
  const [viewed, setViewed] = useState<ReturnType<typeof pdfContent>>();

  const entries = entriesOf(listing.data);
  const isOwn = side === 0;
  const shown = entries.find((entry) => entry.info.creator_type === (isOwn ? "USER" : "DOCTOR"));
  const closeSheet = () => setSheet(undefined);
  const startAdding = () => setSheet("sources");

  function openRecords() {
    listing.revalidate();
    setSheet("records");
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
      entity_name: "Add Medical Records",
      screen_name: screenName,
      source_of_action: screenName,
    });
  }

  function view(content: typeof viewed) {
    closeSheet();
    setViewed(content);
  }

  function viewPictures(imagesArray: MedicalRecordAttachment[]) {
    const [first] = imagesArray;
    view(
      picturesContent({
        imagesArray,
        title: renderTypeOfRecord(first?.attachment_label),
        recordDate: first?.report_date,
        info,
      }),
    );
  }

  function body() {
    if (!listing.data && listing.error) return <LoadFailure compact error={listing.error} onRetry={listing.reload} />;
    if (pagesOf(shown).length === 0) return isOwn ? <NothingAdded onAdd={startAdding} /> : <NothingPrescribed />;
    return (
      <MedicalRecordsAttachments
        medicalRecords={shown?.medical_records}
        showDeleteIcon={isOwn}
        refreshMedicalRecords={listing.revalidate}
        fullImageViewerPressed={viewPictures}
        openPdf={(page) => view(pdfContent({ pdfSource: page.attachment_name }))}
      />
    );
  }

  return (
    <>
      {circleButton ? (
        <Touchable label="Medical Records" onPress={openRecords} style={styles.circle}>
          <Folder size={22} color={WHITE} />
          <View style={styles.badge}>
            <CustomFontTextView variant="label" style={styles.count}>
              {pagesOf(entries[0]).length}
            </CustomFontTextView>
          </View>
        </Touchable>
      ) : (
        <Button look="navy" size="small" color={ORANGE} icon={FolderPlus} onPress={openRecords} style={styles.button}>
          Add Records
        </Button>
      )}
      <Sheet visible={sheet === "records"} label="Medical Records" onClose={closeSheet} contentStyle={styles.sheet}>
        <View style={styles.header}>
          <IconButton icon={ArrowLeft} label="Back" onPress={closeSheet} />
          <CustomFontTextView role="heading" variant="title" style={styles.title}>
            Medical Records
          </CustomFontTextView>
          <Touchable onPress={startAdding} style={styles.header}>
            <Camera size={18} color={ORANGE} />
            <CustomFontTextView variant="strong">Add More</CustomFontTextView>
          </Touchable>
        </View>
        <TwoButtonsModule values={SIDES} selectedIndex={side} getValue={(_, position) => setSide(position)} />
        {body()}
      </Sheet>
      <AddMedicalRecordOptionsSheet
        visible={sheet === "sources"}
        onClose={closeSheet}
        bottomSheetOptionPressed={setUploadFrom}
      />
      {uploadFrom && info && (
        <AddMedicalRecordForVc
          uploadFrom={uploadFrom}
          prefilledDetails={info}
          closeModal={() => setUploadFrom(undefined)}
          onUploadCompelte={openRecords}
        />
      )}
      {viewed && <FileViewerModal {...viewed} onClose={() => setViewed(undefined)} />}
    </>
  );
}

const NothingAdded = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.nothing}>
    <Button look="navy" size="medium" color={ORANGE} icon={Folder} onPress={onAdd} style={styles.add}>
      Add Medical Records
    </Button>
    <CustomFontTextView variant="note">Add your first Medical Record for better consultation</CustomFontTextView>
  </View>
);

const NothingPrescribed = () => (
  <View style={styles.nothing}>
    <ClipboardPlus size={40} strokeWidth={1.5} color={ClassicColors.app_blue} />
    <CustomFontTextView variant="strong">Prescription not shared yet!</CustomFontTextView>
    <CustomFontTextView variant="note">Ask doctor to share prescription</CustomFontTextView>
  </View>
);

const centred = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  circle: { ...centred, width: 50, height: 50, borderRadius: 25, backgroundColor: ORANGE },
  badge: {
    ...centred,
    position: "absolute",
    top: -2,
    right: -2,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: WHITE,
  },
  count: { color: ClassicColors.orange_text },
  button: { alignSelf: "flex-end", paddingHorizontal: 12 },
  sheet: { gap: 16, padding: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 10 },
  title: { flex: 1 },
  nothing: { ...centred, gap: 8, height: 130 },
  add: { paddingHorizontal: 20 },
});
