/*
 * Drives a clinic booking through a real browser, once by pointer from first start to payment,
 * reschedule and cancellation, and once by keyboard alone up to payment. Both tests act through
 * the `app` fixture, while the first also checks results in `sandbox`, whose world and request log
 * show what the server side really holds. That first test is one chain: each stage needs the
 * screen and the booking left by the stage before, so its steps can't be reordered. Leak listeners
 * run alongside it, and their findings are examined at the end.
 */
import type { Locator, Page } from "@playwright/test";

import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";
import { gateway, payAtGateway } from "./support/gateway";
import { signIn } from "./support/signIn";
import { dayChips, pickSlot, slotChips } from "./support/slots";

const doctor = DOCTORS.oneClinic;
const CARD = "Credit / Debit Card";

/** Collects what could give a secret away: log lines, and requests to other origins. */
function watchLeaks(page: Page, origin: string) {
  // Holds promises because a console argument lives in the page and its value has to be fetched
  // asynchronously. If that fetch fails, the message's text takes its place, so one unreadable
  // argument can't reject the whole batch.
  const logged: Promise<unknown>[] = [];
  const foreign: string[] = [];
  page.on("console", (message) =>
    logged.push(...message.args().map((part) => part.jsonValue().catch(() => message.text()))),
  );
  page.on("request", (request) => {
    // The trailing slash matters: with an origin ending in `:80`, a request to port 8081 would
    // otherwise pass as the app's own. `data:` and `blob:` URLs don't start with `http`, so they
    // are not collected.
    if (request.url().startsWith("http") && !request.url().startsWith(`${origin}/`)) foreign.push(request.url());
  });
  return { foreign, log: async () => JSON.stringify(await Promise.all(logged)) };
}

test("from the first start to a paid booking, its reschedule and its cancellation", async ({
  app,
  page,
  context,
  sandbox,
}) => {
  test.slow();
  // Must come before the first `goto`, as events fired earlier than the listeners are lost.
  const leaks = watchLeaks(page, app.origin);
  const account = seededAccount(sandbox.world.accounts, "smallWallet");
  // A function and not a list, so that each call filters the world afresh and sees the booking's
  // latest state.
  const bookings = () => sandbox.world.appointments.filter(({ accountId }) => accountId === account.id);

  await page.goto(app.origin);
  await expect(app.text("Let's Get Started")).toBeVisible({ timeout: 40_000 });
  await app.press("Let's Get Started");
  await app.see("Hi, User");
  await app.screenshot("road-home");
  await app.press("Clinic Consultation");
  await app.press("Skin Specialist");
  await app.see(fullName(doctor));
  await app.screenshot("road-listing");
  await app.press(fullName(doctor));
  await app.see("About");
  await app.screenshot("road-profile");
  await app.button("Clinic Visit").click();
  await app.see("Select a time");
  await app.screenshot("road-calendar");
  await pickSlot(app, { day: 2 });

  await signIn(app, "smallWallet");
  await app.see("Consultation Confirmation", "Myself");
  await app.press("Proceed");
  await app.see(CARD);
  await app.screenshot("road-payment");
  await app.press(CARD);
  await payAtGateway(app);
  await app.see(`In-Person Consultation Confirmed with ${fullName(doctor)}`, "Paid");
  await app.seeNo("Appointment is being processed");
  await app.screenshot("road-confirmed");
  // An array given to `toMatchObject` has to match in length too, so this also proves that the
  // account has exactly one booking.
  expect(bookings()).toMatchObject([{ state: "confirmed", doctorId: doctor.id, bill: { paid: { online: 2000 } } }]);
  const firstStart = bookings()[0]?.start;

  await app.press("View All Appointments");
  await app.press(new RegExp(doctor.name));
  await app.button("More options").click();
  await app.press("Reschedule Consultation");
  await pickSlot(app, { day: 3, position: 1 });
  // Keeps the first update unanswered for half a second, so the double click's second half lands
  // while it is still pending. One request in the log then means that the second click was
  // dropped.
  sandbox.faults.push({ match: "update_appointment", mode: "delay", ms: 500 });
  await app.button("Proceed").dblclick();
  await app.see(/Rescheduled with/);
  expect(sandbox.requestsTo("update_appointment")).toHaveLength(1);
  expect(bookings()).toMatchObject([{ state: "confirmed", bill: { paid: { online: 2000 } } }]);
  expect(bookings()[0]?.start).not.toBe(firstStart);

  await app.press("View All Appointments");
  await app.press(new RegExp(doctor.name));
  await app.button("More options").click();
  await app.button("Cancel").click();
  // Looked up inside the dialog because the button that opened it is called "Cancel" as well.
  await page.getByRole("alertdialog").getByRole("button", { name: "Cancel" }).click();
  await app.see("Your appointment has been cancelled");
  expect([bookings()[0]?.state, account.wallet]).toEqual(["cancelled", 2300]);

  const [token = "no session"] = account.tokens;
  // `storageState` covers cookies and local storage but not session storage, which has to be read
  // within the page.
  const stored = JSON.stringify([
    await context.storageState(),
    await page.evaluate(() => JSON.stringify(sessionStorage)),
  ]);
  // Shows that the app's saved state was really captured, which gives the token's absence below
  // its meaning.
  expect(stored).toContain("persist:root");
  expect(stored).not.toContain(token);
  expect(await leaks.log()).not.toContain(token);
  expect(leaks.foreign).toEqual([]);
});

test("the booking road can be done by keyboard alone", async ({ app, page, sandbox }) => {
  test.slow();
  // Presses Tab until the control has focus, checking before each press, so a control already
  // focused costs none. After 80 presses the closing assertion reports the failure. It also runs
  // the accessibility check at every stop, once the screen has settled.
  async function tabTo(control: Locator) {
    const target = control.first();
    await expect(target).toBeVisible();
    await app.settled();
    await app.expectAccessible();
    for (let presses = 0; presses < 80; presses++) {
      if (await target.evaluate((element) => element.matches(":focus"))) return;
      await page.keyboard.press("Tab");
    }
    await expect(target).toBeFocused();
  }

  async function enter(control: Locator) {
    await tabTo(control);
    await page.keyboard.press("Enter");
  }

  await app.start();
  await enter(app.button(/Clinic Consultation/));
  await enter(app.button("Skin Specialist"));
  await enter(app.button(new RegExp(DOCTORS.threeClinics.name)));
  await enter(app.button("Clinic Visit"));
  await enter(page.getByRole("dialog").getByRole("button", { name: /Gulmohar/ }));
  await enter(dayChips(app).nth(1));
  await enter(slotChips(app));

  await tabTo(app.field("Phone Number"));
  await page.keyboard.type(ACCOUNTS.smallWallet.phone);
  await enter(app.button("Continue"));
  await tabTo(app.field("Verification code"));
  // Read only after `tabTo` has found the code field, by which time the newest outbox message
  // should hold this sign-in's code.
  await page.keyboard.type(sandbox.world.outbox.at(-1)?.code ?? "");

  await enter(app.button("Proceed"));
  await enter(app.button(new RegExp(CARD)));
  await enter(gateway(app).getByRole("button", { name: /^Pay Rs/ }));
  await app.see(/^In-Person Consultation Confirmed with/, "Paid");
});
