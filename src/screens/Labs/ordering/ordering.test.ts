/*
 * Compares the ordering helpers with what the sandbox records, so that a price or a field worked
 * out in the app is held against the resulting order. The first test takes a cart from the listing
 * or the search through the bill and on to a booking. The rest cover the rules around it: whose
 * phone is used, how prices and ages are read, which files fit, what counts as a cap and how a
 * patient is corrected. Tables are used where many inputs share one rule.
 */
import { Refusal } from "@/api/core/failures";
import { labBooking } from "@/api/labOrders";
import { getAllLabTest, getLabtestBundles, labTestSearch } from "@/api/labs";
import { type PaymentType, asBundleItem, isBundle } from "@/model/lab";
import { isPriced, resolveTestPrice } from "@/model/labPrices";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { fetchPatients } from "@/widgets/person/usePatients";
import type { PickedFile } from "@platform/pickers/types";
import { type AccountName, seededAccount } from "@sandbox/accounts/seed";
import { LABS } from "@sandbox/labs/catalogue";
import { onlineShareOf } from "@sandbox/orders/order";
import { fieldsSentTo } from "@test/interact";
import { sandbox, sessionOf } from "@test/sandbox";

import { mapPatientToFormValues, phoneProblem, saveLabPatient } from "../preference/patientForm";
import { itemsOfHits } from "../tests/searchHits";
import { balanceAt, buildPaymentSummary, idsOf } from "./bill";
import { extractOrderLimitInfo } from "./orderCap";
import { toAgeYears, visitOf } from "./patientFacts";
import { MAX_PRESCRIPTION_FILE_SIZE, addPickedFiles } from "./prescriptions";

/**
 * The order of the entries matters: it fills both the placeholders in the test's title and the
 * arguments of its callback.
 */
type Row = [
  account: AccountName,
  lab: keyof typeof LABS,
  paymentType: PaymentType,
  useWallet: boolean,
  from: "list" | "search",
];

test.each<Row>([
  ["regular", "usual", "CASH", false, "list"],
  ["regular", "usual", "CASH", false, "search"],
  ["regular", "usual", "ONLINE", false, "search"],
  ["regular", "partner", "ONLINE", true, "list"],
  ["smallWallet", "prepaid", "ONLINE", true, "search"],
  ["insured", "prepaid", "ONLINE", true, "list"],
  ["insured", "usual", "ONLINE", true, "list"],
])(
  "the amount shown is the amount charged: %s, %s lab, %s, balance %s, from the %s",
  async (account, name, paymentType, useWallet, from) => {
    const user = sessionOf(account);
    const labId = LABS[name].id;
    const { lab = null, tests: listed = [] } = (await getAllLabTest(labId, 1, user.token, 1)) ?? {};
    const search = { text: "", limit: 8, page: 1, cityName: "Lahore", labId, labName: lab?.name };
    // Search hits and listed tests arrive in different shapes and are priced from different
    // records, so both have to lead to the same charge. The listing adds one bundle to at most
    // five tests, which brings both kinds of price into one cart.
    const items =
      from === "search"
        ? itemsOfHits(await labTestSearch(search, user.token))
        : [...listed.slice(0, 5), ...(await getLabtestBundles(user.token, 1, labId, 1)).slice(0, 1).map(asBundleItem)];
    // The bill and the booking take tests and bundles apart, as the two are priced and identified
    // differently.
    const cart = { tests: items.filter((item) => !isBundle(item)), bundles: items.filter(isBundle) };
    // A balance of 0 gives the bill of someone who leaves the balance unused, so walletDeduction
    // is 0 as well.
    const shown = buildPaymentSummary(cart, useWallet ? balanceAt(lab, user) : 0, paymentType);

    // The fallback id only satisfies the type when the account has no patients.
    const [patient = { patient_id: 0 }] = await fetchPatients(user);
    const visit = await visitOf(patient, "LAB_VISIT", { id: 1, name: "Lahore", type: "city" });
    const { orderId, isPaid } = await labBooking(user.token, {
      ...visit,
      ...idsOf(cart),
      labId,
      paymentType,
      useWallet,
    });

    // Only the order just booked is looked at, as the sandbox may hold others. An order with
    // nothing prepaid counts as 0.
    const charged = sandbox.world.orders
      .filter(({ id }) => id === orderId)
      .map((order) => [onlineShareOf(order), order.prepaid?.amount ?? 0]);
    // Expecting a list with a single pair also proves that the booking made exactly one order.
    expect(charged).toEqual([[shown.total, shown.walletDeduction]]);
    // An order counts as paid at once only when the balance covers all of it and nothing remains.
    expect(isPaid).toBe(shown.total === 0);
  },
);

// The child has no number of his own, so visitOf has to fall back on that of the signed-in user,
// who is therefore put in the store first.
test("tests for a child without a phone are ordered under the account's number", async () => {
  const user = sessionOf("regular");
  store.dispatch(setUser(user));
  const patient = (await fetchPatients(user)).find(({ name }) => name === "Hamza Khan") ?? { patient_id: 0 };
  const visit = await visitOf(patient, "HOME_SAMPLE", { id: 1, name: "Lahore", type: "city" });
  const order = { ...visit, tests: [2], testBundles: [], labId: LABS.usual.id, useWallet: false };
  await labBooking(user.token, { ...order, paymentType: "CASH" });
  // Form fields are sent as text, hence "102" and "9" where the order holds numbers.
  expect(fieldsSentTo("lab-booking")).toMatchObject([{ patient_id: "102", age: "9", number: user.phone }]);
});

