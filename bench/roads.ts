/*
 * Describes the common journeys through the app as ordered lists of steps for the press benchmark.
 * That benchmark presses the first match of each locator and times it, while a function among the
 * steps is only awaited. Locators look up their element when used, so a whole road can be listed
 * before its later screens exist.
 */
import type { Locator } from "@playwright/test";

import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { LABS } from "@sandbox/labs/catalogue";

import type { App } from "../e2e/support/App";
import { dayChips, slotChips } from "../e2e/support/slots";

/** A control to press, or something to do untimed. */
export type Step = Locator | (() => Promise<void>);

/** The ways that most users take, from Home. */
export const ROADS: Record<string, (app: App) => Step[]> = {
  // The second day chip is taken, and then the first of the slots that match.
  booking: (app) => [
    app.text("Clinic Consultation"),
    app.text("Skin Specialist"),
    app.text(fullName(DOCTORS.oneClinic)),
    app.button("Clinic Visit"),
    dayChips(app).nth(1),
    slotChips(app),
    app.button("Proceed"),
    app.text("Cash at Clinic"),
    app.button("Proceed"),
    app.text("View All Appointments"),
  ],
  // The two Proceed steps in a row are two separate presses, each finding the button shown at that
  // moment. The lab's name is matched only at the start of the button's label, so more text may
  // follow it.
  lab: (app) => [
    app.text("Laboratory Tests"),
    app.button(new RegExp(`^${LABS.usual.name}`)),
    app.text("Select Lab Tests"),
    app.text("Complete Blood Count"),
    app.button("Proceed"),
    app.text("Home Sample"),
    app.button("Proceed"),
    app.button("Proceed"),
    app.button("Done"),
  ],
  // Filling in the address is a function, so it adds no figure to the road's results.
  medicine: (app) => [
    app.text("Medicines"),
    app.button("Add to Cart, Paracetamol 500 mg"),
    app.button("Add one Paracetamol 500 mg"),
    app.text("View Cart"),
    app.text("Proceed to Checkout"),
    () => app.field("Home Address*").fill("House 9, Street 2, Model Town"),
    app.text("Cash on Delivery"),
    app.button("Confirm Order"),
    app.text("View Orders"),
  ],
  // The heading must match exactly, or a longer one containing the word could be pressed. The
  // pattern for meals leaves the count in front of it open.
  fitness: (app) => [
    app.text("Fit"),
    app.page.getByRole("radio").nth(3),
    app.page.getByRole("heading", { name: "Activity", exact: true }),
    app.text("Last 7 Days"),
    app.button("Go back"),
    app.text(/meals logged$/),
    app.text("View Details"),
  ],
};
