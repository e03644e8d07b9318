/*
 * Lays out the upload of a consultation record: a band with the picked files, a dropdown for the
 * record type and a button that submits both. The state of files, type and upload lives in
 * `useConsultationUpload`, and the screen itself remembers only whether the sheet of file sources
 * is open. A choice in that sheet goes to the hook's `pick`, whose results come back as `files`
 * and are drawn as thumbnails. The hook's `dialog` has to be rendered here as well, because the
 * file picker depends on it.
 */
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { AnimatedDropdown } from "@/components/animations/AnimatedDropdown";
import { IconButton } from "@/components/buttons/IconButton";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { ActionBar, ActionBarButton } from "@/widgets/records/ActionBar";
import { RECORD_TYPES } from "@/widgets/records/adding/RecordTypePicker";
import { MedicalRecord } from "@/widgets/records/MedicalRecord";
import { MedicalRecordThumbnail } from "@/widgets/records/MedicalRecordThumbnail";
import { ThumbnailRow } from "@/widgets/records/ThumbnailRow";

import { useConsultationUpload } from "./useConsultationUpload";

/**
 * The status bar, the title bar and the area behind the white panel share this colour, so they
 * look like one surface and the panel's rounded top corners stand out against it.
 */
const BLUE = Colors.background.primary.secondary;
/**
 * One text serves as the button, the accessible name of the sheet and the title of the listing
 * inside it.
 */
const ACTION = "Upload Medical Record";

/** Adds one record to a consultation, and waits until its pages have arrived. */
export function UploadRecord(screen: ScreenProps<"UploadRecord">) {
  // The button needs a type and waits for files that are still being added, but missing files do
  // not disable it: `submit` answers those with an alert. A thumbnail gets its remove handler only
  // while `isRemovable` allows it, so a page that has been sent stays in the row without one.
  const upload = useConsultationUpload(screen);
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <Screen
      statusBarColor={BLUE}
      barStyle="light-content"
      header={
        <TitleBar look="onDark" title="Upload Medical Records" onBack={() => GoBack(screen)} style={styles.blue} />
      }
      contentStyle={styles.blue}
      footer={
        <ActionBar>
          <ActionBarButton
            look="primary"
            commits
            icon={Plus}
            disabled={!upload.type || upload.isAdding || upload.uploading}
            loading={upload.uploading}
            onPress={upload.submit}
          >
            {ACTION}
          </ActionBarButton>
        </ActionBar>
      }
    >
      <View style={styles.panel}>
        <View style={styles.band}>
          <IconButton
            icon={Plus}
            color={Colors.content.additional.white}
            label="Add files"
            disabled={upload.uploading}
            onPress={() => setIsChoosing(true)}
            style={styles.add}
          />
          {upload.files.length === 0 ? (
            <AppText color={Colors.content.gray.secondary}>No files selected yet</AppText>
          ) : (
            <ThumbnailRow>
              {upload.files.map((file) => (
                <MedicalRecordThumbnail
                  key={file.uri}
                  label={file.name}
                  uri={file.uri}
                  fileType={file.type}
                  thumbnailStyle={styles.thumbnail}
                  onRemoveMedicalRecord={upload.isRemovable(file) ? () => upload.remove(file) : undefined}
                />
              ))}
            </ThumbnailRow>
          )}
        </View>
        <View>
          <FieldLabel label="Type of record" required />
          <AnimatedDropdown
            items={RECORD_TYPES}
            placeholder="Select"
            selectedValue={upload.type}
            disabled={upload.isTypeFixed}
            onSelect={({ value }) => upload.setType(value)}
          />
        </View>
      </View>
      <Sheet visible={isChoosing} label={ACTION} onClose={() => setIsChoosing(false)}>
        <MedicalRecord.UploadCategoryItems
          listingTitle={ACTION}
          onPress={({ id }) => {
            // The sheet closes before the picker starts, so it is gone whether the user then picks
            // files, cancels or runs into a failure.
            setIsChoosing(false);
            upload.pick(id);
          }}
        />
      </Sheet>
      {upload.dialog}
    </Screen>
  );
}

/**
 * The add button is a circle because its radius of 24 is half its side of 48. The band has a fixed
 * height of 156, so the panel does not jump when the line of text gives way to thumbnails, which
 * at 120 high leave 36 to spare.
 */
const styles = StyleSheet.create({
  blue: { backgroundColor: BLUE },
  panel: {
    flex: 1,
    gap: 24,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.background.additional.white,
  },
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    height: 156,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.background.gray.secondary,
  },
  add: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    backgroundColor: Colors.background.primary.default,
  },
  thumbnail: { width: 100, height: 120 },
});
