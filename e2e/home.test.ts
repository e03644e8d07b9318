import { ACCOUNTS } from "@sandbox/accounts/seed";
import { SPECIALTY_IDS } from "@sandbox/directory/seed/specialties";

import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";

test("a guest is greeted, sees the services and offers, and must sign in for lab tests", async ({ app, sandbox }) => {
  sandbox.world.home.offersSurgeries = false;
  await app.start();
  await app.see("Hi, User", "Fit by heliva", "Services", "Instant Doctor", "See a specialist");
  await app.seeNo("Scan Meal", "Ongoing Activity");
  await app.screenshot("home-guest");

  await app.press("See a specialist");
  await app.see("Dermatologists in Lahore");
  await app.device({ back: true });

  await app.press("Procedures & Surgeries");
  await app.see("Surgeries are not available in Lahore right now.");

  await app.press("Laboratory Tests");
  await signIn(app);
  await app.seeNo("Services");
  await app.device({ back: true });
  await app.see("Hi, Ayesha");
});

test("a patient's ongoing activity shows on Home and leads to the booking", async ({ app, sandbox }) => {
  sandbox.world.instantQueue.push({
    id: 2,
    accountId: ACCOUNTS.regular.id,
    specialtyId: SPECIALTY_IDS.generalPractice,
  });
  const appointmentTime = /^\d{1,2} [A-Z][a-z]{2} \d{4} \| \d{1,2}:\d\d [AP]M$/;

  await app.start({ as: "regular" });
  await app.see("Hi, Ayesha", "Scan Meal", "6420", "Ongoing Activity", appointmentTime);
  await app.screenshot("home-signed-in");
  await app.scrollBy(600);
  await app.screenshot("home-signed-in-2");
  await app.scrollBy(900);
  await app.screenshot("home-signed-in-3");

  await app.press(appointmentTime);
  await app.see("Consultation Details", "Payment Summary");
  await app.device({ back: true });
  await app.see("Ongoing Activity");
  await expect.poll(() => sandbox.requestsTo("home/cards")).toHaveLength(2);
});
