/*
 * Splits one entry into a section per record type, and draws each record of a type as a row of at
 * most three thumbnails. `RecordGroups` groups the records and writes the headings, then passes
 * its remaining props untouched to `Thumbnails`, which picks the pages to show and opens a screen
 * on a press. Neither keeps state of its own: the caller owns `loading` and clears it on hearing
 * from `onThumbnailLoad`.
 */
import { useNavigation } from "@react-navigation/native";
import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { renderTypeOfRecord } from "@/model/medicalRecord";
import {
  type MedicalRecordAttachment,
  type MedicalRecordEntry,
  type RecordsOfType,
  recordsByType,
} from "@/model/medicalRecordEntry";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";

import { MedicalRecordThumbnail } from "./MedicalRecordThumbnail";
import { Shimmer } from "./Shimmer";

/**
 * Tiles per record. Pages beyond these are only counted, on the last tile.
 */
const THUMBNAILS = 3;
/**
 * Used for the tiles and for `Shimmer`, so the placeholder has the size of a tile.
 */
const SIDE = 70;

type Props = {
  entry: MedicalRecordEntry;
  /** A control at the end of each type's heading. */
  renderMenu?: (group: RecordsOfType) => ReactNode;
  onPageOpen?: (page: MedicalRecordAttachment) => void;
  /** Shows a placeholder in each row of pictures; `onThumbnailLoad` tells when to take it away. */
  loading?: boolean;
  /**
   * Handed to each thumbnail shown, so one entry can report several times.
   */
  onThumbnailLoad?: () => void;
};

/** An entry's records by type, with a row of thumbnails for each record. */
export function RecordGroups({ entry, renderMenu, ...rows }: Props) {
  // Worked out once, since the date belongs to the entry and is the same in each heading.
  const date = getDesiredFormattedDate(entry.date, GENERAL_DATE_FORMAT, "DD MMM, YYYY");

  return recordsByType(entry.medical_records).map((group, index) => {
    const title = renderTypeOfRecord(group.type);
    return (
      <Fragment key={group.type}>
        {index > 0 && <Divider />}
        <View style={styles.row}>
          <View style={[styles.row, styles.heading]}>
            <CustomFontTextView variant="strong">{`${title} (${group.records.length})`}</CustomFontTextView>
            <View style={styles.dot} />
            <CustomFontTextView variant="muted">{date}</CustomFontTextView>
          </View>
          {renderMenu?.(group)}
        </View>
        <View style={styles.records}>
          {group.records.map(({ id, pages }) => (
            <Thumbnails key={id} title={title} entry={entry} pages={pages} {...rows} />
          ))}
        </View>
      </Fragment>
    );
  });
}

type RowProps = Omit<Props, "renderMenu"> & { title: string; pages: MedicalRecordAttachment[] };

/**
 * A component of its own for each record, which lets it call the navigation hook although the rows
 * are made in a loop.
 */
function Thumbnails({ title, entry, pages, onPageOpen, loading, onThumbnailLoad }: RowProps) {
  const screen = { navigation: useNavigation() };
  const shown = pages.slice(0, THUMBNAILS);
  // Only the shown pages count. A record made up of PDFs, or of pages with no thumbnail name, gets
  // no placeholder even while `loading` is true.
  const hasPictures = shown.some((page) => page.file_type !== "PDF" && page.thumbnail_name);

  // Tells the caller first, then navigates. A PDF opens alone by its attachment name; for another
  // type the picture screen gets a copy of the record's whole page list, including pages that have
  // no tile here.
  function open(page: MedicalRecordAttachment) {
    const { file_type, attachment_name } = page;
    onPageOpen?.(page);
    const about = { title, recordDate: entry.date, info: entry.info };
    if (file_type === "PDF") NavigateTo(screen, "PdfViewer", { pdfSource: attachment_name, ...about });
    else NavigateTo(screen, "FullImageScreen", { imagesArray: [...pages], ...about });
  }

  // The count in `more` includes the page under the last tile: with 5 pages the third tile has
  // index 2 and gets 5 - 2 = 3, while with exactly 3 pages it gets 0.
  return (
    <View style={styles.thumbnails}>
      {shown.map((page, index) => (
        <MedicalRecordThumbnail
          key={page.attachment_id}
          label={`${title}, page ${index + 1}`}
          uri={page.thumbnail_name}
          fileType={page.file_type}
          onPress={() => open(page)}
          onLoadEnd={onThumbnailLoad}
          more={index === THUMBNAILS - 1 && pages.length > THUMBNAILS ? pages.length - index : 0}
          thumbnailStyle={styles.thumbnail}
        />
      ))}
      {loading && hasPictures && <Shimmer height={SIDE} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: 8 },
  heading: { flex: 1, flexWrap: "wrap" },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ClassicColors.brown_grey },
  records: { gap: ClassicDimensions.extra_large, marginVertical: ClassicDimensions.very_small },
  thumbnails: { flexDirection: "row", gap: ClassicDimensions.medium },
  thumbnail: { width: SIDE, height: SIDE, borderRadius: 5, backgroundColor: ClassicColors.aqua_white },
});
