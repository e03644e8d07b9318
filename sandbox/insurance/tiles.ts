/*
 * Builds the three groups of service tiles on the insured home page, each from a line of text and
 * optional details. An id names a kind of service and is no unique key: OPD stands on two covered
 * tiles and on one that is not covered.
 */
import type { InsuredHomeData, InsuredServiceOption } from "@/model/insuredHome";

import { PARTNER_OPTIONS } from "../pharmacy/partners";

const DOCTORS = "api/v5/hv/provider/search_doctors";

/**
 * The text holds two or three parts parted by " | ": light, bold and an optional line below. The
 * details are spread last, which lets the family doctors' tile turn is_gp_only on over the
 * default.
 */
function tile(id: string, texts: string, details?: Partial<InsuredServiceOption>): InsuredServiceOption {
  const [light_text, bold_text, sub_text = ""] = texts.split(" | ");
  return { id, light_text, bold_text, sub_text, is_gp_only: false, ...details };
}

export const tiles = (origin: string): InsuredHomeData => ({
  covered_options: [
    tile("OPD", "In-Clinic | Appointments | Cashless", { end_point: `${DOCTORS}?insurance_type=opd` }),
    tile("VC", "Online | Consultations | Unlimited", { end_point: `${DOCTORS}?insurance_type=vc` }),
    tile("OPD", "Family | Doctors | Free visits", { end_point: `${DOCTORS}?insurance_type=gp`, is_gp_only: true }),
    tile("INSTANT", "Instant | Doctor | Day and night", { end_point: DOCTORS }),
    tile("LAB", "Cashless | Lab Tests"),
    tile("PHARMACY", "Order | Medicines | Home delivery", { end_point: "api/lr/v6/pharmacy" }),
  ],
  non_covered_options: [
    tile("SURGERY", "Planned | Surgeries | Not covered", { end_point: `${origin}/surgeries` }),
    tile("LAB", "Other | Laboratories | Not covered"),
    tile("OPD", "Other | Specialists | Not covered", { end_point: DOCTORS }),
    tile("PHARMACY", "Partner | Pharmacies | Discounts", { end_point: "BOTH", options: PARTNER_OPTIONS }),
  ],
  file_claim_options: [
    tile("CLAIMS", "File a | Claim | Get reimbursed"),
    tile("TRACK_CLAIMS", "Track | Claims | See their status"),
  ],
});
