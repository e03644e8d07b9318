import { useEffect, useState } from "react";

import type { UploadFrom } from "@/model/medicalRecord";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { removePrefilledData } from "@/state/slices/medicalRecord";
import { AddMedicalRecordOptionsSheet } from "@/widgets/records/adding/AddMedicalRecordOptionsSheet";

import { logAddClick } from "../recordEvents";
import { useSharingQuestion } from "../sharing/useSharingQuestion";
import type { RecordsListing } from "./useRecordsListing";

/**
 * Asks where a new record comes from, and opens its form. Where a booking has led here, it asks by itself once the list has
 * loaded, and that one record starts with the booking's details. The caller draws `layers`.
 */
export function useAddRecord(screen: ScreenProps<"MedicalRecordListing">, { list, loads, startOver }: RecordsListing) {
  const { navigation, route } = screen;
  const dispatch = useAppDispatch();
  const isUsed = useAppSelector((state) => state.medicalRecord.removeDataFromBooking);
  const sharing = useSharingQuestion(startOver);
  const [isAsked, setIsAsked] = useState(false);
  const [closedAtLoad, setClosedAtLoad] = useState(0);
  const prefilledDetails = isUsed ? undefined : route.params.medicalRecordObject;

  useEffect(() => navigation.addListener("blur", () => dispatch(removePrefilledData(true))), [navigation, dispatch]);

  /** Also runs when an option is chosen, which is reported later with the details that it was chosen for. */
  function close() {
    setIsAsked(false);
    setClosedAtLoad(loads);
    dispatch(removePrefilledData(true));
  }

  async function add(uploadFrom: UploadFrom) {
    NavigateTo(screen, "AddMedicalRecord", {
      uploadFrom,
      medicalRecordConfigObj: await getDataOrNull(AppStorageKeys.MEDICAL_RECORDS_OBJECT),
      refresh: list.revalidate,
      showSharingAlert: sharing.ask,
      // Only the record that the booking asked for belongs to its appointment.
      ...(prefilledDetails && {
        prefilledDetails,
        appointmentId: route.params.appointmentId,
        onCutOff: () => dispatch(removePrefilledData(false)),
      }),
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
