import type { ServerFlag, ServerId } from "./flags";
import type { PharmacyOption } from "./pharmacy";
import type { OpdBalanceStatus } from "./slots";

/** One health plan of the user. Amounts are in rupees. */
export interface InsurancePackageRecord {
  corporate_user_id?: ServerId;
  package_name?: string;
  company_logo?: string;
  user_name?: string;
  coverage?: string;
  employer?: string;
  currently_used?: ServerFlag;
  product_type?: string;
  product_description?: string;
  has_cashless_opd?: boolean;
  is_cashless_opd_available?: boolean;
  opd_limit_amount?: number;
  opd_booked_amount?: number;
  opd_balance?: number;
  balance_status?: OpdBalanceStatus;
  /** "NEAR_EXPIRE" comes with the wording of its warning. */
  status?: { value?: string; text?: { light?: string; bold?: string } };
  /** "YYYY-MM-DD HH:mm:ss" */
  valid_till?: string;
  is_insured?: ServerFlag;
}

/** One tile of the insured home. */
export interface InsuredServiceOption {
  /** "VC", "OPD", "LAB", "PHARMACY", "SURGERY" or "INSTANT"; for claims, "CLAIMS" or "TRACK_CLAIMS". */
  id: string;
  light_text?: string;
  bold_text?: string;
  sub_text?: string;
  /** A path on the back end, a pharmacy's way of ordering, or the address of the surgery page. */
  end_point?: string;
  /** Lists general-practice doctors without asking for a speciality. */
  is_gp_only?: boolean;
  pharmacy_id?: ServerId;
  options?: PharmacyOption[];
}

export interface InsuredHomeData {
  /** The plan in use. */
  package?: InsurancePackageRecord;
  packages?: InsurancePackageRecord[];
  covered_options?: InsuredServiceOption[];
  non_covered_options?: InsuredServiceOption[];
  file_claim_options?: InsuredServiceOption[];
  opd_balance_usage?: string[];
  hide_file_claims?: boolean;
  mr_consent?: ServerFlag;
}

export interface InsuredSpeciality {
  id: ServerId;
  name?: string;
  /** The key of one of the app's specialty pictures. */
  icon?: string;
}
