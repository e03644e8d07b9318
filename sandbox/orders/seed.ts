/*
 * Builds the sandbox's starting orders, covering the states an order can be in: open, paid,
 * delivered, expired, claimed, denied and unanswered. The ids are fixed so that other code can
 * name an order, while the dates are counted from today so that each order keeps its state
 * whenever the data is built. Every entry goes through seed, which lays the given details over
 * shared defaults.
 */
import { APPOINTMENTS, PATIENTS } from "../appointments/seed";
import { newKey } from "../core/ids";
import { daysFromToday } from "../core/time";
import { HOSPITALS } from "../directory/seed/hospitals";
import { paperFile } from "../files/storedFiles";
import type { Order, OrderLine } from "./order";

/** Ids of the seeded orders. All but the insured ones belong to the regular account. */
export const ORDERS = {
  /** Unpaid, with the code "HLV-2041", valid for a week. */
  labVoucher: 8001,
  /** Paid, sampled at home. It shares its id with an appointment, as orders may. */
  paidLab: APPOINTMENTS.cashVisit,
  expiredLabVoucher: 8002,
  medicineOnItsWay: 8101,
  deliveredMedicine: 8102,
  surgery: 8201,
  /** A bare voucher, without chosen tests. */
  insuredLabVoucher: 8003,
  /** Chosen tests that the plan has paid for, with the code "HLV-4120" and a report. */
  insuredLabOrder: 8004,
  insuredUsedVoucher: 8005,
  insuredUnusedVoucher: 8006,
  /** Expired, and still unanswered. */
  insuredWithoutCode: 8007,
  insuredPrescription: 8103,
} as const;

const HOME = "House 14, Street 6, Gulberg III, Lahore";
const NEEM_LAB = {
  kind: "LAB_ORDER",
  title: "Lab Tests",
  provider: "Neem Diagnostics",
  picture: "logos/lab-1.svg",
} as const;
/**
 * Spreading the first lab keeps kind and title the same for both, so a change there reaches this
 * one too.
 */
const CLEARWATER_LAB = { ...NEEM_LAB, provider: "Clearwater Labs", picture: "logos/lab-2.svg" };
const PHARMACY = {
  kind: "MEDICINE_ORDER",
  title: "Medicine Order",
  provider: "Saffron Pharmacy",
  picture: "logos/pharmacy-1.svg",
  address: HOME,
} as const;

const line = (name: string, price: number, quantity = 1): OrderLine => ({ name, price, quantity });

/**
 * Leaves denied unset, which means the patient has not answered yet. Entries for used or denied
 * vouchers override the flags after spreading this.
 */
const voucher = (visitId: number, code: string, percent: number) => ({ visitId, code, percent, claimed: false });

type Details = Pick<Order, "kind" | "title" | "provider" | "picture"> & Partial<Order>;

/**
 * The days are offsets from today, negative for the past. The details are spread last, so they win
 * over the defaults: an entry that spreads another patient replaces the holder, and one without
 * lines stays empty. Each call makes a new key, so addresses built from keys differ between runs.
 */
const seed = (id: number, placedDay: number, dueDay: number, details: Details): Order => ({
  id,
  key: newKey(),
  ...PATIENTS.holder,
  placedAt: daysFromToday(placedDay, "15:20"),
  dueAt: daysFromToday(dueDay, "16:00"),
  lines: [],
  paidOnline: false,
  ...details,
});

/**
 * Always made out to the insured patient, so it suits that patient's orders.
 */
const paper = (title: string, format: "pdf" | "png") =>
  paperFile({ title, rows: [["Patient", PATIENTS.insured.patientName]] }, format);

/**
 * The due day decides between open and closed: the first voucher is due in 7 days and is open, the
 * one due 26 days ago is expired. The insured lab order costs 1600 + 1400 = 3000 and its plan
 * share is 3000, which leaves nothing for the gateway. Paid orders are simply marked so; no
 * balance is debited here.
 */
export const seedOrders = (): Order[] => [
  seed(ORDERS.labVoucher, -1, 7, {
    ...NEEM_LAB,
    lines: [line("Complete Blood Count", 800), line("Vitamin D", 3200)],
    voucher: voucher(501, "HLV-2041", 20),
  }),
  seed(ORDERS.paidLab, -2, 5, {
    ...CLEARWATER_LAB,
    ...PATIENTS.mother,
    lines: [line("HbA1c", 1900), line("Lipid Profile", 2100)],
    paidOnline: true,
    homeSample: true,
    address: HOME,
  }),
  seed(ORDERS.expiredLabVoucher, -40, -26, {
    ...NEEM_LAB,
    lines: [line("Thyroid Profile", 2800)],
    voucher: voucher(502, "HLV-1187", 15),
  }),
  seed(ORDERS.medicineOnItsWay, -1, 2, {
    ...PHARMACY,
    lines: [line("Paracetamol 500 mg", 45, 3), line("Vitamin D3 Capsules", 620)],
  }),
  seed(ORDERS.deliveredMedicine, -9, -8, { ...PHARMACY, lines: [line("Cetirizine 10 mg", 160, 2)], paidOnline: true }),
  seed(ORDERS.surgery, -5, 18, {
    kind: "SURGERY",
    title: "Cataract Surgery",
    provider: HOSPITALS.large.name,
    picture: "hospitals/1.svg",
    ...PATIENTS.mother,
    lines: [line("Cataract surgery, right eye", 65_000)],
    notes: "Please do not eat for six hours beforehand, and bring someone to take you home.",
  }),
  seed(ORDERS.insuredLabVoucher, -1, 6, { ...NEEM_LAB, ...PATIENTS.insured, voucher: voucher(503, "HLV-3310", 25) }),
  seed(ORDERS.insuredLabOrder, -2, 9, {
    ...CLEARWATER_LAB,
    ...PATIENTS.insured,
    lines: [{ ...line("Liver Function Tests Panel", 1600), listPrice: 2000 }, line("Serum Ferritin", 1400)],
    paidOnline: true,
    prepaid: { from: "plan", amount: 3000 },
    prescriptions: [paper("Lab report", "pdf"), paper("Prescription", "png")],
    voucher: voucher(504, "HLV-4120", 20),
  }),
  seed(ORDERS.insuredUsedVoucher, -30, -16, {
    ...NEEM_LAB,
    ...PATIENTS.insured,
    lines: [line("Fasting Blood Sugar", 450)],
    voucher: { ...voucher(505, "", 10), claimed: true },
  }),
  seed(ORDERS.insuredUnusedVoucher, -50, -36, {
    ...CLEARWATER_LAB,
    ...PATIENTS.insured,
    voucher: { ...voucher(506, "HLV-0952", 15), denied: true },
  }),
  seed(ORDERS.insuredWithoutCode, -20, -6, { ...NEEM_LAB, ...PATIENTS.insured, voucher: voucher(507, "", 0) }),
  seed(ORDERS.insuredPrescription, -14, -13, {
    ...PHARMACY,
    ...PATIENTS.insured,
    prescriptions: [paper("Prescription", "png"), paper("Discharge summary", "pdf")],
  }),
];
