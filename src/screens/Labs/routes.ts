import { route } from "@/navigation/routeDefinition";

export const labRoutes = [
  route("AvaiableLabsList", { screen: () => import("./listing/LabListing").then((file) => file.LabListing) }),
  route("LabsLocation", { screen: () => import("./city/LabsLocation").then((file) => file.LabsLocation) }),
  route("TestListing", { screen: () => import("./tests/TestListing").then((file) => file.TestListing) }),
  route("AllLabtestBundle", {
    screen: () => import("./bundles/AllLabtestBundle").then((file) => file.AllLabtestBundle),
    header: { title: "Available Bundles" },
  }),
  route("LabbundleDetails", {
    screen: () => import("./bundles/LabbundleDetails").then((file) => file.LabbundleDetails),
    header: { title: "Basic Health Profile" },
  }),
  route("LabTestBundleListing", {
    screen: () => import("./bundles/LabTestBundleListing").then((file) => file.LabTestBundleListing),
    header: {},
  }),
  route("ConfirmLabTest", { screen: () => import("./classic/ConfirmLabTest").then((file) => file.ConfirmLabTest) }),
  route("LabTestBookSuccessFully", {
    screen: () => import("./classic/LabTestBookSuccessFully").then((file) => file.LabTestBookSuccessFully),
  }),
  route("selectedTest", { screen: () => import("./classic/SelectedTest").then((file) => file.SelectedTest) }),
  route("ConfirmLabTestRedesigned", {
    screen: () => import("./preference/ConfirmLabTestRedesigned").then((file) => file.ConfirmLabTestRedesigned),
  }),
  route("LabPaymentRedesigned", {
    screen: () => import("./payment/LabPaymentRedesigned").then((file) => file.LabPaymentRedesigned),
  }),
  route("LabPaymentWebView", {
    screen: () => import("./payment/LabPaymentWebView").then((file) => file.LabPaymentWebView),
    header: { title: "Payment" },
    guardsBack: true,
  }),
  route("LabTestBookSuccessFullyRedesigned", {
    screen: () => import("./success/LabBookingSuccess").then((file) => file.LabTestBookSuccessFullyRedesigned),
  }),
  route("ReceiptDetails", { screen: () => import("./success/ReceiptDetails").then((file) => file.ReceiptDetails) }),
];
