/*
 * Repeats a round of use many times and checks that memory does not keep growing. One test goes in
 * and out of booking, the other joins and ends video calls, and both pass their round to a shared
 * function that reads the heap after each. The call test also counts the media tracks and
 * repeating timers that remain.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import type { App } from "../e2e/support/App";
import { test } from "../e2e/support/fixtures";
import { watchTimers, watchTracks } from "../e2e/support/leftRunning";
import { probe, record, rest } from "./probe";

/**
 * The round must end where it began, since it is run again on the same page without a restart.
 */
async function recordHeap(app: App, rounds: number, name: string, round: () => Promise<void>) {
  const instruments = await probe(app.page);
  const heaps = [];
  while (heaps.length < rounds) {
    await round();
    await rest(app);
    heaps.push(await instruments.heapMb());
  }

  // The third round is the base, so what the first two load and keep does not count as growth.
  // From 40 MB to 44 MB gives 1.1, within the limit. Fewer than three rounds would give NaN.
  const [third = NaN, last = NaN] = [heaps[2], heaps.at(-1)];
  record(`Heap after ${rounds} ${name}`, {
    value: last / third,
    limit: 1.15,
    unit: "x after 3",
    detail: `${last.toFixed(1)} MB against ${third.toFixed(1)} MB`,
  });
}

test("memory over booking rounds", async ({ app }) => {
  await app.start({ as: "regular" });
  await recordHeap(app, 30, "booking rounds", async () => {
    await app.open("DoctorListing", DERMATOLOGISTS);
    await app.press(fullName(DOCTORS.oneClinic));
    await app.button("Clinic Visit").click();
    await app.see("Select a time");
    // Goes back one screen at a time and waits for a text of the screen beneath, so no press of
    // the back button lands during the one before.
    for (const beneath of ["About", "Female Doctors", "Bookings"]) {
      await app.device({ back: true });
      await app.see(beneath);
    }
  });
});

test("memory over calls", async ({ app, page }) => {
  await app.start({ as: "regular" });
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
  // Both watchers are set up before the first call and read only after the last.
  const liveTracks = await watchTracks(page);
  const runningTimers = await watchTimers(page);

  await recordHeap(app, 20, "calls", async () => {
    await app.open("VideoConsultation", { appointmentId: APPOINTMENTS.videoInWindow });
    await app.button("Join Consultation").click();
    // The running clock shows that the call has started, so each round ends a live call rather
    // than one still connecting.
    await app.see(/^00:\d\d$/);
    await app.button("End the call").click();
    await app.press("End Call");
    await app.see("Consultation Feedback");
    await app.open("BottomTabs");
    await app.see("Bookings");
  });

  record("Media tracks left after the calls", { value: (await liveTracks()).length, limit: 0, unit: "tracks" });
  record("Repeating timers left after the calls", { value: (await runningTimers()).length, limit: 0, unit: "timers" });
});