// An online price of 0 means that there is no online discount, so the test with a list price of
// 1000 costs 800 in cash but 1000 online. Without a list price to fall back on, the online price
// is undefined. A list price of 0 is still a price, unlike a missing one.
test.each([
  [{ test_price: "1,250" }, 1250, 1250],
  [{ test_price: 1000, discounted_price: 800 }, 800, 800],
  [{ test_price: 1000, discounted_price: 800, online_discounted_price: 0 }, 800, 1000],
  [{ discounted_price: "Rs. 800" }, 800, 800],
  [{ discounted_price: 800, online_discounted_price: 0 }, 800, undefined],
  [{ test_price: 0 }, 0, 0],
  [{}, undefined, undefined],
])("a test priced %j costs %p in cash and %p online", (test, cash, online) => {
  expect([resolveTestPrice(test)?.discounted, resolveTestPrice(test, "ONLINE")?.discounted]).toEqual([cash, online]);
  // A test counts as priced only if both ways of paying give a figure, so the row with 800 in cash
  // and nothing online does not.
  expect(isPriced(test)).toBe(cash !== undefined && online !== undefined);
});

test("a search that finds nothing may answer null", () => {
  expect(itemsOfHits({ tests: null, testBundles: null })).toEqual([]);
});

test("a pick keeps what fits, and says why the rest was left out", () => {
  // By default a file is tiny and has no type, so its name alone decides whether it is accepted.
  const file = (name: string, size = 1, type = "") => ({ uri: name, name, type, size });
  const limit = MAX_PRESCRIPTION_FILE_SIZE;
  const outcome = (held: number, ...picked: PickedFile[]) => {
    const { files, error } = addPickedFiles(
      Array.from({ length: held }, () => file("held.pdf")),
      picked,
    );
    return [files.length, error];
  };

  // A file of exactly the limit still fits, the ending is read in either case, and a name without
  // an ending passes on its image type.
  expect(outcome(0, file("a.PDF", limit), file("b", 1, "image/heic"))).toEqual([2, undefined]);
  // Four held files leave room for one of the two picked, so the total stops at five and the
  // message tells of the other.
  expect(outcome(4, file("a.png"), file("b.png"))).toEqual([5, "Max 5 files"]);
  // One byte over the limit drops that file alone; the one picked with it is kept.
  expect(outcome(0, file("a.png", limit + 1), file("b.png"))).toEqual([1, "Max file size is 5 MB"]);
  expect(outcome(0, file("notes.txt"))).toEqual([0, "Only PDF, JPG, JPEG, PNG, WEBP files are supported"]);
});

// The lab's name may stand in the message itself or in the one under data, in any mix of capitals,
// and a missing status does not rule out a cap. A status of true does, even if the message names
// the lab, since that reply is a success.
test.each([
  [{ status: false, message: "Limit at DAZIZIDA" }, true],
  [{ data: { message: "dazizida says no" } }, true],
  [{ status: true, message: "Booked at Dazizida" }, false],
  [{ status: false, message: "No slots" }, false],
])("the reply %j is a cap: %s", (body, isCap) => {
  expect(extractOrderLimitInfo(new Refusal(body)) !== undefined).toBe(isCap);
});

// A plain number is taken as the age, and 0 and 250 fall outside the accepted range. A birth date
// counts whole years: born on 15 June 1990 gives 35 on the day itself, while born a day later
// still gives 34. A date in the future gives no age.
test.each([
  ["35", 35],
  [0, undefined],
  [250, undefined],
  ["1990-6-15", 35],
  ["1990-06-16", 34],
  ["1990-07-01", 34],
  ["2025-06-16", undefined],
  ["", undefined],
])("on 15 June 2025, %j is an age of %j", (value, years) => {
  // Months count from 0, so 5 is June. The clock is fixed because the expected ages hold for that
  // day only.
  jest.useFakeTimers({ now: new Date(2025, 5, 15, 9) });
  const age = toAgeYears(value);
  // The real clock comes back before the check, so a failed expectation cannot leave the fake one
  // running for later tests.
  jest.useRealTimers();
  expect(age).toBe(years);
});

test("correcting a patient leaves a foreign number as it was stored, and reads a day-first birthday", async () => {
  const user = sessionOf("regular");
  const patient = {
    patient_id: 101,
    name: "Nasreen",
    relationship: "Mother",
    gender: "Female",
    dob: "03-02-1962",
    patient_phone: "+33612345678",
  };
  const { name, dob, patient_phone: phone } = patient;
  // The sandbox's relative is given the same details as the patient, under its own field name for
  // the phone, so that saving starts from a matching record.
  Object.assign(seededAccount(sandbox.world.accounts, "regular").family[0] ?? {}, { name, dob, phone });
  const subject = { mode: "member", patient } as const;
  const stored = mapPatientToFormValues(patient, user);
  // Only the name differs from what is stored, which leaves the foreign number as an untouched
  // field.
  const person = { ...stored, name: "Nasreen Bibi" };

  // A stored number passes as long as it is unchanged, even though it is foreign. Once edited, as
  // to "61234" below, it has to be valid.
  expect(phoneProblem(person, stored, subject)).toBeUndefined();
  expect(phoneProblem({ ...person, number: "61234" }, stored, subject)).toBe("Please enter a valid phone number");
  await saveLabPatient(person, subject, user);
  // The birthday 03-02-1962 comes back as 3 February, year first, and the id comes back as text.
  // The phone must be the same as before, with its country code.
  expect(await fetchPatients(user)).toContainEqual(
    expect.objectContaining({ ...patient, patient_id: "101", dob: "1962-02-03", name: person.name }),
  );
});
