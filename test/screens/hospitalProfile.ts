/*
 * Opens a large hospital's page, plain and narrowed to a speciality, and a partner clinic's list
 * of doctors. The first two fetch the hospital by its seeded id, while the third is handed its
 * doctors in the params.
 */
import { PARTNER_CLINIC_CODE } from "@sandbox/directory/hospitalRoutes";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";

import type { ScreenCase } from "./screenCase";

const { large, partnerClinic } = HOSPITALS;

/**
 * The doctors' ids are text here, and the list is complete in itself, so the case that uses it
 * names no request in `loads`.
 */
export const campaignParams = {
  hospitalName: partnerClinic.name,
  referralCode: PARTNER_CLINIC_CODE,
  campaignType: "PARTNER_CLINIC",
  type: "HOSPITAL",
  doctorListing: [
    { id: "1001", name: "Dr. Mahnoor Kazmi", specializations: "Dermatologist" },
    { id: "1005", name: "Dr. Rameen Tirmizi", specializations: "Dermatologist" },
  ],
};

export const hospitalProfileScreens: ScreenCase[] = [
  {
    route: "HospitalDetail",
    params: () => ({ id: large.id }),
    shows: `Doctors in ${large.name}`,
    loads: ["hv/hospital"],
  },
  {
    route: "HospitalDetailTwo",
    // The speciality changes the expected heading for the same hospital from "Doctors in" to "Skin
    // Specialists in".
    params: () => ({ id: large.id, speciality: "skin-specialist" }),
    shows: `Skin Specialists in ${large.name}`,
    loads: ["hv/hospital"],
  },
  { route: "HospitalDoctors", as: "regular", params: () => campaignParams, shows: "None Of These" },
];
