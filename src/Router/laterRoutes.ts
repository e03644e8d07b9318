import { route } from "@/navigation/routeDefinition";

import { NotAvailableYet } from "./NotAvailableYet";

// Everything the app leads to but does not offer yet. A name leaves this file when its feature is built.

const notAvailableYet = { bundled: NotAvailableYet };

const ROOT_ROUTES = [
  // Video and instant consultations
  "CallScreen",
  "CallStack",
  "VideoConsultation",
  // Labs
  "AllLabtestBundle",
  "AvaiableLabsList",
  "ConfirmLabTest",
  "ConfirmLabTestRedesigned",
  "LabbundleDetails",
  "LabPaymentRedesigned",
  "LabPaymentWebView",
  "LabsLocation",
  "LabTestBookSuccessFully",
  "LabTestBookSuccessFullyRedesigned",
  "LabTestBundleListing",
  "ReceiptDetails",
  "selectedTest",
  "TestListing",
] as const;

/** Shown by the native call activities, each in a window of its own. */
export const laterRootComponents = ["full_screen", "permission_screen"];

export const laterRoutes = ROOT_ROUTES.map((name) => route(name, { screen: notAvailableYet }));

export interface VideoConsultationParams {
  appointmentId: string;
  videoConsultationHash?: string;
  /** An instant call goes straight to the room, without the camera and microphone check. */
  skipSetup?: boolean;
  uploadSuccess?: boolean;
}

type SettledParams = {
  VideoConsultation: VideoConsultationParams;
};

type AnyParams = object | undefined;

type LaterRoutes = SettledParams & Record<Exclude<(typeof ROOT_ROUTES)[number], keyof SettledParams>, AnyParams>;

declare module "@/navigation/routeParams" {
  interface RouteParams extends LaterRoutes {}
}
