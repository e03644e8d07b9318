/*
 * Uses the app as one account, leaves unfinished work everywhere, then signs in as another and
 * searches for remains of the first. AREAS and DRAFTS are both walked twice: the first pass plants
 * traces, the second looks for them. The traces are plain texts, namely tokens, the phone number,
 * patients' names and a marker typed into the drafts. They are sought in the drawn page, the later
 * requests, the storage, the console and the device's record.
 */
import { patientsOf } from "@sandbox/accounts/account";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { roomTokenOf } from "@sandbox/consultations/consultation";
import { healthCredentials } from "@sandbox/fitness/member";
import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import type { App } from "./support/App";
import { appointmentIn } from "./support/appointments";
import { openFromDrawer } from "./support/drawer";
import { photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { dumpStorage } from "./support/phoneStorage";
import { signIn } from "./support/signIn";

/** Every screen that the first account can open without being handed anything. */
const AREAS = ALL_SCREENS.filter(({ as, params, state, loads }) => as === "regular" && loads && !params && !state);

/** In everything that the first user types or attaches. */
const PRIVATE = "Confidential";

/** The places where a user leaves something unfinished. The last needs a health plan. */
const DRAFTS: Record<string, { open: (app: App) => Promise<void>; write: (app: App) => Promise<void> }> = {
  "a record's page": {
    async open(app) {
      await app.open("UploadRecord", { appointmentId: APPOINTMENTS.videoInWindow });
      await app.see("No files selected yet");
    },
    async write(app) {
      await app.button("Add files").click();
      // The marker becomes the file's name, so the attachment can be recognised later by
      // "Confidential.png".
      await pickFiles(app.page, () => app.press("Upload from Gallery"), photo(PRIVATE));
      await expect(app.button(`Remove ${PRIVATE}.png`)).toBeVisible();
    },
  },
  "the order form": {
    // Runs for both accounts, so it fills the cart itself and does not lean on what an earlier
    // visit left there.
    async open(app) {
      await app.open("MedicineListing", { pharmacyId: 1 });
      await app.button("Add to Cart, Paracetamol 500 mg").click();
      await app.open("MedicineCart");
      await app.press("Proceed to Checkout");
      await app.see("Pay Online Now");
    },
    write: (app) => app.field("Home Address*").fill(`${PRIVATE} Street`),
  },
  "the chat": {
    async open(app) {
      await app.open("DurAdez", { screen: "RuviChat", initial: false });
      await app.see("Just ask me anything!");
    },
    async write(app) {
      await app.field("Ask Ruvi...").fill(`${PRIVATE}: what should I eat?`);
      await app.button("Send message").click();
      // Waits for the answer, so that the conversation holds a sent message and not just typed
      // text.
      await app.see("A good plate");
    },
  },
  "a claim": {
    async open(app) {
      await app.open("ClaimManagement");
      await app.see("Select claim category");
    },
    async write(app) {
      await app.field("Patient Name (as per CNIC)*").fill(`${PRIVATE} Patient`);
      await app.press("Select claim category");
      await app.press("Lab Tests Bill");
      await app.field("Lab name").fill(`${PRIVATE} Lab`);
      await app.field("Lab Test Bill").fill("1800");
      // Saving moves the claim to its next step, which leaves it half done with the marker in two
      // fields.
      await app.press("Save and Continue");
      await app.see("Upload Prescription");
    },
  },
};

async function goHome(app: App) {
  await app.open("BottomTabs", { screen: "Home" });
  await app.settled();
}

async function holdCall(app: App) {
  await app.open("VideoConsultation", { appointmentId: APPOINTMENTS.videoInWindow });
  await app.press("Join Consultation");
  // Matches a clock in its first minute, such as 00:07, so the call is really running before it is
  // ended.
  await app.see(/^00:\d\d$/);
  await app.button("End the call").click();
  await app.press("End Call");
  await app.see("Consultation Feedback");
}

test("nothing of one account shows, is sent or stays once another has signed in", async ({ app, page, sandbox }) => {
  // Triples the time limit, since the areas and drafts are gone through once per account.
  test.slow();
  const { world } = sandbox;
  const first = seededAccount(world.accounts, "regular");
  const logged: string[] = [];
  const origins = new Set<string>();
  page.on("console", (message) => logged.push(message.text()));
  // Inline addresses such as data: or blob: are passed over. The set keeps one entry per origin,
  // however many requests went there.
  page.on("request", (request) => request.url().startsWith("http") && origins.add(new URL(request.url()).origin));

  await app.start({ as: "regular" });
  // Granted beforehand, so that no screen stops at a permission question.
  for (const permission of ["location", "camera", "microphone", "storage"])
    await app.device({ permission, answer: "granted" });
  for (const area of AREAS) {
    await app.openScreen(area);
    await app.see(area.shows);
    await goHome(app);
  }
  await holdCall(app);
  await app.open("SetLocation");
  // A city other than the default Lahore. It is kept out of the traces, because it is expected to
  // outlive the log-out.
  await app.press("Karachi");
  for (const [name, { open, write }] of Object.entries(DRAFTS)) {
    // The claim needs a health plan, so the first account borrows one here. The areas above were
    // visited without it.
    if (name === "a claim") first.plans = seededAccount(world.accounts, "insured").plans;
    await goHome(app);
    await open(app);
    await write(app);
  }
  await goHome(app);

  // Gathered before the second sign-in, so these belong to the first session. A token header wins;
  // otherwise "Bearer abc" yields "abc". A request with neither gives an empty list, which flatMap
  // drops.
  const tokens = [
    ...new Set(sandbox.requests.flatMap(({ headers }) => headers.token || headers.authorization?.split(" ")[1] || [])),
    roomTokenOf(appointmentIn(sandbox, APPOINTMENTS.videoInWindow)),
    ...world.fitness.members.slice(0, 1).map((member) => healthCredentials(member).service_provider_signature),
  ];
  const traces = [...tokens, first.phone, ...patientsOf(first).map(({ name }) => name), PRIVATE];
  // Returns the texts that were found, so that a failed check names them. The search runs over
  // JSON, so a text with quotes or backslashes would be escaped there and not match.
  const foundIn = (held: unknown, texts = traces) => texts.filter((text) => JSON.stringify(held).includes(text));
  // Done while the first account is still signed in: even its own data may not lie readable in
  // localStorage.
  expect(foundIn(await page.evaluate(() => Object.entries(localStorage))), "stored in the clear").toEqual([]);

  await openFromDrawer(app, "Log Out");
  // Looked up inside the dialog, as the drawer's row has the same name.
  await page.getByRole("dialog").getByRole("button", { name: "Log Out" }).click();
  await app.see("Hi, User");
  await app.button("Menu").click();
  // Marks where the second account's requests begin. The slice from here on leaves out what the
  // first account rightly sent.
  const earlier = sandbox.requests.length;
  await signIn(app, "insured");

  async function expectNoTrace(where: string) {
    await app.settled();
    // Takes the whole markup, covered screens and attributes included, which app.see would miss.
    // Example placeholders such as placeholder="e.g. Ali" are cut out, so that the app's own
    // sample text does not count as a trace.
    const drawn = (await page.locator("body").innerHTML()).replace(/placeholder="e\.g\. .*?"/g, "");
    expect(foundIn(drawn), where).toEqual([]);
    await goHome(app);
  }
  for (const area of AREAS) {
    await app.openScreen(area);
    await expectNoTrace(titleOf(area));
  }
  // Here the drafts are opened but not written to, so a marker that turns up can only come from
  // the first account.
  for (const [name, { open }] of Object.entries(DRAFTS)) {
    await open(app);
    await expectNoTrace(name);
  }

  expect(foundIn(sandbox.requests.slice(earlier), [...traces, "Karachi"]), "only the city is sent").toEqual([
    "Karachi",
  ]);
  expect(foundIn(await dumpStorage(page)), "stored").toEqual([]);
  // Looks for tokens alone; names and the phone number are not part of this check.
  expect(foundIn([logged, world.device.record], tokens), "logged, notified or reported").toEqual([]);
  // Covers both sessions, as the listener was attached before the first start.
  expect([...origins]).toEqual([app.origin]);
});
