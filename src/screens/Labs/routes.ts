/*
 * Lists the lab screens for the navigator, each as a route name with a loader for its component.
 * The import sits inside a function, so a screen's module is asked for when that function is
 * called and not when this list is built. The names are the strings that navigate calls use, so a
 * rename, even of an odd spelling, has to be made at those calls too.
 */
import { route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

/**
 * LabsLocation is declared with route, the other screens with userRoute.
 */
export const labRoutes = [
  userRoute("AvaiableLabsList", { screen: () => import("./listing/LabListing").then((file) => file.LabListing) }),
  route("LabsLocation", { screen: () => import("./city/LabsLocation").then((file) => file.LabsLocation) }),
  userRoute("TestListing", { screen: () => import("./tests/TestListing").then((file) => file.TestListing) }),
  userRoute("AllLabtestBundle", {
    // The modules have named exports, so each loader picks its component out of the imported
    // module.
    screen: () => import("./bundles/AllLabtestBundle").then((file) => file.AllLabtestBundle),
    header: { title: "Available Bundles" },
  }),
  userRoute("LabbundleDetails", {
    screen: () => import("./bundles/LabbundleDetails").then((file) => file.LabbundleDetails),
    header: { title: "Basic Health Profile" },
  }),
  // Nothing in the app opens this one.
  userRoute("LabTestBundleListing", {
    screen: () => import("./bundles/LabTestBundleListing").then((file) => file.LabTestBundleListing),
    header: {},
  }),
  userRoute("ConfirmLabTest", { screen: () => import("./classic/ConfirmLabTest").then((file) => file.ConfirmLabTest) }),
  userRoute("LabTestBookSuccessFully", {
    screen: () => import("./classic/LabTestBookSuccessFully").then((file) => file.LabTestBookSuccessFully),
  }),
  // Nothing in the app opens this one.
  userRoute("selectedTest", { screen: () => import("./classic/SelectedTest").then((file) => file.SelectedTest) }),
  userRoute("ConfirmLabTestRedesigned", {
    // Proceeding with chosen tests leads from here to LabPaymentRedesigned, a prescription order
    // straight to LabTestBookSuccessFullyRedesigned.
    screen: () => import("./preference/ConfirmLabTestRedesigned").then((file) => file.ConfirmLabTestRedesigned),
  }),
  userRoute("LabPaymentRedesigned", {
    screen: () => import("./payment/LabPaymentRedesigned").then((file) => file.LabPaymentRedesigned),
  }),
  userRoute("LabPaymentWebView", {
    // The one route here that sets guardsBack.
    screen: () => import("./payment/LabPaymentWebView").then((file) => file.LabPaymentWebView),
    header: { title: "Payment" },
    guardsBack: true,
  }),
  userRoute("LabTestBookSuccessFullyRedesigned", {
    screen: () => import("./success/LabBookingSuccess").then((file) => file.LabTestBookSuccessFullyRedesigned),
  }),
  userRoute("ReceiptDetails", { screen: () => import("./success/ReceiptDetails").then((file) => file.ReceiptDetails) }),
];
