/*
 * Builds the accounts that the sandbox starts with and finds them again by name. `ACCOUNTS` fixes
 * the id and phone of each, `seedAccounts` adds the details, and `seededAccount` looks one up by
 * its id in the list it is given.
 */
import dayjs from "dayjs";

import { DOCTORS } from "../directory/seed/namedDoctors";
import { newAccount, type Account } from "./account";

/** The seeded accounts, all +92. Any other number signs up. */
export const ACCOUNTS = {
  regular: { id: 1, phone: "3000000001", about: "signs in by code; has a wallet, a family and bookings" },
  password: { id: 2, phone: "3000000002", about: 'signs in with the password "heliva123"; has nothing yet' },
  insured: { id: 3, phone: "3000000003", about: "signs in by code; is insured" },
  phoneService: { id: 4, phone: "3000000004", about: "gets its code from the phone sign-in service" },
  autoLink: { id: 5, phone: "3000000005", about: "is linked to its employer's plan on asking" },
  smallWallet: { id: 6, phone: "3000000006", about: "has Rs. 300 in its wallet" },
  largeWallet: { id: 7, phone: "3000000007", about: "has Rs. 5,000 in its wallet" },
  nameless: { id: 8, phone: "3000000008", about: "has not given a name" },
} as const;

/**
 * Taken from the keys above, so a misspelt name does not compile.
 */
export type AccountName = keyof typeof ACCOUNTS;

/**
 * Counted from the day of seeding, so a new set of accounts starts with plans that still run:
 * `inDays(9)` is nine days away.
 */
const inDays = (days: number) => dayjs().add(days, "day").format("YYYY-MM-DD");

/**
 * Makes new objects at each call, so changes to one set of accounts do not reach another.
 */
export function seedAccounts(): Account[] {
  // Details left out fall back to the defaults of `newAccount`. The holder's id is the account's
  // times 100, so account 1 has holder 100, and its family is numbered on from there. A wallet
  // above zero also brings one history entry for the same sum.
  const seed = (name: AccountName, details?: Parameters<typeof newAccount>[2]) =>
    newAccount(ACCOUNTS[name].id, ACCOUNTS[name].phone, details);

  // The order of a `plans` list matters, since the first is the one in use: the insured account
  // starts on the plan with 24,500 left, not the one with 800.
  return [
    seed("regular", {
      holder: { name: "Ayesha Khan", gender: "Female", dob: "1990-06-15" },
      email: "ayesha@example.com",
      wallet: 1500,
      favoriteDoctorIds: [DOCTORS.threeClinics.id, DOCTORS.oneClinic.id, DOCTORS.cardiologist.id],
      family: [
        {
          id: 101,
          name: "Nasreen Khan",
          relationship: "Mother",
          gender: "Female",
          dob: "1962-02-03",
          phone: "+923000000101",
        },
        { id: 102, name: "Hamza Khan", relationship: "Son", gender: "Male", dob: "2017-09-21", phone: "" },
      ],
    }),
    seed("password", { holder: { name: "Bilal Ahmed", gender: "Male", dob: "1985-11-02" }, password: "heliva123" }),
    seed("insured", {
      holder: { name: "Sana Malik", gender: "Female", dob: "1993-03-28" },
      email: "sana@example.com",
      family: [
        {
          id: 301,
          name: "Omar Malik",
          relationship: "Spouse",
          gender: "Male",
          dob: "1989-07-09",
          phone: "+923000000301",
        },
      ],
      plans: [
        {
          id: 31,
          company: "Northwind Textiles",
          packageName: "Gold Plan",
          opdLimit: 30_000,
          opdBalance: 24_500,
          expiresOn: inDays(240),
        },
        {
          id: 32,
          company: "Ravi Logistics",
          packageName: "Family Basic",
          opdLimit: 10_000,
          opdBalance: 800,
          expiresOn: inDays(9),
        },
      ],
    }),
    seed("phoneService", { holder: { name: "Farah Siddiqui", gender: "Female", dob: "1996-01-19" }, otpType: 2 }),
    seed("autoLink", { holder: { name: "Usman Tariq", gender: "Male", dob: "1988-08-08" } }),
    seed("smallWallet", { holder: { name: "Zain Abbas", gender: "Male", dob: "1999-12-01" }, wallet: 300 }),
    seed("largeWallet", { holder: { name: "Mariam Yousaf", gender: "Female", dob: "1979-04-23" }, wallet: 5000 }),
    seed("nameless"),
  ];
}

/**
 * Returns the object in the list itself, so a change made through it is a change to the account.
 */
export function seededAccount(accounts: Account[], name: AccountName) {
  const account = accounts.find(({ id }) => id === ACCOUNTS[name].id);
  if (!account) throw new Error(`The ${name} account has been deleted.`);
  return account;
}
