/*
 * Sends links and pushes to the running app and checks that each ends on the right route with its
 * data on show. Two tables say what should lead where, and parameterised tests run through them. A
 * case starts the app as an account or as a guest, delivers the link or push, signs in where
 * needed, and then judges the arrival. The sign-in cases also check the root stack, so that no
 * sign-in screen is left behind.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigationRef } from "@/navigation/NavigationService";
import { LINK_TABLE } from "@/Router/links/linkTable";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { noteJoined, rememberCall } from "@/services/consultations/currentCall";
import { ACCOUNTS, type AccountName, seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { LABS } from "@sandbox/labs/catalogue";

import { press } from "./interact";
import { currentRoute, startApp } from "./openRoute";
import { phone } from "./phone";
import { sandbox } from "./sandbox";

/** The route that opens, a text that shows once it has its data, and the account, if not the regular one. */
type Arrival = [route: string, shows: string | RegExp, as?: AccountName];

const { reviewedVisit, awaitingFeedback, videoInWindow } = APPOINTMENTS;
const doctor = DOCTORS.threeClinics;
/**
 * A pattern finds the name within a longer text, whereas a plain string has to match the whole
 * text.
 */
const doctorsName = new RegExp(doctor.name);
const hospital_id = String(doctor.practices[0]?.hospitalId);

const HOME: Arrival = ["HomeScreen", "Hi, Ayesha"];
/**
 * Leaves the end open, so the doctor's name need not be repeated here.
 */
const ASKS_ABOUT_VISIT = /^Were you able to see Dr/;

/**
 * Shared by all patterns, keyed by param name. A pattern that needs another value for a name gives
 * it in its own entry in LINKS.
 */
const VALUES: Record<string, string | number> = {
  firstParam: "lahore",
  secondParam: "dermatologist",
  speciality: "skin-specialist",
  hospital_id,
  docId: doctor.id,
  receiptId: 41,
  labId: LABS.usual.id,
  categoryId: 2,
  claim_id: 501,
  dishId: 1,
  filter: "",
};

/** For each pattern, where it leads and the values that its params take besides those above. */
const LINKS: Record<string, [Arrival, values?: typeof VALUES]> = {
  "": [HOME],
  home: [HOME],
  hz: [HOME],
  tabs: [HOME],
  "tabs/search": [HOME],
  "tabs/home/:appointmentId": [HOME, { appointmentId: reviewedVisit }],
  appts: [["AppointmentListings", "Video Consultation"]],
  auth: [["CheckPhoneNumber", "Enter your phone number"]],
  "user/completeUserInfo": [["CompleteUserProfile", "Jun 15, 1990"]],
  "user/wallet": [["WalletScreen", "Welcome credit"]],
  "user/referral": [["Referral", /by inviting friends/]],
  "claims/:claim_id/:URL/:attachmentUrl": [["ClaimDetails", "Proof of payment", "insured"]],
  "search/:id": [["SearchScreen", "Skin Specialist"]],
  "pakistan/:firstParam/:secondParam": [["DoctorListing", doctorsName]],
  "pakistan/:firstParam/:secondParam/:thirdParam": [["DoctorListingTwo", doctorsName], { thirdParam: "all" }],
  "pakistan/:city/dr/:specialty/:name/:id": [["DoctorDetail", doctorsName], { id: doctor.id }],
  "dr/:id": [["DoctorDetailTwo", doctorsName], { id: doctor.id }],
  "pakistan/:city/h/:name/:id": [["HospitalDetail", /^Doctors in /], { id: HOSPITALS.large.id }],
  "pakistan/:city/h/:name/:id?/s/:speciality?": [
    ["HospitalDetailTwo", /^Skin Specialists in /],
    { id: HOSPITALS.large.id },
  ],
  "appointment/:hospital_id/:docId": [["Booking", "Select a time"]],
  "appointmentDetail/:appointmentId": [["AppointmentDetail", "Lab report (1)"], { appointmentId: reviewedVisit }],
  "f/appointment_feedback/:apptHash": [["Feedback", ASKS_ABOUT_VISIT]],
  "feedback/:appointmentId": [["FeedbackTwo", ASKS_ABOUT_VISIT], { appointmentId: awaitingFeedback }],
  "call/:name/:video_hash/:info/:imageUri": [["CallScreen", "Incoming online call..."]],
  "ongoing/vc": [["CallScreenActivity", "End Call"]],
  "vc/:appointmentId": [["VideoConsultation", "Join Consultation"], { appointmentId: videoInWindow }],
  select_speciality: [["SelectSpeciality", "Rs. 900"]],
  "patient/medicalRecords/:filter?": [["MedicalRecordListing", "Shared with 1 doctor"]],
  "labs/available": [["AvaiableLabsList", LABS.usual.name]],
  "labs/:labId/tests": [["TestListing", "Lipid Profile"]],
  "payment/lab-booking-payment-receipt/:receiptId": [["PdfViewer", "Download"]],
  healthzone: [["HealthZoneTopics", "Skin Care"]],
  "health-zone/:specialityID/:slug/:ID": [["Blogs", "Trending on heliva"], { specialityID: 1, ID: 9002 }],
  "vlog/:ID": [["Vlogs", "Related videos"], { ID: 9012 }],
  "category/:categoryId": [["CategoryDetail", "Three myths about your skin"]],
  onboarding: [["Onboarding", "Let’s Get Started"]],
  dashboard: [["Dashboard", /meals? logged/]],
  "brand-selection": [["BrandSelection", "Nimbus Ring"]],
  camera: [["Camera", /^(Starting camera…|Camera not available)$/]],
  "meal_detail_screen/:dishId": [["Nutrients", "Detected Ingredients"]],
  "nutrient-detail": [["NutrientDetail", "Total Calories Consumed"]],
  "log-meal": [["LogMeal", "Review Ingredients"]],
  meal_log: [["MealListing", "View Details"]],
};

