/*
 * Lets the user change the details of an existing record and saves them to the server. The form
 * edits a local copy made from the route's entry, and the entry itself is left alone. A successful
 * save logs the edit, confirms it and leaves the screen.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Edit_Medical_Record } from "@/api/medicalRecords";
import { toastFailure } from "@/components/feedback/toastFailure";
import { showToast } from "@/components/feedback/toasts";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { RecordForm } from "@/widgets/records/adding/RecordForm";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";
import { log } from "@platform/log";

import { logRecordEdited } from "../recordEvents";
import { detailsOfEntry } from "./recordDetails";
import { RecordDetailsRows } from "./RecordDetailsRows";
import { useRecordPatients } from "./useRecordPatients";

export function EditMedicalRecord(screen: ScreenProps<"EditMedicalRecord">) {
  // `medicalRecordIds` tells the server what to change, while `item` and `medicalRecordType` only
  // fill the form.
  const { item, medicalRecordType, medicalRecordIds } = screen.route.params;
  const token = useToken();
  const patients = useRecordPatients(screen);
  // The initializer runs once, so a later change of the route params does not overwrite what the
  // user has typed or chosen.
  const [details, setDetails] = useState(() => detailsOfEntry(item, medicalRecordType));

  const saving = useBlockingAction(() => Edit_Medical_Record(medicalRecordIds, details, token), {
    onSuccess() {
      logRecordEdited(details);
      showToast("success", "Medical Record successfully updated");
      GoBack(screen);
    },
    // The screen stays open with its details intact, so the user can press save again without
    // entering anything twice.
    onError(failure) {
      log.error("error in editMedicalRecord", failure);
      toastFailure(failure);
    },
  });

  return (
    <RecordForm button="Save record" busy={saving.busy} onSubmit={() => saving.run()}>
      <View style={styles.description}>
        <CustomFontTextView variant="title">Customize your record details</CustomFontTextView>
        <CustomFontTextView variant="note">
          Edit details to easily identify and search for your records.
        </CustomFontTextView>
      </View>
      <RecordDetailsRows details={details} onChange={setDetails} patients={patients} />
    </RecordForm>
  );
}

/**
 * The padding belongs to the description alone, as the rows below bring their own and reach from
 * edge to edge.
 */
const styles = StyleSheet.create({
  description: { gap: 6, paddingHorizontal: 16, paddingVertical: 24, backgroundColor: ClassicColors.background_color },
});
