import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { InsuredHomeData, InsuredSpeciality } from "@/model/insuredHome";
import type { UserRecord } from "@/model/user";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus, unlessRefused } from "./core/settle";
import { form } from "./core/wire";

const CORPORATE_INSURANCE_PACKAGE_API_URL = "corporate_insurance/package";

const read = <Data>(url: string, token: Token) =>
  performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(url, null, token);

export const fetchInsureHomeScreen = (token: Token) =>
  needsStatus(read<InsuredHomeData>(`${BASE_URL_VERSION_FIVE}insurance/home`, token));

/** The covered specialities: of clinic visits under "opd", of video consultations without it. */
export const fetchInsuranceSepcialities = (
  token: Token,
  path: "insurance/specializations/opd" | "insurance/specializations",
) => unlessRefused(read<InsuredSpeciality[]>(BASE_URL_VERSION_FIVE + path, token));

/** What the plan in use adds to the user's record. */
export const getDataForInsuredHomeScreen = (token: Token) =>
  needsStatus(read<UserRecord>(HV_BASE_URL_VERSION_FIVE + CORPORATE_INSURANCE_PACKAGE_API_URL, token));

export const performSwitchPackageRequest = (corporateUserId: ServerId | undefined, token: Token) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      `${BASE_URL_VERSION_FIVE}insurance/switch_package`,
      form({ corporate_user_id: corporateUserId }),
      token,
    ),
  );
