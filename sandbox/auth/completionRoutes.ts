import dayjs from "dayjs";

import type { ProfileIncentive } from "@/model/user";

import type { Account } from "../accounts/account";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { refuse } from "../core/refusals";
import { PARTNER_CLINIC_CODE, partnerClinicReferral } from "../directory/hospitalRoutes";
import { joinPlan } from "../healthPlans/routes";

/** Joins the plan of Northwind Textiles. */
export const CORPORATE_CODE = "NORTHWIND";
/** Another user's invitation, whose bonus lasts a month. */
export const FRIEND_CODE = "HV-11985X";

function redeem(code: string, account: Account, call: Call): ProfileIncentive {
  switch (code.trim().toUpperCase()) {
    case PARTNER_CLINIC_CODE:
      return { referral_data: partnerClinicReferral(call) };
    case FRIEND_CODE:
      return { referral_data: { expiration_date: dayjs().add(1, "month").format("YYYY-MM-DD HH:mm:ss") } };
    case CORPORATE_CODE: {
      const plan = joinPlan(account, "Northwind Textiles");
      return { corporate_user_id: String(plan.id), insurance_covered_by: plan.company };
    }
    default:
      return refuse("We could not find this code. Check it and try again, or finish without one.", {
        title: "Invalid Referral Code",
      });
  }
}

export function completionRoutes(api: Api) {
  api.post("api/v5/user/update_user_info_on_incentive", (call) => {
    const account = call.account();
    const { holder } = account;
    const name = call.required("user_name");
    const code = call.text("referral_code");
    const data = code ? redeem(code, account, call) : {};

    account.referralCode = code ?? account.referralCode;
    holder.name = name;
    holder.gender = call.text("user_gender") ?? holder.gender;
    holder.dob = call.text("user_date_of_birth")?.split("T")[0] ?? holder.dob;
    return { status: true, data };
  });
}
