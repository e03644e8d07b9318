/*
 * Covers booking, moving and paying for appointments on two checkouts, along with the changes to
 * patients, profile and payment methods made around them. The newer checkout finds its slot in the
 * app's starting state, while the classic one gets a booking object as a route parameter. Both are
 * built from the sandbox's world, so any change to that world has to come before the helper that
 * starts the app. Each reach returns the control that is still to be pressed, and the two
 * confirmation locators are shared by the rows that end in a finished booking.
 */
import type { AccountName } from "@sandbox/accounts/seed";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import type { Sandbox } from "@sandbox/core/sandbox";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import type { Doctor } from "@sandbox/directory/types";
import { bookingObject, chosenSlot } from "@test/bookings";
import { campaignParams } from "@test/screens/hospitalProfile";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { enterNewMember } from "../support/personForm";

const CREATE = "POST patient/create_appointment";
const UPDATE = "POST patient/update_appointment";

/**
 * The slot is placed in the state the app starts with, so no row has to walk through choosing a
 * doctor and a time. Waiting for "Myself" makes sure the patients are drawn before a caller
 * presses anything.
 */
async function openCheckout(app: App, { world }: Sandbox, as: AccountName, doctor: Doctor, params = {}) {
  await app.start({ as, state: { booking: chosenSlot(world, doctor) } });
  await app.open("ConsultationDetails", params);
  await app.see("Myself");
}

async function openPaymentStep(app: App, sandbox: Sandbox, as: AccountName) {
  await openCheckout(app, sandbox, as, DOCTORS.oneClinic);
  await app.press("Proceed");
  await app.see("Cash at Clinic");
}

/**
 * Returns the confirm button before any payment choice is made, so callers can still pick a method
 * first. Extra params are spread last and would replace bookingObj if they carried one.
 */
async function openClassicCheckout(app: App, { world }: Sandbox, doctor: Doctor, params = {}) {
  await app.start({ as: "insured" });
  await app.open("BookingDetail", { bookingObj: bookingObject(world, doctor), ...params });
  await app.see("Me");
  return app.button("Confirm Booking");
}

/**
 * Opens the screen itself instead of expecting it to be open, because a refusal closes it and the
 * second attempt has to begin from there.
 */
async function pickCampaignDoctor(app: App) {
  await app.open("HospitalDoctors", campaignParams);
  await app.press("Dr. Mahnoor Kazmi");
  return app.button("Finish");
}

const confirmation = (app: App) => app.text(/Consultation Confirmed with/);
const classicConfirmation = (app: App) => app.text("Booking Confirmed!");