/**
 * Push data holds only strings, hence the templates around the numeric ids.
 */
const PUSHES: [Record<string, string>, Arrival][] = [
  [{ type: "Listings", url: `${WEB_ADDRESS}/pakistan/lahore/dermatologist` }, ["DoctorListing", doctorsName]],
  [{ type: "Detail", docId: `${doctor.id}` }, ["DoctorDetail", doctorsName]],
  [{ type: "Feedback", appointmentId: `${awaitingFeedback}` }, ["Feedback", ASKS_ABOUT_VISIT]],
  [{ type: "Appointment_Detail", apptId: `${reviewedVisit}` }, ["AppointmentDetail", "Lab report (1)"]],
  [{ type: "View_Appointment_Slots", docId: `${doctor.id}`, hospital_id }, ["Booking", "Select a time"]],
  [{ type: "Medical_Records" }, ["MedicalRecordListing", "Shared with 1 doctor"]],
  [{ type: "claimDetail", claim_id: "501" }, ["ClaimDetails", "Proof of payment", "insured"]],
  [{ type: "Wallet" }, ["WalletScreen", "Welcome credit"]],
];

/**
 * Lists the root routes from the bottom of the stack to the top, so screens nested in the tabs do
 * not appear.
 */
const rootStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Entering the code is the last step, with no button pressed after it. The outbox is read only
 * once the code field has appeared, because arguments are evaluated from left to right, and its
 * last message is the newest code.
 */
async function signIn(account: AccountName = "regular") {
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS[account].phone);
  await press("Continue");
  fireEvent.changeText(await screen.findByLabelText("Verification code"), sandbox.world.outbox.at(-1)?.code);
}

/**
 * Waits for the route before the text, since a text such as a doctor's name could also be on the
 * screen before it.
 */
async function expectArrival([route, shows]: Arrival) {
  await waitFor(() => expect(currentRoute()?.name).toBe(route));
  await screen.findAllByText(shows);
  // A screen can show the expected text and still have a part that failed, so both error messages
  // must be absent.
  expect(screen.queryAllByText(/^(This screen could not be shown\.|We couldn’t load this)$/)).toHaveLength(0);
  // The route is read again because a screen may redirect after it has drawn its data.
  expect(currentRoute()?.name).toBe(route);
}

// Fails both for a link without a case and for a case whose link is gone. Sorting makes the order
// of the two tables irrelevant.
test("every link has a case", () => expect(Object.keys(LINKS).sort()).toEqual(Object.keys(LINK_TABLE).sort()));

function addressOf(pattern: string) {
  // Looked up on each call, because the hash comes from the sandbox's current world and cannot
  // stand in the constant table.
  const apptHash = sandbox.world.appointments.find(({ id }) => id === awaitingFeedback)?.key ?? "";
  // Later entries win, so a pattern's own values override the shared ones.
  const values: typeof VALUES = { ...VALUES, apptHash, ...LINKS[pattern]?.[1] };
  // The expression also takes the "?" of an optional param. A name without a value becomes "any":
  // "claims/:claim_id/:URL/:attachmentUrl" gives "claims/501/any/any", and "category/:categoryId"
  // gives "category/2".
  return `${WEB_ADDRESS}/${pattern.replace(/:(\w+)\??/g, (_, name: string) => String(values[name] ?? "any"))}`;
}

