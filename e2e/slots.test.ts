/*
 * Books appointments through two calendars, the general one and the one for insured patients, with
 * doctors picked for their timetables. The tests that go on to checkout read the date from the
 * calendar first and then expect it there, so they don't depend on the day they run. Booking is
 * repeated in two time zones, as slots are shown in the phone's own time. Other tests cover days
 * off, links, guests and failing requests.
 */
import { daysFromToday, inPakistan } from "@sandbox/core/time";
import { fullName } from "@sandbox/directory/doctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";
import { dayChips, openSlots, pickDay, pickSlot, slotChips } from "./support/slots";

const { discounted, dayOffAndNights, noSlots, oneClinic, onlineOnly, threeClinics } = DOCTORS;

/**
 * Both conditions must hold for the same element, so other tabs on the page are not mistaken for a
 * day.
 */
const selectedDay = (app: App) => dayChips(app).and(app.page.getByRole("tab", { selected: true }));

/**
 * Finds the text made of digits alone, which leaves out the weekday on the same chip.
 */
const dayNumber = (app: App, position: number) => dayChips(app).nth(position).getByText(/^\d+$/).innerText();

const firstSunday = (app: App) => dayChips(app).filter({ hasText: "Sun" }).first();

/**
 * Drags 280 pixels to the left, in steps, so that the calendar can follow the movement.
 */
async function swipeToNextDay({ page }: App) {
  await page.mouse.move(340, 480);
  await page.mouse.down();
  await page.mouse.move(60, 480, { steps: 8 });
  await page.mouse.up();
}

// The clinics' last slot is at 7:30 pm in Pakistan. Neither zone has daylight saving.
for (const [timezoneId, lastSlot] of [
  ["Asia/Karachi", "7:30"],
  ["Asia/Riyadh", "5:30"],
] as const) {
  // Pakistan is two hours ahead of Riyadh, so the same slot reads 7:30 in the first zone and 5:30
  // in the second.
  test.describe(timezoneId, () => {
    test.use({ timezoneId });
    test.beforeEach(({ sandbox }) => {
      // Empties the world's own array, so that no seeded booking can occupy the last slot that the
      // tests expect to be free.
      sandbox.world.appointments.length = 0;
    });

    test("the calendar opens on its first slot, and hands another day's evening slot to checkout", async ({ app }) => {
      await app.start({ as: "regular" });
      await openSlots(app, discounted);
      await app.see("Clinic Visit", fullName(discounted), "Select a day", "Select a time");
      await expect(dayChips(app).first()).toHaveAttribute("aria-selected", "true");
      await expect(slotChips(app).first()).toHaveAttribute("aria-pressed", "true");

      await swipeToNextDay(app);
      await expect(dayChips(app).nth(1)).toHaveAttribute("aria-selected", "true");
      await app.screenshot("calendar");

      // Must be read before the slot is picked, because picking it leaves the calendar.
      const day = await dayNumber(app, 2);
      // Position -1 counts from the end, so this is the evening's last slot.
      expect(await pickSlot(app, { day: 2, group: "Evening Slots", position: -1 })).toBe(`${lastSlot} pm`);
      await app.see(
        "Consultation Confirmation",
        `Book Clinic Consultation with ${fullName(discounted)}`,
        new RegExp(`^${day} .* ${lastSlot} pm$`),
      );
    });

    test("an insured patient changes the clinic and picks a time", async ({ app }) => {
      const { joharTown } = HOSPITALS;
      await app.start({ as: "insured" });
      await openSlots(app, threeClinics);
      await app.see("Select a Time Slot");
      // The zone's city goes into the name, "insured-Karachi" for one, so the second run does not
      // overwrite the first one's picture.
      await app.screenshot(`insured-${timezoneId.split("/")[1]}`);

      await app.press("Change");
      await app.see("Pick the appointment location");
      await app.screenshot("insured-change");
      await app.press(joharTown.name);
      await app.see(`${joharTown.name} (${joharTown.locality})`);

      // No day is handed to pickSlot below, so the booking is expected on the day already open,
      // the second chip.
      const day = await dayNumber(app, 1);
      // This calendar writes the time with a leading zero and capitals: "07:30 PM" where the other
      // has "7:30 pm".
      expect(await pickSlot(app, { group: "Evening Slots", position: -1 })).toBe(`0${lastSlot} PM`);
      await app.seeNo("Select a Time Slot");
      await app.see("Confirm Booking", joharTown.name, new RegExp(` ${day}, 0${lastSlot} PM$`));
      await app.screenshot("insured-checkout");
    });
  });
}

