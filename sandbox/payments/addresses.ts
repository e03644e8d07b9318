import type { Appointment } from "../appointments/appointment";

export const paymentUrl = (origin: string, { key }: Appointment) => `${origin}/gateway/${key}`;

/** The receipt's address, or the empty text when nothing has been paid. */
export const receiptUrl = (origin: string, key: string, format: "pdf" | "png" | "missing" | undefined) =>
  format ? `${origin}/files/receipts/${key}.${format === "png" ? "png" : "pdf"}` : "";
