/*
 * Opens the doctor listings by their different kinds of params: a specialty item, the parts of a
 * link, or a ready search address. The cases share one expectation, the same seeded doctor and the
 * same search request, which each row spreads before its own keys.
 */
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { SPECIALTY_IDS } from "@sandbox/directory/seed/specialties";

import type { ScreenCase } from "./screenCase";

export const DERMATOLOGISTS = { item: { type: "specialty", id: SPECIALTY_IDS.skin, name: "Dermatologist" } } as const;

/** The address that a covered tile of the insured home hands over. */
export const coveredListingUrl = (origin: string, city = "Lahore") =>
  `${origin}/api/v5/hv/provider/search_doctors?insurance_type=opd&city=${city}`;

/**
 * A pattern finds the name inside a longer text, where a plain string would have to match the
 * whole text. The name goes in unescaped, so a special character in it would act as pattern
 * syntax.
 */
const listed = { shows: new RegExp(DOCTORS.threeClinics.name), loads: ["search_doctors"] };
const link = { firstParam: "lahore", secondParam: "dermatologist" };

export const doctorListingScreens: ScreenCase[] = [
  { ...listed, route: "DoctorListing", params: () => DERMATOLOGISTS },
  { ...listed, route: "DoctorListing", variant: "insured", as: "insured", params: () => DERMATOLOGISTS },
  { ...listed, route: "DoctorListingTwo", params: () => ({ ...link, thirdParam: "all" }) },
  { ...listed, route: "DoctorListingThree", params: () => ({ ...link, thirdParam: "all", forthParam: "areas" }) },
  {
    ...listed,
    route: "InsuranceDoctorListing",
    as: "insured",
    // The city stands both in the address, through the default of coveredListingUrl, and in the
    // params. To open another city, change both.
    params: (_, origin) => ({ url: coveredListingUrl(origin), TYPE: "OPD", city: "Lahore" }),
  },
];