test("a day off leads to the next free day, and a far day loads on demand", async ({ app, sandbox }) => {
  await app.start();
  await openSlots(app, dayOffAndNights);
  await firstSunday(app).click();
  await app.see("No slots available");
  await expect(app.button("Book Clinic Visit")).toBeDisabled();
  await app.screenshot("calendar-day-off");

  await app.press(/^Next Available Slot /);
  // The doctor is off on Sunday, so the next free day is the Monday after it.
  await expect(selectedDay(app)).toContainText("Mon");
  await app.see("Evening Slots");

  // Counted just before the far day is chosen, so that earlier loading does not blur the result.
  const requests = sandbox.requestsTo("time_slots").length;
  await dayChips(app).filter({ hasText: "Wed" }).last().click();
  // Waiting for the slots also makes sure that the request has been made before it is counted.
  await expect(slotChips(app)).toHaveCount(6);
  expect(sandbox.requestsTo("time_slots")).toHaveLength(requests + 1);
});

test("the insured screen shows night slots, days off and the booking's terms", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await openSlots(app, dayOffAndNights);
  await app.see("Night Slots");
  await firstSunday(app).click();
  await app.see("No free time slots available for selected date");
  await expect(app.button("Confirm Booking")).toBeDisabled();
  await app.screenshot("insured-day-off");
  // The second tap falls where the free day's slots have come.
  await doubleTap(app.button(/^Next available day /), 250);
  await expect(app.button("Confirm Booking")).toBeEnabled();
  // Picking a slot would have taken this title away, so the second tap has not booked anything.
  await app.see("Select a Time Slot");

  await openSlots(app, onlineOnly);
  await app.see("Important info about your video consultation");
  await app.screenshot("insured-online");

  await app.open("AppointmentBookingInsuredScreen", { docId: discounted.id, hospital_id: HOSPITALS.joharTown.id });
  await app.see("Discount information");
  await app.screenshot("insured-terms");
  await app.press("Terms and conditions");
  await expect
    .poll(() => JSON.stringify(sandbox.world.device.record.opened))
    .toContain("/payments-terms-and-conditions");
});

test("a link opens a doctor's slots, less one that was booked meanwhile", async ({ app, sandbox }) => {
  // The booking takes 5:00 to 5:30 pm on the third day from now, so the first evening slot left
  // over must be 5:30.
  const start = daysFromToday(3, "17:00");
  const [seeded] = sandbox.world.appointments;
  if (!seeded) throw new Error("The sandbox has no appointment to copy.");
  // The copied values come first, so that the new id, doctor and time replace them. It is added
  // before the start, so the calendar's first request already meets it.
  sandbox.world.appointments.push({ ...seeded, id: 1, doctorId: oneClinic.id, start, minutes: 30, state: "confirmed" });

  // The clinic's id comes first in this link, then the doctor's.
  await app.start({ link: `appointment/${HOSPITALS.large.id}/${oneClinic.id}` });
  await app.see(fullName(oneClinic), HOSPITALS.large.name);
  // The chip is found by its date in Pakistan, written like "Mon 3 June".
  await app.page.getByRole("tab", { name: inPakistan(start).format("ddd D MMMM") }).click();
  await expect(slotChips(app, "Evening Slots").first()).toHaveText("5:30 pm");
});

test("a guest signs in on the way to checkout, and keeps the slot", async ({ app }) => {
  await app.start();
  await openSlots(app, onlineOnly);
  await app.see("Online Consultation", "Online Fee");
  await pickDay(app, 1);
  // The day and time are noted before the sign-in, to prove that checkout still has the same slot
  // afterwards.
  const day = await dayNumber(app, 1);
  const time = await slotChips(app).first().innerText();
  await app.scrollBy(2000);
  await app.see("Important info about online consultation");
  await app.screenshot("calendar-online");
  await app.press("Book Online Consultation");
  await signIn(app);
  await app.see(
    "Consultation Confirmation",
    `Book Online Consultation with ${fullName(onlineOnly)}`,
    new RegExp(`^${day} .* ${time}$`),
  );
});

test("the calendar says when it has no slots, and when it could not get them", async ({ app, sandbox }) => {
  const params = { docId: noSlots.id, hospital_id: HOSPITALS.joharTown.id };
  // The error is used up by the first request; the delay then holds the retry for 1.5 seconds.
  // While a delay is listed, app.press and app.start don't wait for the page to become still,
  // which is what lets the loading picture below be taken in time.
  sandbox.faults.push(
    { match: "time_slots", mode: "http-500", times: 1 },
    { match: "time_slots", mode: "delay", ms: 1500 },
  );
  await app.start();
  await app.open("Booking", params);
  await app.see("The server ran into a problem.");
  await app.screenshot("calendar-failed");

  await app.press("Try again");
  await app.screenshot("calendar-loading");
  // This answer is a success with nothing in it, and it must read differently from the failure
  // above.
  await app.see("No slots available");
  await app.settled();
  await app.screenshot("calendar-empty");
});
