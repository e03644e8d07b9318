import { CommonActions } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { failureText } from "@/api/core/failures";
import { type NewRecord, uploadMedicalRecord } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordType } from "@/model/medicalRecordEntry";
import { GoBack, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { consultationRecord } from "@/services/records/consultationRecord";
import { numbered, uploadPages } from "@/services/records/pageUploads";
import { useToken } from "@/state/hooks";
import { currentUser } from "@/state/store";
import type { FileSource } from "@/widgets/files/FileSources";
import { useFilePicker } from "@/widgets/files/useFilePicker";
import { PHOTO_TOO_LARGE, isSmallPhoto } from "@/widgets/records/adding/useRecordPages";
import { useAction } from "@foundation/loading/useAction";
import { showAlert } from "@platform/alerts";
import type { PickedFile } from "@platform/pickers/types";

const complain = (message: string) => showAlert({ title: "Error", message });

/** The record of an upload that has begun, and which of the files it holds. */
interface Started {
  id: ServerId;
  type: MedicalRecordType;
  sent: Set<PickedFile>;
}

export function useConsultationUpload(screen: ScreenProps<"UploadRecord">) {
  const { category, consultationInfo, returnTo, videoConsultationHash } = screen.route.params;
  const token = useToken();
  const picker = useFilePicker({ quality: 0.7 });
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [type, setType] = useState<MedicalRecordType>();
  const [started, setStarted] = useState<Started>();

  const picking = useAction(async (source: FileSource) => ({ source, picked: await picker.pick(source) }), {
    onSuccess({ source, picked }) {
      if (source === "camera" && !picked.every(isSmallPhoto)) complain(PHOTO_TOO_LARGE);
      else setFiles([...files, ...picked]);
    },
  });

  const openCategory = useEffectEvent(() => category && picking.run(category));
  useEffect(() => {
    openCategory();
  }, []);

  /** A second try goes on with the record of the first, and sends only what that lacks. */
  async function send(record: NewRecord, chosenType: MedicalRecordType) {
    const { id, sent } = started ?? { ...(await uploadMedicalRecord(record, token)), sent: new Set<PickedFile>() };
    const pages = numbered(files).filter(({ file }) => !sent.has(file));
    const lost = await uploadPages({ medicalRecordId: id, reportDate: record.recordDate, pages, token });
    const arrived = files.filter((file) => !lost.some((page) => page.file === file));
    setStarted({ id, type: chosenType, sent: new Set(arrived) });
    if (lost[0]) throw lost[0].failure;
    return record;
  }

  function handBack({ appointmentId }: NewRecord) {
    const below = screen.navigation.getState().routes.at(-2);
    if (!returnTo && below?.name !== "VideoConsultation") {
      const params = { uploadSuccess: true, appointmentId: String(appointmentId ?? ""), videoConsultationHash };
      return ReplaceScreen(screen, "VideoConsultation", params);
    }
    if (below) screen.navigation.dispatch({ ...CommonActions.setParams({ uploadSuccess: true }), source: below.key });
    GoBack(screen);
  }

  /** An upload can take minutes, so the screen may be left. Its failure must be heard all the same. */
  function tellFailure(failure: unknown): never {
    if (currentUser().token === token)
      complain(failureText(failure, "Failed to upload medical record. Please try again."));
    throw failure;
  }

  const uploading = useAction(
    (record: NewRecord, chosenType: MedicalRecordType) => send(record, chosenType).catch(tellFailure),
    { onSuccess: handBack },
  );

  function submit() {
    if (!type) return complain("Please select a record type");
    if (files.length === 0) return complain("Please select at least one file to upload");
    if (!token) return complain("Authentication required. Please login again.");
    const record = consultationRecord(consultationInfo ?? {}, type);
    if (!record.patientId || !record.doctorId)
      return complain("Missing required information. Please ensure you are uploading from a valid consultation.");
    uploading.run(record, type);
  }

  return {
    files,
    pick: picking.run,
    /** What the server already holds cannot be taken back here. */
    isRemovable: (file: PickedFile) => !uploading.busy && !started?.sent.has(file),
    remove: (file: PickedFile) => setFiles(files.filter((other) => other !== file)),
    type,
    setType,
    isTypeFixed: started !== undefined || uploading.busy,
    uploading: uploading.busy,
    submit,
    dialog: picker.dialog,
  };
}
