import { useState } from "react";

import type { MedicalRecordPrefill, UploadFrom } from "@/model/medicalRecord";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useAppSelector } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { AddMedicalRecordOptionsSheet } from "@/widgets/records/adding/AddMedicalRecordOptionsSheet";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import { logAddClick } from "../recordEvents";
import { useSharingQuestion } from "../sharing/useSharingQuestion";

/** The way to a new record. It opens by itself for a booking that has just been handed over. The caller draws `layers`. */
export function useAddRecord(screen: ScreenProps<"MedicalRecordListing">, refresh: () => void) {
  const { medicalRecordObject, appointmentId } = screen.route.params ?? {};
  const isUsed = useAppSelector((state) => state.medicalRecord.removeDataFromBooking);
  const focused = useScreenFocused();
  const sharing = useSharingQuestion(refresh);
  const [isAsked, setIsAsked] = useState(false);
  const [offered, setOffered] = useState<MedicalRecordPrefill>();
  const prefilledDetails = isUsed ? undefined : medicalRecordObject;

  function close() {
    setIsAsked(false);
    setOffered(prefilledDetails);
  }

  async function add(uploadFrom: UploadFrom) {
    NavigateTo(screen, "AddMedicalRecord", {
      uploadFrom,
      medicalRecordConfigObj: await getDataOrNull(AppStorageKeys.MEDICAL_RECORDS_OBJECT),
      refresh,
      showSharingAlert: sharing.ask,
      // Only the record that the booking asked for belongs to its appointment.
      ...(prefilledDetails && { prefilledDetails, appointmentId }),
    });
  }

  return {
    start() {
      logAddClick();
      setIsAsked(true);
    },
    layers: (
      <>
        <AddMedicalRecordOptionsSheet
          visible={focused && (isAsked || (prefilledDetails !== undefined && prefilledDetails !== offered))}
          onClose={close}
          bottomSheetOptionPressed={(uploadFrom) => void add(uploadFrom)}
        />
        {sharing.dialog}
      </>
    ),
  };
}
