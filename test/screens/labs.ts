/*
 * Opens the lab screens, from the list of labs through cart and payment to the receipt. Screens
 * that work on a cart get it as a slice of the store, and those that show an order get its id or
 * an address made from it. Such an address needs the order's record from the world, so it is put
 * together only when the case is opened.
 */
import { pricedNow } from "@/model/cartPrice";
import { LABS } from "@sandbox/labs/catalogue";
import { orderPaymentUrl } from "@sandbox/orders/gateway";
import { ORDERS } from "@sandbox/orders/seed";
import { receiptUrl } from "@sandbox/payments/addresses";
import type { World } from "@sandbox/world";

import type { ScreenCase } from "./screenCase";

/**
 * Only id and name are kept, which is the shape that labCart takes and that the booked order shows
 * as its lab.
 */
const usual = { id: LABS.usual.id, name: LABS.usual.name };
/**
 * The prices step down from 800 to 640 with the discount and to 600 when paid online.
 */
const test = {
  test_id: 1,
  test_name: "Complete Blood Count",
  test_price: 800,
  discounted_price: 640,
  online_discounted_price: 600,
};

/**
 * Builds a cart of one test at one lab. A caller with another lab passes just id and name, since
 * the prepayment flags are added here: prepayment is allowed but not required.
 */
export function labCart({ id, name } = usual) {
  const lab = { id, name, prepayment_allowed: 1, prepayment_required: 0 };
  // The same lab object goes into selectedLab and onto the test, so the two can't name different
  // labs.
  return { labTestReducer: { selectedLab: lab, selectedLabTest: [pricedNow({ ...test, lab })] } };
}
/**
 * `state` is a function, so each opening builds its own cart instead of sharing one object between
 * cases.
 */
const withCart = { as: "regular", state: () => labCart() } as const;

function orderWithId({ orders }: World, id: number) {
  // Kind and id must both match, so an order of another kind with the same id is passed over.
  const order = orders.find((entry) => entry.kind === "LAB_ORDER" && entry.id === id);
  // Failing here names the missing id; the address builders would otherwise be handed undefined.
  if (!order) throw new Error(`No lab order ${id} is seeded.`);
  return order;
}

export const labScreens: ScreenCase[] = [
  {
    route: "AvaiableLabsList",
    as: "regular",
    shows: LABS.prescriptionsOnly.name,
    loads: ["bookable_labs", "test-bundles"],
  },
  { route: "LabsLocation", as: "regular", shows: "Karachi", loads: ["v6/cities"] },
  {
    route: "TestListing",
    as: "regular",
    params: () => ({ labId: usual.id }),
    shows: "Lipid Profile",
    loads: ["/tests/"],
  },
  { route: "AllLabtestBundle", as: "regular", shows: "Full Body Checkup", loads: ["bookable_labs", "test-bundles"] },
  {
    route: "LabbundleDetails",
    as: "regular",
    params: () => ({ bundleID: 1 }),
    shows: "Add to Cart",
    loads: ["test-bundles/"],
  },
  { route: "LabTestBundleListing", as: "regular", shows: "LabTestBundleListing" },
  { route: "ConfirmLabTest", ...withCart, shows: "Me", loads: ["fetch_patients"] },
  {
    route: "ConfirmLabTest",
    variant: "prescription",
    ...withCart,
    // Same cart as the case above, but with this flag the screen is expected to offer the upload
    // of a prescription.
    params: () => ({ isUploadPrescription: true }),
    shows: "Upload Prescription & Book Lab Tests",
  },
  {
    route: "LabTestBookSuccessFully",
    as: "regular",
    // The finished order comes in whole, so nothing is fetched. The total of 640 is the discounted
    // price and not the online price of 600, in keeping with payment in cash.
    params: () => ({
      patientname: "Ayesha Khan",
      ordered: { lab: usual, items: [test] },
      selectedPayment: "CASH",
      totalAmount: 640,
      isFailed: true,
    }),
    shows: "Kindly Pay this amount at Lab.",
  },
  { route: "selectedTest", ...withCart, shows: test.test_name },
  { route: "ConfirmLabTestRedesigned", ...withCart, shows: "Ayesha Khan", loads: ["fetch_patients"] },
  {
    route: "LabPaymentRedesigned",
    ...withCart,
    params: () => ({ serviceMode: "LAB_VISIT", prescriptions: [] }),
    shows: "Cash at Lab",
    loads: ["payment/methods"],
  },
  {
    route: "LabPaymentWebView",
    as: "regular",
    // The payment address is made from the order's record, so the seeded id is first turned into
    // that record.
    params: (world, origin) => ({ paymentUrl: orderPaymentUrl(origin, orderWithId(world, ORDERS.labVoucher)) }),
    shows: "Payment",
  },
  {
    route: "LabTestBookSuccessFullyRedesigned",
    as: "regular",
    params: () => ({ orderId: ORDERS.labVoucher }),
    shows: "HLV-2041",
    loads: ["LAB_ORDER"],
  },
  {
    route: "ReceiptDetails",
    as: "regular",
    // The receipt address takes the order's key, not its id, and asks for the "pdf" form.
    params: (world, origin) => ({ receiptUrl: receiptUrl(origin, orderWithId(world, ORDERS.paidLab).key, "pdf") }),
    shows: "Receipt details",
  },
];
