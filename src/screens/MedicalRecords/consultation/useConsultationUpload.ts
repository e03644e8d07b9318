/*
 * Holds the state of a consultation upload and takes it from picking files to handing the result
 * back to the screen that opened it. `submit` checks the input and starts `send`, which stores how
 * far the upload came, whether or not it succeeded. That progress is what makes a second try
 * continue the same record, and it also locks the type and the files already sent. Since the
 * transfer may outlast the screen, every outcome first looks at whether the screen is still there.
 */
import { CommonActions } from "@react-navigation/native";
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import type { NewRecord } from "@/api/medicalRecords";
import { signInIfOver } from "@/components/feedback/remedyFor";
import type { MedicalRecordType } from "@/model/medicalRecordEntry";
import type { UserRecord } from "@/model/user";
import { GoBack, isOpen, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { countAsUnderWay } from "@/services/files/uploadsUnderWay";
import { consultationRecord } from "@/services/records/consultationRecord";
import { useUser } from "@/state/hooks";
import { isSignedIn } from "@/state/store";
import type { FileSource } from "@/widgets/files/FileSources";
import { useFilePicker } from "@/widgets/files/useFilePicker";
import { PHOTO_TOO_LARGE, isSmallPhoto } from "@/widgets/records/adding/useRecordPages";
import { offerAgain } from "@/widgets/records/sending/offerAgain";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";
import type { PickedFile } from "@platform/pickers/types";

import { NOT_STARTED, type Progress, sendRecord } from "./sendRecord";

const complain = (message: string) => showAlert({ title: "Error", message });

const PICKING = {
  quality: 0.7,
  documentName: "document.pdf",
  // A shot without a name gets one from the clock in milliseconds, so two nameless shots taken at
  // different moments don't share a name.
  nameShot: ({ name }: PickedFile) => name || `camera_${Date.now()}.jpg`,
};

export function useConsultationUpload(screen: ScreenProps<"UploadRecord">) {
  const { navigation, route } = screen;
  const { category, consultationInfo, returnTo, videoConsultationHash } = route.params;
  const user = useUser();
  const picker = useFilePicker(PICKING);
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [type, setType] = useState<MedicalRecordType>();
  const [progress, setProgress] = useState(NOT_STARTED);
  // The initializer runs once, so this stays the route that lay directly below at the first
  // render, even if the stack changes during the upload. It is undefined when this screen is the
  // only route.
  const [opener] = useState(() => navigation.getState().routes.at(-2));

  const picking = useAction(async (source: FileSource) => ({ source, picked: await picker.pick(source) }), {
    onSuccess({ source, picked }) {
      if (source === "camera" && picked.length === 0) log.debug("Camera error:", "No photo was taken.");
      else if (source === "camera" && !picked.every(isSmallPhoto)) complain(PHOTO_TOO_LARGE);
      else setFiles([...files, ...picked.map((file) => ({ ...file, name: file.name || "image.jpg" }))]);
    },
    onError: (failure) => log.error("Error picking document:", failure),
  });

  // A category in the route params opens the matching picker straight away, without a detour
  // through the sheet.
  useOnMount(() => category && picking.run(category));

  /** An upload can take minutes, so this screen may have been left or covered by the time that it ends. */
  function handBack({ appointmentId }: NewRecord) {
    // Only a focused screen may be replaced; otherwise a late upload would pull the user away from
    // wherever they are now.
    if (navigation.isFocused() && !returnTo && opener?.name !== "VideoConsultation") {
      const params = { uploadSuccess: true, appointmentId: String(appointmentId ?? ""), videoConsultationHash };
      return ReplaceScreen(screen, "VideoConsultation", params);
    }
    // The opener may have left the stack by now, so it is looked up by key. Naming it as `source`
    // gives the params to that route instead of the focused one.
    const below = navigation.getState().routes.find(({ key }) => key === opener?.key);
    if (below) navigation.dispatch({ ...CommonActions.setParams({ uploadSuccess: true }), source: below.key });
    if (isOpen(screen)) GoBack(screen);
  }

  async function send(record: NewRecord, sender: UserRecord, earlier: Progress) {
    // `sendRecord` reports a failure inside its result instead of throwing. The progress is
    // therefore stored before the failure is looked at, and the record's id and sent pages survive
    // a failed try.
    const reached = await countAsUnderWay(sendRecord(record, files, sender, earlier));
    setProgress(reached);
    const { failure } = reached;
    // If the sender has signed out meanwhile, the upload ends quietly and nobody is moved to
    // another screen.
    if (failure === undefined) return isSignedIn(sender) ? handBack(record) : undefined;

    const message = failureText(failure, "Failed to upload medical record. Please try again.");
    if (isOpen(screen)) {
      complain(message);
      return signInIfOver(failure);
    }
    void offerAgain({
      user: sender,
      title: "Error",
      message,
      failure,
      // The retry carries `reached` itself, as it doesn't go through `submit` and its stored
      // progress. If two of three pages were sent, it sends only the third.
      retry: (again) => void send(record, again, reached),
    });
  }
  const uploading = useAction(send);

  // The checks stop at the first one that fails, so the user sees one alert at a time.
  function submit() {
    if (!type) return complain("Please select a record type");
    if (files.length === 0) return complain("Please select at least one file to upload");
    if (!user.token) return complain("Authentication required. Please login again.");
    const record = consultationRecord(consultationInfo ?? {}, type);
    if (!record.patientId || !record.doctorId)
      return complain("Missing required information. Please ensure you are uploading from a valid consultation.");
    uploading.run(record, user, progress);
  }

  return {
    files,
    pick: picking.run,
    /** What the server already holds cannot be taken back here. */
    isRemovable: (file: PickedFile) => !uploading.busy && !progress.sent.includes(file),
    // Files are compared by identity, so removing one of two files with the same name leaves the
    // other.
    remove: (file: PickedFile) => setFiles(files.filter((other) => other !== file)),
    type,
    setType,
    /** Further files are being picked, or still read. Without them the record would be incomplete. */
    isAdding: picking.busy && files.length > 0,
    isTypeFixed: progress.id !== undefined || uploading.busy,
    uploading: uploading.busy,
    submit,
    dialog: picker.dialog,
  };
}
