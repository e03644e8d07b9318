/*
 * Turns one plan of an account into the record that the insurance routes send, with its balance,
 * its expiry notice and whether it is the plan in use. The plan must be the very object held in
 * account.plans, because currently_used compares it by identity with the first one.
 */
import dayjs from "dayjs";

import type { InsurancePackageRecord } from "@/model/insuredHome";

import type { Account, Plan } from "../accounts/account";
import { opdBalanceStatus } from "../payments/cover";

const NEAR_EXPIRY_DAYS = 30;

function expiryStatus({ expiresOn }: Plan): InsurancePackageRecord["status"] {
  // Counting from the start of today keeps the number steady through the day. With 31 days left
  // the plan is ACTIVE, 30 down to 2 read "Expires in N days", and 1, 0 or a past date read "Renew
  // now".
  const days = dayjs(expiresOn).diff(dayjs().startOf("day"), "day");
  if (days > NEAR_EXPIRY_DAYS) return { value: "ACTIVE" };
  const text = days > 1 ? { light: "Expires in", bold: `${days} days` } : { light: "Renew", bold: "now" };
  return { value: "NEAR_EXPIRE", text };
}

export const packageRecord = (account: Account, plan: Plan, origin: string): InsurancePackageRecord => ({
  corporate_user_id: String(plan.id),
  package_name: plan.packageName,
  company_logo: `${origin}/media/logos/company-${plan.id}.svg`,
  user_name: account.holder.name,
  coverage: account.family.length > 0 ? "Self and family" : "Self",
  employer: plan.company,
  currently_used: plan === account.plans[0] ? "1" : "0",
  product_type: "Cashless OPD",
  product_description: "Visits to covered doctors are paid from your OPD balance.",
  has_cashless_opd: true,
  is_cashless_opd_available: plan.opdBalance > 0,
  opd_limit_amount: plan.opdLimit,
  opd_booked_amount: plan.opdLimit - plan.opdBalance,
  opd_balance: plan.opdBalance,
  balance_status: opdBalanceStatus(plan),
  status: expiryStatus(plan),
  valid_till: `${plan.expiresOn} 23:59:59`,
});
