import type { Reply } from "./envelope";

export type DayPart = "morning" | "afternoon" | "evening" | "night";

/** A day of the calendar, known without its slots. */
export interface ListedDay {
  /** "YYYY-MM-DD" */
  date: string;
  formatted_date: string;
  /** This day when it has open slots, else the next one that has. */
  next_available_date?: string;
  next_available_formatted_date?: string;
}

export interface SlotDay {
  date: string;
  formatted_date: string;
  /** Start times ("HH:mm") in the time zone that was asked for. */
  slots?: Partial<Record<DayPart, string[]>>;
  slot_duration?: string | number;
}

export interface OpdBalanceStatus {
  /** "LOW_BALANCE" and "CONSUMED" mark a short balance. */
  value: string;
  text: string;
}

/** The doctor, the practice location and its price rules, as the slot reply names them. */
export interface BookingFacts {
  doc_id: string;
  doc_name: string;
  doc_pic: string;
  hospital_id: string;
  hospital_name: string;
  /** Digits, possibly grouped with commas; "0" means no fee and "FREE" a free consultation. */
  fee: string;
  /** What is due when paying online; "0" means nothing. */
  app_payable_fee?: string;
  /** "1" or "0", like `prepayment_required` and `video_consultation`. */
  prepayment_allowed?: string;
  prepayment_required?: string;
  video_consultation?: string;
  /** The number 1 when paying online is discounted. */
  discount_available?: number;
  app_discount_text?: string;
  hide_discount_icon?: boolean;
  /** Paid from the health plan's OPD balance. */
  cashless?: boolean;
  covered_by_insurance?: boolean;
  covered_by_campaign?: boolean;
  covered_by_fit_plan?: boolean;
  insurance_limit_reached?: boolean;
  insurance_text?: string;
  experience?: string;
  feedback_percentage?: string;
  /** A list of consultation notes, or the terms of a discount as one text with line breaks. */
  terms_conditions?: string[] | string;
}

export interface TimeSlotsResponse extends Reply {
  available_slots?: SlotDay[];
  future_available_days?: ListedDay[];
  doc?: BookingFacts;
}
