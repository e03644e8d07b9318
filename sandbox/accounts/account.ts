import { DAY } from "../core/time";

export interface Patient {
  id: number;
  name: string;
  /** "Self" for the account holder. */
  relationship: string;
  gender: string;
  dob: string;
  phone: string;
}

/** An employer's health plan that covers an account. */
export interface Plan {
  /** The `corporate_user_id` on the wire. */
  id: number;
  company: string;
  packageName: string;
  opdLimit: number;
  opdBalance: number;
  /** "YYYY-MM-DD" */
  expiresOn: string;
}

export interface WalletEntry {
  /** Below zero for money spent. */
  amount: number;
  label: string;
  at: number;
}

export interface Account {
  id: number;
  callingCode: string;
  /** Without the calling code or a leading zero. */
  phone: string;
  email: string;
  /** An account with a password is asked for it instead of a code. */
  password?: string;
  /** Set from "Forgot password?" until the next sign-in. */
  awaitsCode?: boolean;
  /** Who sends its sign-in codes: 1 the back end, 2 the phone sign-in service. */
  otpType: 1 | 2;
  tokens: string[];
  wallet: number;
  /** Newest first. */
  walletHistory: WalletEntry[];
  holder: Patient;
  family: Patient[];
  /** The first plan is the one in use; an account without any is not insured. */
  plans: Plan[];
  favoriteDoctorIds: number[];
  followedTopicIds?: number[];
  referralCode?: string;
  /** Set while a request to delete the account stands. Signing in withdraws it. */
  deletionReason?: string;
}

type AccountDetails = Partial<Omit<Account, "holder">> & { holder?: Partial<Patient> };

export const patientsOf = (account: Account) => [account.holder, ...account.family];

export function newAccount(
  id: number,
  phone: string,
  { holder, callingCode = "+92", ...details }: AccountDetails = {},
): Account {
  return {
    id,
    callingCode,
    phone,
    email: "",
    otpType: 1,
    tokens: [],
    wallet: 0,
    walletHistory: details.wallet
      ? [{ amount: details.wallet, label: "Welcome credit", at: Date.now() - 90 * DAY }]
      : [],
    holder: {
      id: id * 100,
      name: "",
      relationship: "Self",
      gender: "",
      dob: "",
      phone: callingCode + phone,
      ...holder,
    },
    family: [],
    plans: [],
    favoriteDoctorIds: [],
    ...details,
  };
}
