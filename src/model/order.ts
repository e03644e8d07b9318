import type { RupeeAmount } from "./amount";
import type { ServerFlag, ServerId } from "./flags";

export interface OrderAttachment {
  url?: string;
  mime_type?: string;
  thumbnail?: string;
  extension?: string;
}

export interface OrderItem {
  product_name?: string | null;
  product_price?: RupeeAmount | null;
  product_discounted_price?: RupeeAmount | null;
  quantity?: number | null;
}

/** A lab or medicine order as the orders service returns it. Amounts are rupees, and times are Pakistan's. */
export interface OrderRecord {
  id: number;
  /** "LAB_CART", "LAB_PRESCRIPTION" or "MEDICINE_PRESCRIPTION". Any other is a cart of medicines. */
  type?: string;
  status?: string;
  /** The patient's. */
  name?: string;
  booked_at?: string;
  address?: string;
  city_name?: string;
  items?: OrderItem[];
  attachments?: OrderAttachment[];
  pharmacy?: { name?: string; image_url?: string };

  /** Before the discount. */
  order_price?: RupeeAmount;
  order_discounted_price?: RupeeAmount;
  delivery_charges?: RupeeAmount;
  order_total_price?: RupeeAmount;
  is_paid?: ServerFlag;
  /** The part paid online. */
  paid_amount?: RupeeAmount;
  wallet_payment?: RupeeAmount;
  /** The health plan covers it. */
  cashless?: ServerFlag;
  receipt_link?: string;

  /** The lab booking that a voucher's answer is sent for. */
  booking_id?: ServerId;
  lab_name?: string;
  profile_image_url?: string;
  tests_count?: string;
  reference_type?: string;
  reference_id?: ServerId;
  discount_code?: string;
  discount_code_text?: { text?: string; styled_text?: string };
  discount_text?: string;
  discount_pc?: number;
  /** The question whether the voucher was used, or else the answer. */
  claim_text?: { text?: string };
  /** -1 not answered yet, 0 not used, 1 used. */
  is_claimed?: number | string;
  is_expired?: ServerFlag;
  valid_till?: { text?: string; date?: string };
}

export interface OrderPage {
  data?: OrderRecord[];
  last_page?: number;
}

const VOUCHER_STATES: Partial<Record<string, "unanswered" | "unused" | "used">> = {
  "-1": "unanswered",
  "0": "unused",
  "1": "used",
};

export const voucherStateOf = ({ is_claimed }: OrderRecord) => VOUCHER_STATES[String(is_claimed)];

export const isLabOrder = ({ type }: OrderRecord) => type === "LAB_CART" || type === "LAB_PRESCRIPTION";

/** Such an order has no price until the pharmacist has called. */
export const isMedicinePrescription = ({ type }: OrderRecord) => type === "MEDICINE_PRESCRIPTION";

export const isUnpaid = ({ is_paid }: OrderRecord) => String(is_paid) === "0";
