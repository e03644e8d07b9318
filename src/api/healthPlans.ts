import type { ApiResponseEnvelope } from "@/model/envelope";
import type { EmployerPlan } from "@/model/healthPlan";
import type { UserRecord } from "@/model/user";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus, unlessRefused } from "./core/settle";
import { form } from "./core/wire";

/** Asking for the list also lets the back end link the user to a plan by itself, which `auto_linked` reports. */
export const getConmpaniesWithSetting = (token: Token) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<EmployerPlan[]> & { auto_linked?: boolean }>(
      `${BASE_URL_VERSION_FIVE}/hv/corporate_insurance/companies_with_settings`,
      { auto_link: 1 },
      token,
    ),
  );

interface Membership {
  company: EmployerPlan;
  identifier: string;
  name: string;
  /** "male" or "female". */
  gender: string;
}

export const linkCorporateUser = ({ company, identifier, name, gender }: Membership, token: Token) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<UserRecord> & { open_feedback_screen?: boolean }>(
      `${HV_BASE_URL_VERSION_FIVE}corporate_insurance/link_corporate_user`,
      form({ company_id: company.id, name, identifier, identification_field: company.identification_field, gender }),
      token,
    ),
  );
