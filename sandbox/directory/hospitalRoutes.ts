/*
 * Serves a hospital's page and records completed campaigns, and builds the referral data for the
 * partner clinic. Hospitals come from the fixed seed, while their doctors are worked out from the
 * world's directory through staffOf. Completions are appended to that same directory, so they
 * belong to the world of the call.
 */
import type { CampaignDoctor } from "@/model/hospital";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { fullName, portraitUrl, specialtyOf } from "./doctors";
import { hospitalRecord, staffOf } from "./records/hospitalRecord";
import { findHospital, HOSPITALS } from "./seed/hospitals";
import { viewerOf } from "./viewer";

export const PARTNER_CLINIC_CODE = "AMALTAS";

/** The `referral_data` with which profile completion answers the partner clinic's code. */
export const partnerClinicReferral = ({ world, origin }: Call) => ({
  campaign_type: "PARTNER_CLINIC",
  type: "HOSPITAL",
  hospital_name: HOSPITALS.partnerClinic.name,
  doctors: staffOf(HOSPITALS.partnerClinic, world.directory)
    .slice(0, 4)
    .map((doctor): CampaignDoctor => ({
      id: String(doctor.id),
      name: fullName(doctor),
      specializations: specialtyOf(doctor).name,
      profile_image: portraitUrl(doctor, origin),
    })),
});

export function hospitalRoutes(api: Api) {
  api.get("api/v5/hv/hospital", (call) => {
    // The lines below use hospital without a check, so they count on fail not returning.
    const hospital = findHospital(call.text("hospital_id")) ?? fail(404, "Hospital not found.");
    const page = { offset: call.number("offset") ?? 0, specialtyId: call.text("specialization_id") };
    // The whole staff is passed on, since hospitalRecord applies the specialty filter and the
    // offset itself and still needs the full count.
    return {
      status: true,
      data: hospitalRecord(hospital, staffOf(hospital, call.world.directory), page, viewerOf(call)),
    };
  });

  api.post("api/v5/campaigns/complete/:code", (call) => {
    // The entry is built in full before push runs, so if reading one of its fields throws, nothing
    // is stored.
    call.world.directory.campaignCompletions.push({
      accountId: call.account().id,
      referralCode: call.required("code"),
      campaignType: call.required("campaign_type"),
      type: call.required("type"),
      doctorId: call.required("doctor_id"),
    });
    return { status: true };
  });
}
