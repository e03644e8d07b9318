import type { ServerId } from "@/model/flags";
import type { MedicalRecordPrefill, MedicalRecordsLimits, UploadFrom } from "@/model/medicalRecord";
import type { MedicalRecordEntry } from "@/model/medicalRecordEntry";
import { nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";
import type { RecordConsultation } from "@/services/records/consultationRecord";
import type { FileSource } from "@/widgets/files/FileSources";
import type { PdfParams, PicturesParams } from "@/widgets/records/viewers";

import type { RecordsParams } from "./listing/params";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    MedicalRecords: Nested<"MedicalRecordListing"> | undefined;
    MedicalRecordListing: RecordsParams | undefined;
    AddMedicalRecord: {
      uploadFrom: UploadFrom;
      medicalRecordConfigObj?: MedicalRecordsLimits | null;
      appointmentId?: ServerId;
      prefilledDetails?: MedicalRecordPrefill;
      /** Called when the record exists, and whenever one of its pages has arrived. */
      refresh?: () => void;
      /** Called when doctors hold similar records, but not this one. */
      showSharingAlert?: (recordId: ServerId, doctorIds: string) => void;
      /** Called when the screen closes by itself, for want of a connection. */
      onCutOff?: () => void;
    };
    EditMedicalRecord: { item: MedicalRecordEntry; medicalRecordType: string; medicalRecordIds: string };
    FullImageScreen: PicturesParams;
    PdfViewer: PdfParams;
    UploadRecord: {
      /** The source that opens at once. */
      category?: FileSource;
      consultationInfo?: RecordConsultation | null;
      appointmentId?: ServerId;
      videoConsultationHash?: string;
      /** With any value, the screen below hears of the upload instead of the video consultation. */
      returnTo?: string;
    };
  }
}

export const MedicalRecordsStack = nestedStack("MedicalRecords", [
  userRoute("MedicalRecordListing", {
    screen: () => import("./listing/MedicalRecordsListing").then((file) => file.MedicalRecordsListing),
    header: { title: "Medical Records" },
    goSomeWhere: "medicalRecordsListing",
  }),
]);

export const medicalRecordsRoutes = [
  userRoute("AddMedicalRecord", {
    screen: () => import("./form/AddMedicalRecord").then((file) => file.AddMedicalRecord),
    header: { title: "Add Medical Record" },
  }),
  userRoute("EditMedicalRecord", {
    screen: () => import("./form/EditMedicalRecord").then((file) => file.EditMedicalRecord),
    header: { title: "Edit Medical Record" },
  }),
  userRoute("FullImageScreen", {
    screen: () => import("@/widgets/records/viewers").then((file) => file.MedicalRecordImages),
  }),
  userRoute("PdfViewer", { screen: () => import("@/widgets/records/viewers").then((file) => file.PdfSource) }),
  userRoute("UploadRecord", { screen: () => import("./consultation/UploadRecord").then((file) => file.UploadRecord) }),
];
