/*
 * Collects the pages and details of a new medical record, creates it and closes the form while the
 * pages are still being sent. The details shown are derived from what the user chose, completed
 * with the account holder as long as no patient is set. Submitting first validates the pages and
 * the patient, then `create` saves the record, because the pages need its id. The functions in the
 * route params let the opening screen refresh itself as the record and its pages arrive.
 */
import { useState } from "react";

import { UploadMedicalRecord } from "@/api/medicalRecords";
import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { toastFailure } from "@/components/feedback/toastFailure";
import { showToast } from "@/components/feedback/toasts";
import { isSameId, type ServerId } from "@/model/flags";
import { accountHolderIn } from "@/model/patient";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { dayjs } from "@/services/dates/dayjs";
import { useUser } from "@/state/hooks";
import { PageGrid } from "@/widgets/records/adding/PageGrid";
import { RecordForm } from "@/widgets/records/adding/RecordForm";
import { useRecordPages } from "@/widgets/records/adding/useRecordPages";
import { numbered, uploadAttachments } from "@/widgets/records/sending/pageUploads";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";
import { useToday } from "@foundation/timing/useToday";

import { logRecordAdded, logRecordShared } from "../recordEvents";
import { markAsUploading } from "./markAsUploading";
import { newDetails, withPatient } from "./recordDetails";
import { DetailRow, NAME_HINT, RecordDetailsRows } from "./RecordDetailsRows";
import { useRecordPatients } from "./useRecordPatients";

/**
 * Both the text of the row and the accessible name of its switch.
 */
const SHARING = "Share record with doctor";

/** A doctor who is known only by name has no id, or "0". */
const canBeGivenAccess = (doctorId: ServerId) => Number(doctorId) > 0;

export function AddMedicalRecord(screen: ScreenProps<"AddMedicalRecord">) {
  // What remains in `opener` are the callbacks and other params of the opening screen. `refresh`
  // and `showSharingAlert` are optional and are called only if given.
  const { uploadFrom, medicalRecordConfigObj, appointmentId, prefilledDetails, ...opener } = screen.route.params;
  const user = useUser();
  const pages = useRecordPages(uploadFrom, medicalRecordConfigObj);
  const patients = useRecordPatients(screen, opener.onCutOff);
  const [chosen, setChosen] = useState(() => newDetails(prefilledDetails));
  const [sharingStatus, setSharingStatus] = useState(true);

  // A record dated today stays so when the form is left open over midnight.
  const today = dayjs(useToday()).format(GENERAL_DATE_FORMAT);
  const [shownOn, setShownOn] = useState(today);
  // Runs while rendering, and `setShownOn` makes the condition false for the next pass. If the
  // form was shown on the 4th and the record is dated the 4th, both move to the 5th at midnight,
  // while a record dated the 2nd keeps its date.
  if (shownOn !== today) {
    setShownOn(today);
    if (chosen.recordDate === shownOn) setChosen({ ...chosen, recordDate: today });
  }

  const self = accountHolderIn(patients.data ?? []);
  // The account holder is filled in on the fly and not written to `chosen`, so a patient the user
  // picks takes precedence, and the default appears whenever the patients finish loading.
  const details = !chosen.patientId && self ? withPatient(chosen, self) : chosen;

  // The pages follow their record even if the screen is left meanwhile.
  async function create() {
    // Read before the first await, because the stack may look different once the server has
    // answered.
    const previousScreen = screen.navigation.getState().routes.at(-2)?.name ?? "";
    // Another patient's record has no place in the appointment's consultation.
    const isForAppointment = isSameId(details.patientId, prefilledDetails?.patientId);
    const record = { ...details, sharingStatus, appointmentId: isForAppointment ? appointmentId : undefined };
    const created = await UploadMedicalRecord(record, user.token);
    // Not awaited: `create` settles as soon as the record exists, which lets the form close early.
    // A page that fails to upload therefore doesn't reach `onError` below, which handles a failed
    // creation.
    void uploadAttachments({
      medicalRecordId: created.id,
      reportDate: details.recordDate,
      pages: numbered(pages.pages),
      user,
      onPageUploaded: opener.refresh,
      onBusy: markAsUploading(details),
    });
    logRecordAdded(details, uploadFrom, previousScreen);
    if (sharingStatus) logRecordShared(details.doctorId, { ...details, doctorName: details.doctorName || NAME_HINT });
    return created;
  }

  const creation = useBlockingAction(create, {
    onSuccess({ id, similarlyShared }) {
      // The alert concerns a record that was not shared although the server reports similar ones
      // that were. With the switch on, there is nothing left to ask.
      if (similarlyShared && !sharingStatus) opener.showSharingAlert?.(id, similarlyShared);
      GoBack(screen);
      opener.refresh?.();
    },
    onError: toastFailure,
  });

  function submit() {
    // The pages are checked before the patient, so a form that lacks both complains about the
    // pages first.
    if (!pages.validate()) return;
    if (details.patientId && details.patientName) creation.run();
    else showToast("error", "Please add patient name");
  }

  return (
    <RecordForm button="Upload record" busy={patients.loading || pages.isAdding || creation.busy} onSubmit={submit}>
      <PageGrid {...pages} />
      <RecordDetailsRows details={details} onChange={setChosen} patients={patients} />
      {canBeGivenAccess(details.doctorId) && (
        <DetailRow
          label="Sharing (optional)"
          value={SHARING}
          control={<AnimatedSwitch label={SHARING} value={sharingStatus} onChange={setSharingStatus} />}
        />
      )}
    </RecordForm>
  );
}
