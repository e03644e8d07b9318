import { useState } from "react";

import type { UploadFrom } from "@/model/medicalRecord";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useAppSelector } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { AddMedicalRecordOptionsSheet } from "@/widgets/records/adding/AddMedicalRecordOptionsSheet";

import { logAddClick } from "../recordEvents";
import { useSharingQuestion } from "../sharing/useSharingQuestion";
import type { RecordsListing } from "./useRecordsListing";

/**
 * The way to a new record. For a booking that has been handed over it opens by itself after each of the list's `loads`,
 * until that record has been started. The caller draws `layers`.
 */
export function useAddRecord(screen: ScreenProps<"MedicalRecordListing">, { list, loads, startOver }: RecordsListing) {
  const { params } = screen.route;
  const [handOver, setHandOver] = useState(params);
  if (params.medicalRecordObject && params !== handOver) setHandOver(params);
  const isUsed = useAppSelector((state) => state.medicalRecord.removeDataFromBooking);
  const sharing = useSharingQuestion(startOver);
  const [isAsked, setIsAsked] = useState(false);
  const [closedAtLoad, setClosedAtLoad] = useState(0);
  const prefilledDetails = isUsed ? undefined : handOver.medicalRecordObject;

  function close() {
    setIsAsked(false);
    setClosedAtLoad(loads);
  }

  async function add(uploadFrom: UploadFrom) {
    NavigateTo(screen, "AddMedicalRecord", {
      uploadFrom,
      medicalRecordConfigObj: await getDataOrNull(AppStorageKeys.MEDICAL_RECORDS_OBJECT),
      refresh: list.revalidate,
      showSharingAlert: sharing.ask,
      // Only the record that the booking asked for belongs to its appointment.
      ...(prefilledDetails && { prefilledDetails, appointmentId: handOver.appointmentId }),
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
          visible={isAsked || (prefilledDetails !== undefined && loads > closedAtLoad)}
          onClose={close}
          bottomSheetOptionPressed={(uploadFrom) => void add(uploadFrom)}
        />
        {sharing.dialog}
      </>
    ),
  };
}
