/*
 * Turns accounts and patients into the records that the app's models describe, with their ids as
 * text. Insurance details come from the first plan and are left out when there is none.
 */
import dayjs from "dayjs";

import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

import { WAITING_TIMES } from "../instantCalls/queue";
import { capFields } from "../labs/orderCap";
import type { Account, Patient } from "./account";

/**
 * Counts completed years up to today. Without a birth date the age is an empty text, not a number.
 */
const ageOf = ({ dob }: Patient) => (dob ? dayjs().diff(dob, "year") : "");

export function userRecord(account: Account, token: string | undefined): UserRecord {
  const { holder, callingCode, plans } = account;
  const [plan] = plans;
  // A +92 number is written the local way, so "3000000001" becomes "03000000001". Any other gets
  // its calling code in front.
  const phone = callingCode === "+92" ? `0${account.phone}` : callingCode + account.phone;
  return {
    ID: String(account.id),
    token,
    user_nicename: holder.name,
    name: holder.name,
    user_email: account.email,
    phone,
    country_code: callingCode,
    dialing_code: callingCode,
    gender: holder.gender,
    dob: holder.dob,
    age: ageOf(holder),
    city: { name: "Lahore" },
    pic: "",
    wallet_amount: account.wallet,
    ...WAITING_TIMES,
    is_insured: plan ? "1" : "0",
    ...(plan && {
      package_name: plan.packageName,
      insurance_covered_by: plan.company,
      opd_balance: plan.opdBalance,
      is_lab_covered: 1,
      is_medicine_covered: 1,
    }),
  };
}

/**
 * Only the holder's record carries a `user_id`, which sets it apart from the family's.
 */
export const patientRecord = (account: Account, patient: Patient): PatientRecord => ({
  patient_id: String(patient.id),
  ...(patient.id === account.holder.id && { user_id: String(account.id) }),
  name: patient.name,
  profile_name: patient.name,
  relationship: patient.relationship,
  gender: patient.gender,
  dob: patient.dob,
  age: ageOf(patient),
  phone: patient.phone,
  patient_phone: patient.phone,
  ...capFields(patient.phone),
});