testChanges([
  {
    name: "booking for cash",
    request: CREATE,
    async reach(app, sandbox) {
      await openPaymentStep(app, sandbox, "smallWallet");
      await app.press("Cash at Clinic");
      return app.button("Proceed");
    },
    success: confirmation,
  },
  {
    name: "booking from the wallet",
    request: CREATE,
    async reach(app, sandbox) {
      await openPaymentStep(app, sandbox, "largeWallet");
      // With the switch on, the button names both the amount and the wallet. The row therefore
      // also checks the fee: any sum other than Rs. 2,000 would leave the button unfound.
      await app.page.getByRole("switch", { name: "Use wallet balance" }).click();
      return app.button("Pay Rs. 2,000 from Wallet");
    },
    success: confirmation,
  },
  {
    name: "booking by card",
    request: CREATE,
    async reach(app, sandbox) {
      await openPaymentStep(app, sandbox, "smallWallet");
      // Here the payment method is itself the last control, with no Proceed after it as there is
      // for cash.
      return app.button(/^Credit \/ Debit Card/);
    },
    // The appointment is created before the card is charged, so success is the choice of payment
    // methods and not the confirmation.
    success: (app) => app.text("Select Payment Methods"),
  },
  {
    name: "moving an appointment",
    request: UPDATE,
    async reach(app, sandbox) {
      // These two parameters turn the same checkout into a move: it sends the update request for
      // the existing appointment instead of creating a second one.
      const move = { isReschedule: true, appointmentId: APPOINTMENTS.cashVisit };
      await openCheckout(app, sandbox, "regular", DOCTORS.discounted, move);
      return app.button("Proceed");
    },
    success: (app) => app.text(/Consultation Rescheduled with/),
  },
  {
    name: "adding a family member at checkout",
    request: "POST patient/save",
    async reach(app, sandbox) {
      await openCheckout(app, sandbox, "regular", DOCTORS.oneClinic);
      await enterNewMember(app);
      return app.button("Add");
    },
    success: (app) => app.text("+923451234567"),
  },
  {
    name: "correcting one's own details at checkout",
    request: "PUT users/profile",
    async reach(app, sandbox) {
      await openCheckout(app, sandbox, "regular", DOCTORS.oneClinic);
      await app.button("Edit Ayesha Khan").click();
      await app.field("Full Name").fill("Ayesha Imran");
      return app.button("Update");
    },
    // The edit button carries the person's name, so it changes from "Edit Ayesha Khan" to "Edit
    // Ayesha Imran" only when the new name is taken over.
    success: (app) => app.button("Edit Ayesha Imran"),
  },
  {
    name: "booking on the health plan",
    request: CREATE,
    async reach(app, sandbox) {
      const { id, practices } = DOCTORS.cashless;
      return openClassicCheckout(app, sandbox, DOCTORS.cashless, {
        doctorId: id,
        hospitalId: practices[0]?.hospitalId,
      });
    },
    success: classicConfirmation,
  },
  {
    name: "booking for cash at the classic checkout",
    request: CREATE,
    async reach(app, sandbox) {
      // A Playwright locator is looked up when it is used, so taking the button before choosing
      // cash does not leave it stale.
      const confirm = await openClassicCheckout(app, sandbox, DOCTORS.oneClinic);
      await app.press("Pay Cash at Clinic");
      return confirm;
    },
    success: classicConfirmation,
  },
  {
    name: "booking from the wallet at the classic checkout",
    request: CREATE,
    async reach(app, sandbox) {
      // Must run before openClassicCheckout, which starts the app. A balance of 5000 covers the
      // Rs. 2,000 that the next check expects to be deducted.
      seededAccount(sandbox.world.accounts, "insured").wallet = 5000;
      const confirm = await openClassicCheckout(app, sandbox, DOCTORS.oneClinic);
      await app.see("Rs. 2,000 will be deducted from your wallet.");
      return confirm;
    },
    success: classicConfirmation,
  },
  {
    name: "moving an appointment at the classic checkout",
    request: UPDATE,
    reach: (app, sandbox) =>
      openClassicCheckout(app, sandbox, DOCTORS.threeClinics, {
        isReschedule: true,
        appointmentId: APPOINTMENTS.insuredVisit,
      }),
    success: (app) => app.text("Your Appointment has been rescheduled"),
  },
  {
    name: "adding a family member at the classic checkout",
    request: "POST patient/save",
    async reach(app, sandbox) {
      await openClassicCheckout(app, sandbox, DOCTORS.oneClinic);
      await app.press("Me");
      // This press opens the form for a new member. The button returned at the end has the same
      // words but submits that form.
      await app.press("Add Family Member");
      await app.page.getByPlaceholder("Enter name").fill("Rukhsana Malik");
      await app.page.getByPlaceholder(/^Mobile number e.g 3/).fill("3451234567");
      return app.button("Add Family Member");
    },
    // Behind the sheet, which the last tap may close.
    success: (app) => app.page.getByLabel("Patient: Mother"),
  },
  {
    name: "completing the profile on the earlier confirmation",
    request: "PUT users/profile",
    async reach(app, { world }) {
      await app.start({ as: "regular" });
      const bookingObj = bookingObject(world, DOCTORS.discounted);
      await app.open("AppointmentSuccess", { appointment: APPOINTMENTS.cashVisit, bookingObj });
      await app.press("Complete your profile");
      return app.button("Update profile");
    },
    success: (app) => app.text("Profile updated successfully"),
  },
  {
    name: "deleting a saved payment method",
    request: "DELETE user-payment-methods",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("PaymentMethodListing");
      return app.button("Delete Master Card");
    },
    // Both conditions are needed: a list that is still loading has no "Master Card" either, and
    // seeing JazzCash proves that the remaining methods are drawn.
    success: (app) => app.page.locator("body", { hasText: "JazzCash", hasNotText: "Master Card" }),
  },
  {
    name: "naming a partner clinic's doctor",
    request: "POST campaigns/complete",
    async reach(app) {
      await app.start({ as: "regular" });
      return pickCampaignDoctor(app);
    },
    // The screen closes on a refusal too, but then with a toast.
    reachAgain: pickCampaignDoctor,
    // Neither test is enough alone. While the request is running there is no toast yet, but Finish
    // still stands; after a refusal Finish is gone, but the toast is there. Only success leaves
    // the body without both.
    success: (app) =>
      app.page
        .locator("body", { hasNot: app.page.getByTestId("error-toast") })
        .filter({ hasNot: app.button("Finish") }),
  },
]);
