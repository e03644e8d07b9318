/*
 * Lists the records of one entry under a heading for each type, and lets the user open them. Pages
 * are grouped twice: the entry already holds them by type, and within a type they are gathered
 * into records by their consultation record id. Each record becomes a row of at most three
 * thumbnails, and a press opens the PDF viewer or the image screen.
 */
import { useNavigation } from "@react-navigation/native";
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { renderTypeOfRecord } from "@/model/medicalRecord";
import type { MedicalRecordAttachment, MedicalRecordEntry } from "@/model/medicalRecordEntry";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { groupArrayOfObjects } from "@/services/collections";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { MedicalRecordThumbnail } from "@/widgets/records/MedicalRecordThumbnail";

import { classic } from "../shared/classicStyles";

/**
 * Both the cut of the row and the place of the "+n" cover follow from this number.
 */
const THUMBNAILS = 3;

/** An appointment's records by type, with a row of thumbnails for each record. */
export function RecordGroups({ entry }: { entry: MedicalRecordEntry }) {
  // The date belongs to the entry, so it is the same in the heading of each type.
  const date = getDesiredFormattedDate(entry.date, GENERAL_DATE_FORMAT, "DD MMM, YYYY");
  // Types with no pages are dropped before the map, so the index counts only the types shown and
  // no divider precedes the first. An entry without medical_records gives an empty list and draws
  // nothing.
  const types = Object.entries(entry.medical_records ?? {}).filter(([, pages]) => pages?.length);

  return types.map(([type, pages], index) => {
    const title = renderTypeOfRecord(type);
    // Five pages, four with one record id and one with another, make two records, so the heading
    // ends in "(2)": it counts records, not pages.
    const records = Object.entries(groupArrayOfObjects(pages, "consultation_record_id"));
    return (
      <Fragment key={type}>
        {index > 0 && <Divider />}
        <View style={[classic.row, styles.heading]}>
          <CustomFontTextView variant="strong">{`${title} (${records.length})`}</CustomFontTextView>
          <View style={styles.dot} />
          <CustomFontTextView variant="muted">{date}</CustomFontTextView>
        </View>
        {records.map(([id, recordPages]) => (
          <Thumbnails key={id} title={title} entry={entry} pages={recordPages} />
        ))}
      </Fragment>
    );
  });
}

type RowProps = { title: string; entry: MedicalRecordEntry; pages: MedicalRecordAttachment[] };

/**
 * The last thumbnail is covered when more pages follow. With five pages the third one, at index 2,
 * shows "+3": the covered page itself and the two left out. With exactly three pages there is no
 * cover.
 */
function Thumbnails({ title, entry, pages }: RowProps) {
  const screen = { navigation: useNavigation() };

  function open({ file_type, attachment_name }: MedicalRecordAttachment) {
    // Shared by both viewers, so that they get the same title, date and info.
    const about = { title, recordDate: entry.date, info: entry.info };
    // A PDF is opened alone, by its own attachment. Otherwise the viewer gets all the pages of the
    // record, including those beyond the thumbnails, in a new array that leaves the grouped one
    // untouched.
    if (file_type === "PDF") NavigateTo(screen, "PdfViewer", { pdfSource: attachment_name, ...about });
    else NavigateTo(screen, "FullImageScreen", { imagesArray: [...pages], ...about });
  }

  return (
    <View style={classic.row}>
      {pages.slice(0, THUMBNAILS).map((page, index) => (
        <MedicalRecordThumbnail
          key={page.attachment_id}
          label={`${title}, page ${index + 1}`}
          uri={page.thumbnail_name}
          fileType={page.file_type}
          onPress={() => open(page)}
          thumbnailStyle={styles.thumbnail}
        >
          {index === THUMBNAILS - 1 && pages.length > THUMBNAILS && (
            <View style={[StyleSheet.absoluteFill, styles.more]}>
              <CustomFontTextView variant="title" style={styles.count}>{`+${pages.length - index}`}</CustomFontTextView>
            </View>
          )}
        </MedicalRecordThumbnail>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 14 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ClassicColors.brown_grey },
  thumbnail: { width: 70, height: 70, borderRadius: 8 },
  more: { alignItems: "center", justifyContent: "center", backgroundColor: overlays.darkScrim },
  count: { color: ClassicColors.white },
});