test.each(Object.entries(LINKS))("the link '%s' ends on a working screen", async (pattern, [arrival]) => {
  await startApp({ as: arrival[2] ?? "regular" });
  // This link leads to a call only if one is remembered and joined. Both steps are needed: a later
  // test shows that a call merely remembered leaves the patient on the home screen.
  if (pattern === "ongoing/vc") {
    await rememberCall({ appointment_id: `${videoInWindow}` });
    await noteJoined();
  }
  await phone.receive({ link: addressOf(pattern) });
  await expectArrival(arrival);
});

test.each([
  "vc/:appointmentId",
  "user/wallet",
  "feedback/:appointmentId",
  "claims/:claim_id/:URL/:attachmentUrl",
  "patient/medicalRecords/:filter?",
])("a guest who follows '%s' signs in, and continues there", async (pattern) => {
  // Every pattern listed above is in LINKS. The fallback is there for the type, as an index lookup
  // may give undefined.
  const [arrival] = LINKS[pattern] ?? [HOME];
  // Without an account the app starts as a guest.
  await startApp();
  await phone.receive({ link: addressOf(pattern) });
  await signIn(arrival[2]);
  await expectArrival(arrival);
  // An index above 0 means the screen lies on top of the tabs, so going back must lead to them. At
  // 0 the tabs are already the only root route, and a press would leave the place being checked.
  if (navigationRef.getRootState()?.index) phone.pressBack();
  expect(rootStack()).toEqual(["BottomTabs"]);
});

test("a guest whom a push finds at sign-in signs in once, and continues where it leads", async () => {
  await startApp();
  await phone.receive({ link: `${WEB_ADDRESS}/auth` });
  await phone.receive({ push: { data: { type: "Wallet" } }, state: "opened" });
  // The link and the push each add a sign-in screen. Waiting for both makes sure that the single
  // sign-in below has two to clear away.
  await waitFor(() => expect(rootStack()).toEqual(["BottomTabs", "Auth", "Auth"]));
  await signIn();
  await expectArrival(["WalletScreen", "Welcome credit"]);
  expect(rootStack()).toEqual(["BottomTabs", "WalletScreen"]);
});

test.each(PUSHES.filter(([{ type }]) => type === "Feedback" || type === "Appointment_Detail"))(
  "a patient whose session has ended when they tap the push %j signs in, and continues where it leads",
  async (data, arrival) => {
    await startApp({ as: "regular" });
    // Removes the tokens in the sandbox only, after the app has started signed in. The app
    // therefore finds out that its session has ended when it follows the push.
    seededAccount(sandbox.world.accounts, "regular").tokens = [];
    await phone.receive({ push: { data }, state: "opened" });
    await signIn();
    await expectArrival(arrival);
    // The target lies directly on the tabs, with no sign-in screen or second copy of the target
    // between them.
    expect(rootStack()).toEqual(["BottomTabs", arrival[0]]);
  },
);

test("a link starts no call that the patient has not joined", async () => {
  await startApp({ as: "regular" });
  // noteJoined is left out on purpose: that is the one difference from the link case that does
  // open the call.
  await rememberCall({ appointment_id: `${videoInWindow}` });
  await phone.receive({ link: `${WEB_ADDRESS}/ongoing/vc?appointmentId=${videoInWindow}` });
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  // The route alone would not show that a call had been requested in the background.
  expect(sandbox.requestsTo("call_user")).toEqual([]);
});

test("a page of the web site that the app has no screen for opens in the browser", async () => {
  await startApp();
  await phone.receive({ link: `${WEB_ADDRESS}/terms-of-use` });
  // Compares the whole list, so a second opening of the same address would fail too.
  expect(phone.opened).toEqual([`${WEB_ADDRESS}/terms-of-use`]);
});

// Covers the same pushes for a patient who is signed in, with the account taken from the arrival
// where it names one.
test.each(PUSHES)("a tap on the push %j ends on a working screen", async (data, arrival) => {
  await startApp({ as: arrival[2] ?? "regular" });
  await phone.receive({ push: { data }, state: "opened" });
  await expectArrival(arrival);
});
