import type { AccountName } from "@sandbox/accounts/seed";
import { Sandbox } from "@sandbox/core/sandbox";
import { LABS } from "@sandbox/labs/catalogue";

import { App } from "./App";

export const newestOrder = ({ world }: Sandbox) => world.orders.at(-1);

export const bookingsSent = (sandbox: Sandbox) => sandbox.requestsTo("lab-booking").map(({ fields }) => fields);

export const pressButton = (app: App, name: string | RegExp) => app.button(name).click();

/** Presses a lab's card, which says more than its name. */
export const chooseLab = (app: App, { name }: { name: string }) => pressButton(app, new RegExp(`^${name}`));

export async function openLabs(app: App, as: AccountName = "regular") {
  await app.start({ as });
  await app.open("AvaiableLabsList");
  await app.see(LABS.prescriptionsOnly.name);
}

/** Puts a lab's tests into the cart, and goes on to the preference step. */
export async function chooseTests(app: App, labId: number, ...tests: string[]) {
  await app.open("TestListing", { labId });
  for (const name of tests) await app.press(name);
  await pressButton(app, "Proceed");
  await app.see("Who is test for?");
}

export async function goToPayment(app: App) {
  await pressButton(app, "Proceed");
  await app.see("Credit / Debit Card");
}
