/*
 * Decides what a row in the older appointment list says about its status and which buttons it
 * offers. Both functions are plain decisions over the record, with the time passed in, so the same
 * input gives the same result. Their checks run from top to bottom and the first match wins, which
 * makes the order part of the rules.
 */
import { IC_INSURE_LOGO, IC_TENTIVE } from "@/assets/imageAssets";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { LegacyAppointmentRecord } from "@/model/appointment";
import { plainPrice } from "@/services/texts/price";

import { canJoin, isBeforeRescheduleCutOff, isTentative, takesPrepayment } from "../shared/olderAppointment";
import type { LegacyRow } from "./useLegacyAppointments";

const { app_blue, app_orange, border_color, green_color, green_tint, link_color, spent_grey, white } = ClassicColors;

type StatusPill = { text: string | undefined; fill: string; color: string; icon?: number };

/**
 * Undefined means no pill. A fit plan hides the pill even for an insured visit, and an insured
 * visit shows its insurance text even when payment is pending; only the icon then tells the two
 * apart.
 */
export function getAppointmentStatus(row: LegacyAppointmentRecord): StatusPill | undefined {
  if (row.covered_by_fit_plan) return undefined;
  if (row.is_insured_appointment) {
    const icon = isTentative(row) ? IC_TENTIVE : IC_INSURE_LOGO;
    return { text: row.insurance_state?.text, fill: green_tint, color: green_color, icon };
  }
  if (isTentative(row)) {
    return { text: "Tentative (Payment Pending)", fill: border_color, color: link_color, icon: IC_TENTIVE };
  }
  if (row.covered_by_campaign) return { text: "FREE", fill: green_tint, color: green_color };
  if (row.payment_status === "Paid Online") return { text: "Paid Online", fill: green_color, color: white };
  // Flags in these records are strings, so the comparison is with "1" and not with a number or a
  // boolean. Only a partial payment gets this far with a pill, which shows the amount still due.
  if (row.is_partial_payment !== "1") return undefined;
  return { text: `${plainPrice(row.remaining_payment)} Remaning`, fill: app_orange, color: white };
}

export type RowAction = "pay" | "join" | "reschedule" | "requestPrescription" | "bookAgain";

/** Without an action the button is disabled. */
type RowButton = { text: string; color: string; action?: RowAction };

/**
 * `satisfies` checks each entry against `RowButton` while keeping the exact keys, so a misspelt
 * name in `rowButtons` fails to compile.
 */
const BUTTONS = {
  pay: { text: "Pay Now", color: app_orange, action: "pay" },
  join: { text: "Join Video Consultation", color: app_blue, action: "join" },
  reschedule: { text: "Reschedule", color: app_orange, action: "reschedule" },
  prescription: { text: "Request Prescription", color: app_orange, action: "requestPrescription" },
  prescriptionSent: { text: "Prescription Request sent to your Doctor", color: spent_grey },
  bookVideo: { text: "Book Video Consultation", color: app_blue, action: "bookAgain" },
  bookVisit: { text: "Book Appointment", color: app_orange, action: "bookAgain" },
} satisfies Record<string, RowButton>;

/**
 * Returns the buttons in display order. A past visit has one or two, ending with the one to book
 * again; an upcoming visit has one or none.
 */
export function rowButtons({ appointment: row, isUpcoming }: LegacyRow, now: number, hasRung: boolean): RowButton[] {
  const isVideo = row.is_video_consultation === "1";

  // The first flag decides whether the prescription button is there at all, the second whether it
  // can still be pressed or reads as already sent.
  if (!isUpcoming) {
    const book = isVideo ? BUTTONS.bookVideo : BUTTONS.bookVisit;
    if (!row.show_prescription_request_button) return [book];
    return [row.enable_prescription_request_button ? BUTTONS.prescription : BUTTONS.prescriptionSent, book];
  }
  // Payment comes before everything else for an upcoming visit. The `&&` belongs to the non-video
  // branch: a video visit needs payment when tentative, a clinic visit when `paid` is "0" and it
  // takes prepayment. An unpaid clinic visit without prepayment goes on to the reschedule check.
  if (isVideo ? isTentative(row) : row.paid === "0" && takesPrepayment(row)) return [BUTTONS.pay];
  if (isVideo) return canJoin(row, now, hasRung) ? [BUTTONS.join] : [];
  // Both conditions are needed: a pending clinic visit loses the button once `now` passes the
  // cut-off, and a visit in another status does not get it at all.
  return row.status === "PENDING" && isBeforeRescheduleCutOff(row, now) ? [BUTTONS.reschedule] : [];
}
