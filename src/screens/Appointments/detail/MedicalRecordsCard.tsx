/*
 * Shows the medical records of an appointment, or an illustration when there are none, and starts
 * the adding of a new one. The button logs the click and opens a sheet; the source picked there
 * goes to addRecord, which opens the adding screen with the patient and doctor filled in. That
 * screen also gets reloadRecords, so that this card can be brought up to date afterwards.
 */
import { useNavigation } from "@react-navigation/native";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { NO_MEDICAL_RECORDS } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { ProfileDoctor } from "@/model/doctorProfile";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordsLimits, UploadFrom } from "@/model/medicalRecord";
import type { MedicalRecordEntry } from "@/model/medicalRecordEntry";
import { NavigateTo, navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { AddMedicalRecordOptionsSheet } from "@/widgets/records/adding/AddMedicalRecordOptionsSheet";
import { RecordGroups } from "@/widgets/records/RecordGroups";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../shared/classicStyles";
import { factsOf } from "../shared/olderAppointment";
import { logAddRecordsClick } from "./analytics";

type Props = {
  appointmentId: ServerId;
  appointment: AppointmentDetailRecord;
  doctor: ProfileDoctor | undefined;
  /**
   * Undefined shows the illustration, whether the records are still to come or there are none.
   */
  records: MedicalRecordEntry | undefined;
  /**
   * Not read here, only handed on to the adding screen, which therefore has to cope with null and
   * undefined.
   */
  uploadLimits: MedicalRecordsLimits | null | undefined;
  reloadRecords: () => void;
};

export function MedicalRecordsCard({
  appointmentId,
  appointment,
  doctor,
  records,
  uploadLimits,
  reloadRecords,
}: Props) {
  // NavigateTo and navigateToSpecificTab take an object with a navigation field. It is built
  // during render because useNavigation is a hook and cannot be called from the press handlers.
  const screen = { navigation: useNavigation() };
  const [adding, setAdding] = useState(false);

  // Only opens the sheet; no navigation happens until a source has been picked.
  function askForSource() {
    logAddRecordsClick();
    setAdding(true);
  }

  // Leaves the adding flag alone: the sheet goes away only through its onClose.
  function addRecord(uploadFrom: UploadFrom) {
    // Each doctor field falls back by itself. With no profile they all come from the appointment;
    // with a profile that lacks only the specialty's name, just that name does. Since ?? passes
    // over null and undefined alone, an empty string in the profile is kept.
    NavigateTo(screen, "AddMedicalRecord", {
      refresh: reloadRecords,
      uploadFrom,
      medicalRecordConfigObj: uploadLimits,
      appointmentId,
      prefilledDetails: {
        patientId: appointment.patient_id,
        patientName: appointment.patient_name,
        // The profile may not have loaded, and the record is for this doctor all the same.
        doctorId: doctor?.worker ?? appointment.doc_id,
        doctorName: doctor?.doc_name ?? factsOf(appointment).doctorName,
        primarySpecialty: doctor?.primary_specialty_name ?? appointment.doc_specialization,
        primarySpecialtyId: doctor?.primary_specialty_id ?? appointment.primary_specialty_id,
      },
    });
  }

  return (
    <View style={classic.card}>
      <View style={styles.heading}>
        <View style={classic.row}>
          <CustomFontTextView role="heading" variant="strong" style={classic.fill}>
            Add Medical Record
          </CustomFontTextView>
          <Touchable onPress={() => navigateToSpecificTab(screen, "MedicalRecords")}>
            <CustomFontTextView variant="linkSmall" style={styles.underlined}>
              View all
            </CustomFontTextView>
          </Touchable>
        </View>
        <CustomFontTextView variant="muted">Save your medical records so wont lose them anymore</CustomFontTextView>
      </View>
      {records ? <RecordGroups entry={records} /> : <Picture source={NO_MEDICAL_RECORDS} style={styles.illustration} />}
      <Button look="navy" size="medium" icon={Plus} color={ClassicColors.app_orange} onPress={askForSource}>
        Add Medical Records
      </Button>
      <AddMedicalRecordOptionsSheet
        visible={adding}
        onClose={() => setAdding(false)}
        bottomSheetOptionPressed={addRecord}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4 },
  underlined: { textDecorationLine: "underline" },
  illustration: { height: 110 },
});
