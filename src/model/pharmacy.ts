import type { ServerFlag, ServerPhone } from "./flags";

/** A way to get medicines: "MEDICINE_DELIVERY" is by prescription. */
export interface PharmacyOption {
  id: string;
  bold_text?: string;
  sub_text?: string;
}

export interface DeliveryNotes {
  /** The pharmacy's. */
  id?: number;
  delivery_notes?: string;
  delivery_time?: string;
  delivery_charges?: number | string;
}

/** A pharmacy that delivers. */
export interface PharmacyRecord extends DeliveryNotes {
  id: number;
  name?: string;
  image_url?: string;
  /** Its own web page, which takes the place of the app's ordering. */
  end_point?: string;
  options?: PharmacyOption[];
}

/** How one pharmacy delivers in one city. */
export interface PharmacySettings {
  delivery_charges?: number | string;
  delivery_charges_text?: string;
  delivery_time?: string;
  min_order_value?: number | string;
  /** These two count only as the number 1. */
  prepayment_allowed?: ServerFlag;
  prepayment_required?: ServerFlag;
}

/** A pharmacy that gives a discount at its counter. */
export interface PartnerPharmacyRecord {
  id: number;
  name?: string;
  profile_image?: string;
  /** Empty when it offers none at present. */
  discount_str?: string;
  branches?: { address?: string }[];
  discount_authorized_by?: string;
  authorizer_designation_str?: string;
  note?: string;
  pharmacy_phone?: ServerPhone;
  callcenter_number?: ServerPhone;
  call_center_number_for_apps?: ServerPhone;
  /** HTML. */
  terms_and_conditions?: string;
}
