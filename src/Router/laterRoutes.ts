import { route } from "@/navigation/routeDefinition";

import { NotAvailableYet } from "./NotAvailableYet";

// Everything the app leads to but does not offer yet. A name leaves this file when its feature is built.

const notAvailableYet = { bundled: NotAvailableYet };

const ROOT_ROUTES = [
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

export const laterRoutes = ROOT_ROUTES.map((name) => route(name, { screen: notAvailableYet }));

type AnyParams = object | undefined;

type LaterRoutes = Record<(typeof ROOT_ROUTES)[number], AnyParams>;

declare module "@/navigation/routeParams" {
  interface RouteParams extends LaterRoutes {}
}
