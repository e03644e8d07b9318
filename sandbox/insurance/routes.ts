/*
 * Serves the home page of an insured account, the specialties its plan covers, and the switch
 * between plans. The order of account.plans is the shared state: the first plan is the one in use,
 * and switching does nothing but move another to the front. Each route goes through member first,
 * which refuses an account without a plan.
 */
import type { InsuredHomeData, InsuredSpeciality } from "@/model/insuredHome";

import { userRecord } from "../accounts/records";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { refuse } from "../core/refusals";
import { specialtiesOnOffer } from "../directory/catalogueRoutes";
import { isOnline } from "../directory/doctors";
import { packageRecord } from "./packageRecord";
import { tiles } from "./tiles";

function member(call: Call) {
  const account = call.account();
  return { account, plan: account.plans[0] ?? refuse("You have no health plan.") };
}

/**
 * One and the same practice must be both covered and of the wanted kind: a doctor with a covered
 * clinic and an uncovered online practice is left out of the online list.
 */
function coveredSpecialities(call: Call, { online }: { online: boolean }) {
  // Called for its refusal alone; the list itself does not depend on the account.
  member(call);
  const doctors = call.world.directory.doctors.filter(({ practices }) =>
    practices.some((practice) => practice.cover !== "none" && isOnline(practice) === online),
  );
  const data = specialtiesOnOffer(doctors, "").map(({ id, name, icon }): InsuredSpeciality => ({ id, name, icon }));
  return { status: true, data };
}

export function insuranceRoutes(api: Api) {
  api.get("api/v5/insurance/home", (call) => {
    const { account, plan } = member(call);
    const data: InsuredHomeData = {
      package: packageRecord(account, plan, call.origin),
      packages: account.plans.map((each) => packageRecord(account, each, call.origin)),
      ...tiles(call.origin),
      opd_balance_usage: ["Clinic visits to covered doctors", "Lab tests at partner labs", "Prescribed medicines"],
      hide_file_claims: false,
      mr_consent: "1",
    };
    return { status: true, message: "ok", data };
  });

  api.get("api/v5/insurance/specializations/opd", (call) => coveredSpecialities(call, { online: false }));
  api.get("api/v5/insurance/specializations", (call) => coveredSpecialities(call, { online: true }));

  api.get("api/v5/hv/corporate_insurance/package", (call) => {
    const user = userRecord(member(call).account, call.token);
    const { is_insured, package_name, insurance_covered_by, is_lab_covered, is_medicine_covered } = user;
    return {
      status: true,
      data: { is_insured, package_name, insurance_covered_by, is_lab_covered, is_medicine_covered },
    };
  });

  api.post("api/v5/insurance/switch_package", (call) => {
    const { account } = member(call);
    const plan =
      account.plans.find(({ id }) => id === call.number("corporate_user_id")) ?? refuse("This plan is not yours.");
    // The chosen plan moves to the front and the others keep their order: from A, B, C, choosing C
    // gives C, A, B. The search above looks through the account's own plans, so an id from another
    // account is refused.
    account.plans = [plan, ...account.plans.filter((other) => other !== plan)];
    return { status: true, message: `You are now using ${plan.packageName}.` };
  });
}
