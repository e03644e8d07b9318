/*
 * Supplies the test details that fill in the gateway's form and keeps the list of methods that
 * accounts have used. The list is shared by all accounts and ordered with the latest first, which
 * is what the recent-method lookup relies on.
 */
import type { PaymentMethodKey } from "@/model/payment";

import { ACCOUNTS } from "../accounts/seed";
import { nextId } from "../core/ids";

/** What the gateway's form is filled in with. */
export interface Instrument {
  method: PaymentMethodKey;
  brand: string;
  /** Masked. */
  number: string;
}

export interface SavedMethod extends Instrument {
  id: number;
  accountId: number;
}

const TEST_CARD: Instrument = { method: "CREDIT_CARD", brand: "Visa", number: "•••• •••• •••• 4242" };

const TEST_INSTRUMENTS: Instrument[] = [
  TEST_CARD,
  { method: "JAZZ_CASH", brand: "JazzCash", number: "0300 ••• •001" },
  { method: "EASY_PAISA", brand: "Easy Paisa", number: "0345 ••• •001" },
  { method: "BANK_TRANSFER", brand: "Bank Transfer", number: "PK00 TEST •••• 7788" },
];

/**
 * A method with no test entry, such as CASH, falls back to the test card.
 */
export const testInstrument = (method: PaymentMethodKey) =>
  TEST_INSTRUMENTS.find((instrument) => instrument.method === method) ?? TEST_CARD;

/** The list with a card or mobile wallet put first, as the one used last. */
export function withLastUsed(saved: SavedMethod[], accountId: number, instrument: Instrument): SavedMethod[] {
  // Bank transfers are not remembered, so the same array comes back.
  if (instrument.method === "BANK_TRANSFER") return saved;
  const known = saved.find((entry) => entry.accountId === accountId && entry.number === instrument.number);
  // A known entry moves to the front with its id unchanged; otherwise a new one is added with the
  // next id. With the seeded list, paying by JazzCash turns ids 1, 2 into 2, 1.
  return [known ?? { ...instrument, id: nextId(saved), accountId }, ...saved.filter((entry) => entry !== known)];
}

export const seedSavedMethods = (): SavedMethod[] => [
  { id: 1, accountId: ACCOUNTS.regular.id, method: "CREDIT_CARD", brand: "Master Card", number: "•••• •••• •••• 5100" },
  { id: 2, accountId: ACCOUNTS.regular.id, ...testInstrument("JAZZ_CASH") },
];
