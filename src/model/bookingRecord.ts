// The bookings service differs from the older ones: its times are already in the device's zone
// ("YYYY-MM-DD HH:mm:ss", never to be converted), and any field but the id may be missing.

export type BookingKind = "APPOINTMENT" | "LAB_ORDER" | "MEDICINE_ORDER" | "SURGERY";

type Flag = boolean | number | string | null;

/** A date, or a sentence in which "{date}" stands for `date`. */
export type ValidTill = string | { text?: string; date?: string };

interface BookingSummary {
  /** Unique only within its `booking_type`. */
  id: number | string;
  booking_type?: BookingKind;
  title?: string;
  subtitle?: string;
  thumbnail?: string;
  location_name?: string;
  scheduled_time?: string | null;
  booking_date?: string;
  valid_till?: ValidTill | null;
  status?: string;
  status_color?: string;
  is_paid?: Flag;
  is_vc?: Flag;
  is_video_consultation?: Flag;
}

/** A row of the bookings list. */
export interface BookingRecord extends BookingSummary {
  paid_amount?: number | string;
  total_price?: number | string;
  paid_from?: string;
}

export interface BookingsPage {
  records?: BookingRecord[];
  pagination?: { current_page: number; last_page: number };
}

export interface BookingItem {
  name: string;
  quantity?: number | string;
  price?: string;
  discounted_price?: string;
}

/** "Panadol × 2" */
export const itemName = ({ name, quantity }: BookingItem) =>
  [name, Number(quantity) > 1 && `× ${Number(quantity)}`].filter(Boolean).join(" ");

export interface BookingAttachment {
  url?: string;
  /** "USER", "LAB" or, for anything else, the doctor. */
  uploaded_by?: string;
  mime_type?: string;
}

/** Payment, banners, records and the actions that the server allows. */
export interface BookingDetailFlags {
  payment_mode?: string;
  /** The background of the `toast_text` banner. */
  payment_mode_color?: string;
  payment_label?: string;
  payment_url?: string;
  payment_expires_at?: string | null;
  receipt_url?: string;
  items?: BookingItem[];
  refund?: Flag;
  is_claimed?: Flag;
  claimed_text?: string;
  discount_code?: string;
  is_expired?: Flag;
  is_home_sample?: Flag;
  notes?: string;
  toast_text?: string;
  attachments?: Record<string, BookingAttachment[] | null>;
  cancelable?: Flag;
  cancelable_label?: string | null;
  reschedulable?: Flag;
  bookable?: Flag;
  bookable_label?: string | null;
  show_prescription_request_button?: Flag;
  enable_prescription_request_button?: Flag;
  is_canceled?: Flag;
}

export interface BookingDetailRecord extends BookingSummary, BookingDetailFlags {
  provider_id?: number | string;
  provider_name?: string;
  primary_specialty_id?: number | string;
  primary_specialty_name?: string;
  hospital_id?: number | string;
  hospital_name?: string;
  address?: string;
  latitude?: number | string;
  longitude?: number | string;
  patient_id?: number | string;
  patient_name?: string;
  delivery_date?: string;
  window_start?: string;
  window_end?: string;
  /** Amounts are shown as sent. */
  paid_amount?: string;
  total?: string;
}
