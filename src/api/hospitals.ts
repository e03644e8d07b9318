import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { HospitalRecord } from "@/model/hospital";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { presentBody, unlessRefused } from "./core/settle";
import { form, segment } from "./core/wire";

interface HospitalPage {
  hospitalId: ServerId;
  onlyBookable?: boolean;
  offset?: number;
  specializationId?: ServerId;
}

export async function getHospitalDetail({ hospitalId, onlyBookable, offset = 0, specializationId = "" }: HospitalPage) {
  const reply = await presentBody(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<HospitalRecord>>(
      `${HV_BASE_URL_VERSION_FIVE}hospital`,
      { hospital_id: hospitalId, only_bookable: onlyBookable, offset, specialization_id: specializationId },
      null,
    ),
  );
  if (!reply.data) throw new Refusal(reply);
  return reply.data;
}

interface CampaignChoice {
  referralCode: string;
  campaignType: string | undefined;
  type: string | undefined;
  doctorId: ServerId;
}

/** Reports which of a partner clinic's doctors the referred user came to see. */
export async function bookCampaignComplete(
  { referralCode, campaignType, type, doctorId }: CampaignChoice,
  token: Token,
) {
  const url = `${BASE_URL_VERSION_FIVE}campaigns/complete/${segment(referralCode)}`;
  const body = form({ campaign_type: campaignType, type, doctor_id: doctorId });
  return unlessRefused(performPostRequestWithTokenInHeaders<Reply>(url, body, token));
}
