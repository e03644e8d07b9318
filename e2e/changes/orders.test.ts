/*
 * Covers lab and medicine orders, in the redesigned and the classic lab screens, along with the
 * patient forms that belong to them. openLab starts the app with a filled cart and waits for the
 * chosen route; labPayment and classicPayment build on it and return a reach function for a
 * payment method. Orders paid on the spot or sent by prescription end on a confirmation text,
 * while online ones end at the gateway.
 */
import { LABS } from "@sandbox/labs/catalogue";
import { labCart } from "@test/screens/labs";
import { cartOf } from "@test/screens/pharmacy";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { pdf, photo, pickFiles } from "../support/files";
import { gateway } from "../support/gateway";
import { goToPayment } from "../support/labs";
import { choose, enterBirthDate } from "../support/personForm";

const BOOKED = "Lab Test Booked Successfully";

/**
 * An online order counts as placed once the gateway shows the amount; nothing is paid in these
 * cases.
 */
const atGateway = (app: App) => gateway(app).getByText("To pay");

async function openLab(app: App, route: "ConfirmLabTest" | "ConfirmLabTestRedesigned", isUploadPrescription = false) {
  await app.start({ as: "regular", state: labCart() });
  await app.open(route, { isUploadPrescription });
  // The two screens label the same patient differently, so the text to wait for depends on the
  // route. Without this wait a later press could come before the cart and patient have loaded.
  await app.see(LABS.usual.name, route === "ConfirmLabTest" ? "Me" : "Ayesha Khan");
}

/**
 * Takes the method first and gives back the reach function, so nothing runs while the list of
 * cases is being built.
 */
const labPayment = (method: string) => async (app: App) => {
  await openLab(app, "ConfirmLabTestRedesigned");
  await goToPayment(app);
  await app.press(method);
  return app.button("Proceed");
};

const classicPayment = (method: string) => async (app: App) => {
  await openLab(app, "ConfirmLabTest");
  await app.press(method);
  // The online method needs the switch flipped as well. It is found by role alone, which works as
  // long as the page has a single switch.
  if (method === "Pay Online Now") await app.page.getByRole("switch").click();
  return app.button("Confirm Booking");
};

/**
 * Shared by the cart order and the prescription order, which both end on the same address form.
 */
async function confirmMedicines(app: App) {
  await app.field("Home Address*").fill("House 9");
  return app.button("Confirm Order");
}

testChanges([
  {
    name: "a lab order for cash",
    request: "POST lab-booking",
    reach: labPayment("Cash at Lab"),
    success: (app) => app.text(BOOKED),
  },
  { name: "a lab order to pay online", request: "POST lab-booking", reach: labPayment("JazzCash"), success: atGateway },
  {
    name: "a lab order by prescription",
    request: "POST /finalize",
    async reach(app) {
      await openLab(app, "ConfirmLabTestRedesigned", true);
      await app.button("Upload prescription").click();
      await pickFiles(app.page, () => app.press("Upload from Gallery"), photo("front"));
      // The remove button appears once the picked photo is attached; booking before that could
      // send the order without it.
      await app.button("Remove front.png").waitFor();
      return app.button("Quick Booking Now");
    },
    success: (app) => app.text(BOOKED),
  },
  {
    name: "a classic lab order for cash",
    request: "POST lab-booking",
    reach: classicPayment("Pay Cash at Lab"),
    success: (app) => app.text("Order Confirmed"),
  },
  {
    name: "a classic lab order to pay online",
    request: "POST lab-booking",
    reach: classicPayment("Pay Online Now"),
    success: atGateway,
  },
  {
    name: "a classic lab order by prescription",
    request: "POST /finalize",
    async reach(app) {
      await openLab(app, "ConfirmLabTest", true);
      await app.press("Upload Prescripton");
      await pickFiles(app.page, () => app.press("Upload a file (pdf)"), pdf("prescription"));
      await app.see("Add More Image");
      // The picture is taken after the page offers another image, which shows that the first file
      // has arrived.
      await app.screenshot("labs-classic-prescription");
      return app.button("Confirm Booking");
    },
    success: (app) => app.text("Order Confirmed"),
  },
  {
    name: "adding a lab patient",
    request: "POST patient/save",
    async reach(app) {
      await openLab(app, "ConfirmLabTestRedesigned");
      await app.press("Family Member");
      await app.press("Add a new family member");
      await app.field("Full Name").fill("Hina Khan");
      await choose(app, "Relationship", "Sister");
      await enterBirthDate(app, "05", "February", "1995");
      // This form takes the number without its leading zero, while the classic form below is given
      // it with the zero.
      await app.field("Phone no.").fill("3001234567");
      await app.press("Female");
      return app.button("Add Member");
    },
    success: (app) => app.text("Family member added"),
  },
  {
    name: "adding a patient to a classic lab order",
    request: "POST patient/save",
    async reach(app) {
      await openLab(app, "ConfirmLabTest");
      await app.press("Me");
      await app.press("Add Family Member");
      await app.field("Patient's Name").fill("Hina Khan");
      await app.field("Phone Number").last().fill("03001234567");
      // The same label was pressed above to open the form, so last() is needed to get the form's
      // own button.
      return app.button("Add Family Member").last();
    },
    success: (app) => app.text(/Hina Khan/),
  },
  {
    name: "updating a lab patient",
    request: "POST patient/update",
    async reach(app) {
      await openLab(app, "ConfirmLabTestRedesigned");
      await app.button("Edit patient").click();
      await app.field("Full Name").fill("Ayesha Ali");
      await app.screenshot("lab-edit-self");
      return app.button("Update");
    },
    // The patient was listed under another surname when the screen opened, so this text can only
    // come from the update.
    success: (app) => app.text("Ayesha Ali"),
  },
  {
    name: "a medicine order paid from the wallet",
    request: "POST medicine-booking",
    async reach(app) {
      // The cart is put into the app's state, which lets the test open the order page directly
      // without shopping first.
      await app.start({ as: "regular", state: cartOf(app.origin) });
      await app.open("PharmacyOrder", { from: "MedicineCart" });
      // The wallet offer must be on the page before the order is confirmed, since this case is
      // about paying from it.
      await app.see("Use wallet balance");
      return confirmMedicines(app);
    },
    success: (app) => app.text("Order Confirmed!"),
  },
  {
    name: "a medicine order by prescription",
    request: "POST /finalize",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("Pharmacy");
      await app.press("Upload Prescription");
      await pickFiles(app.page, () => app.press("Upload from gallery"), photo("front"));
      await app.button("Remove front.png").waitFor();
      return confirmMedicines(app);
    },
    success: (app) => app.text("Your order has been placed!"),
  },
]);
