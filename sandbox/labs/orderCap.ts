import type { PatientRecord } from "@/model/patient";

/** The regular account's mother has used up her orders at the partner lab. */
const CAPPED_NUMBER = "3000000101";

export const CAP_MESSAGE =
  "This number has reached its order limit at Dazizida Lab. Please book with another mobile number.";

export const isCapped = (phone: string) => phone.replace(/\D/g, "").endsWith(CAPPED_NUMBER);

export const capFields = (phone: string): Partial<PatientRecord> =>
  isCapped(phone)
    ? {
        dazizida_lab_order_limit_reached: true,
        dazizida_lab_order_limit_alert: "Order limit reached",
        dazizida_lab_order_limit_message: CAP_MESSAGE,
      }
    : {};
