/*
 * Opens the doctor profile routes for different accounts. Each row spreads a shared base first, so
 * its own keys win over the base.
 */
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { ScreenCase } from "./screenCase";

const profile = { params: () => ({ id: DOCTORS.threeClinics.id }), loads: ["provider/profile"] };

export const doctorProfileScreens: ScreenCase[] = [
  { ...profile, route: "DoctorDetail", shows: "Professional Memberships" },
  { ...profile, route: "DoctorDetailTwo", as: "insured", shows: "Consult Online" },
  { ...profile, route: "DoctorDetail", variant: "insured", as: "insured", shows: /^Clinic Locations of/ },
  {
    ...profile,
    route: "DoctorDetail",
    variant: "insured, reduced",
    as: "insured",
    // Replaces the base's params, so this case opens another doctor while keeping its `loads`.
    params: () => ({ id: DOCTORS.reducedProfile.id }),
    shows: /^Clinic Locations of/,
  },
];
