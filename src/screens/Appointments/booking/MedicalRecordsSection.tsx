/*
 * Lists a booking's medical records by group, and lets the user add one when the parent passes a
 * callback. Adding goes through a sheet that asks for the file's source, and the chosen source
 * goes to that callback, which does the rest. Tapping a thumbnail opens a viewer over the records
 * of all groups in one sequence.
 */
import { Fragment, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { FileSource } from "@/widgets/files/FileSources";
import { MedicalRecord } from "@/widgets/records/MedicalRecord";
import { MedicalRecordThumbnail } from "@/widgets/records/MedicalRecordThumbnail";

import type { RecordGroup } from "./attachments";
import { CardButton } from "./CardButton";
import { PlusIcon } from "./icons";

type Props = {
  mode: "upload" | "view";
  groups: RecordGroup[];
  /** Called with the source that the user chose. Without it nothing can be added. */
  onAddMedicalRecord?: (category: FileSource) => void;
};

export function MedicalRecordsSection({ mode, groups, onAddMedicalRecord }: Props) {
  // With no records and no way to add one, the divider would stand alone, so the whole section
  // goes.
  if (groups.length === 0 && !onAddMedicalRecord) return null;

  // The upload button depends on the callback alone. The mode decides only whether the hint on
  // formats and size appears, and that needs an empty list too.
  return (
    <>
      <Divider />
      {onAddMedicalRecord && <UploadButton onChoose={onAddMedicalRecord} />}
      {groups.length > 0 && <Records groups={groups} />}
      {groups.length === 0 && mode === "upload" && (
        <AppText variant="captionRegular" color={Colors.content.gray.secondary} align="center">
          Supports images and PDFs, Max size 5 MB.
        </AppText>
      )}
    </>
  );
}

function UploadButton({ onChoose }: { onChoose: (category: FileSource) => void }) {
  const [asking, setAsking] = useState(false);
  const title = "Upload Medical Records";

  return (
    <>
      <CardButton text="Upload Medical Record" before={<PlusIcon />} onPress={() => setAsking(true)} />
      <Sheet visible={asking} label={title} backdropColor={overlays.inkScrim} onClose={() => setAsking(false)}>
        <MedicalRecord.UploadCategoryItems
          listingTitle={title}
          onPress={({ id }) => {
            // The sheet is told to close before the choice is passed on, so it does not remain
            // over what the upload opens.
            setAsking(false);
            onChoose(id);
          }}
        />
      </Sheet>
    </>
  );
}

function Records({ groups }: Pick<Props, "groups">) {
  // An index into files, with undefined for a closed viewer. The first record has index 0, so the
  // check must compare with undefined and not test for truthiness.
  const [viewed, setViewed] = useState<number>();
  // Flattened in display order, so numbering runs on across groups. With two records in the first
  // group and one in the second, the last has index 2 and is labelled "Record 3". The indexOf
  // calls rely on these being the same objects as in the groups.
  const files = groups.flatMap(({ records }) => records);

  return (
    <>
      <AppText role="heading" variant="body3Bold">
        Records
      </AppText>
      {groups.map(({ heading, records }) => (
        <Fragment key={heading}>
          <AppText color={Colors.content.gray.secondary}>{heading}</AppText>
          <View style={styles.tiles}>
            {records.map((record) => (
              <MedicalRecordThumbnail
                key={record.attachment_id}
                label={`Record ${files.indexOf(record) + 1}`}
                uri={record.attachment_name}
                fileType={record.file_type}
                onPress={() => setViewed(files.indexOf(record))}
              />
            ))}
          </View>
        </Fragment>
      ))}
      <MedicalRecord.RecordViewer
        visible={viewed !== undefined}
        files={files}
        currentIndex={viewed}
        onRequestClose={() => setViewed(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
