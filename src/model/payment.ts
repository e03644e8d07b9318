export type PaymentMethodKey = "CASH" | "CREDIT_CARD" | "JAZZ_CASH" | "EASY_PAISA" | "BANK_TRANSFER";

/** A way to pay that the server offers for one booking. */
export interface PaymentMethodRecord {
  key: PaymentMethodKey;
  name: string;
  icon: string;
  /** Logos of the supported cards or wallets. */
  icons?: string[];
  discount?: { pill_text?: string };
}

/** A card or mobile wallet that the user has paid with before. */
export interface SavedPaymentMethodRecord {
  id: number;
  gateway: string;
  /** The card or account number, masked by the server. */
  identifier: string;
  image_url: string;
  /** The kind: "Master Card", "Visa", "JazzCash", "Easy Paisa" or another. */
  name: string;
}

/** The discount for paying online. The app only passes it on. */
export interface DiscountInfo {
  discount: number;
  discount_percentage: number;
  fee_after_discount: number;
}

/** What an appointment costs and how much of it is paid. Amounts are whole rupees. */
export interface PaymentDetails {
  /** "Tentative(Payment Pending)" and "Paid Online" are told apart. */
  payment_status?: string;
  payment_type?: string;
  payment_amount_str?: string;
  /** "1" or "0" */
  is_partial_payment?: string;
  consultation_fee: number;
  discount: number;
  discount_percentage: number;
  paid_from_heliva_wallet: number;
  online_payment_by_you: number;
  total_paid: number;
  balance: number;
  remaining: number;
}
