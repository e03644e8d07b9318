/*
 * Links accounts to employer health plans. One route lists the employers with the field by which
 * each identifies its members, and may link a plan on the way; the other checks a submitted
 * identifier and links the chosen employer. Both add plans through joinPlan and change the account
 * in place.
 */
import dayjs from "dayjs";

import type { EmployerPlan } from "@/model/healthPlan";

import type { Account } from "../accounts/account";
import { userRecord } from "../accounts/records";
import { ACCOUNTS } from "../accounts/seed";
import type { Api } from "../core/api";
import { refuse } from "../core/refusals";

/** Each employer, and the identifier under which it knows a member. */
export const EMPLOYERS: (EmployerPlan & { member: string })[] = [
  {
    id: 1,
    name: "Northwind Textiles",
    identification_field: "COMPANY_CODE",
    label: "Company Code",
    placeholder: "e.g. NW-2040",
    member: "NW-2040",
  },
  {
    id: 2,
    name: "Ravi Logistics",
    identification_field: "EMAIL",
    label: "Work Email",
    placeholder: "e.g. staff@ravi.example",
    member: "staff@ravi.example",
  },
  {
    id: 3,
    name: "Margalla Software",
    identification_field: "PHONE_NUMBER",
    label: "Phone Number",
    placeholder: "03XXXXXXXXX",
    member: `0${ACCOUNTS.regular.phone}`,
  },
  {
    id: 4,
    name: "Chenab Foods",
    identification_field: "CNIC",
    label: "CNIC",
    placeholder: "e.g. 3520200000001",
    member: "3520200000001",
  },
];

/**
 * Does not look for an existing plan, so callers check account.plans first. The id combines
 * account and position: account 7 with two plans gets 7 * 10 + 2 + 1 = 73, which stays unique
 * while an account holds at most ten plans.
 */
export function joinPlan(account: Account, company: string) {
  const plan = {
    id: account.id * 10 + account.plans.length + 1,
    company,
    packageName: "Silver Plan",
    opdLimit: 20_000,
    opdBalance: 20_000,
    expiresOn: dayjs().add(1, "year").format("YYYY-MM-DD"),
  };
  // The newest plan goes to the front of the list.
  account.plans.unshift(plan);
  return plan;
}

export function healthPlanRoutes(api: Api) {
  api.get("api/v5/hv/corporate_insurance/companies_with_settings", (call) => {
    const account = call.account();
    // Needs both the request's flag and the one seeded account. A repeated request still reports
    // auto_linked, but the length check below adds no second plan.
    const auto_linked = call.flag("auto_link") && account.id === ACCOUNTS.autoLink.id;
    if (auto_linked && account.plans.length === 0) joinPlan(account, "Margalla Software");
    // member is left out of the reply because it is the very value that the linking route asks the
    // user to supply.
    return { status: true, auto_linked, data: EMPLOYERS.map(({ member: _member, ...plan }) => plan) };
  });

  api.post("api/v5/hv/corporate_insurance/link_corporate_user", (call) => {
    const account = call.account();
    const employer =
      EMPLOYERS.find(({ id }) => id === call.number("company_id")) ?? refuse("Please choose your company.");
    // Case and outer spaces do not count, so " nw-2040 " matches NW-2040. A phone number must
    // carry its leading zero.
    if (call.required("identifier").trim().toLowerCase() !== employer.member.toLowerCase()) {
      refuse(`We could not find you among the members of ${employer.name}.`, { open_feedback_screen: true });
    }

    // Linking the same employer again adds no plan, yet the holder's details below are still
    // updated.
    if (!account.plans.some(({ company }) => company === employer.name)) joinPlan(account, employer.name);
    // A missing name keeps the one on record.
    account.holder.name = call.text("name") ?? account.holder.name;
    account.holder.gender = call.text("gender") === "female" ? "Female" : "Male";
    return { status: true, message: "Your health plan is connected.", data: userRecord(account, call.token) };
  });
}
