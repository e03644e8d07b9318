/*
 * Composes the facts a booking screen shows about a doctor, a practice and its price. The fee, the
 * offer and the kind of cover come from newBill, so the amounts and flags here rest on one bill. A
 * guest has no account and so no plan, and the bill is then made without one.
 */
import type { BookingFacts } from "@/model/slots";

import type { Call } from "../core/call";
import { textFlag } from "../core/flags";
import { fullName, hospitalOf, isOnline, portraitUrl } from "../directory/doctors";
import type { Doctor, Practice } from "../directory/types";
import { coverageText, viewerOf } from "../directory/viewer";
import { newBill } from "../payments/bill";
import { grouped } from "../payments/money";

const VIDEO_TERMS = [
  "Join from a quiet place with a good internet connection.",
  "The call opens 10 minutes before your appointment.",
  "Cancel up to 30 minutes ahead and the fee returns to your wallet.",
];

const DISCOUNT_TERMS = ["The discount applies only when you pay online.", "It cannot be combined with other offers."];

/** The doctor and the price rules that hold for the caller. */
export function bookingFacts(call: Call, doctor: Doctor, practice: Practice): BookingFacts {
  const account = call.visitor();
  const plan = account?.plans[0];
  // With a fee of 2000 and an offer of 200, the payable fee below is 1800; free cover makes it "0"
  // whatever the offer.
  const { fee, offer, cover } = newBill(practice, account);
  const video = isOnline(practice);
  // The order of the terms_conditions lines matters, as a later spread replaces an earlier value:
  // a video practice with an offer shows the video terms only. Discount terms go out as one string
  // with line breaks, video terms as an array. For insurance_limit_reached, a missing plan balance
  // counts as 0 and is held against the full fee.
  return {
    doc_id: String(doctor.id),
    doc_name: fullName(doctor),
    doc_pic: portraitUrl(doctor, call.origin),
    experience: String(doctor.experienceYears),
    hospital_id: String(practice.hospitalId),
    hospital_name: hospitalOf(practice).name,
    video_consultation: textFlag(video),
    fee: grouped(fee),
    app_payable_fee: cover === "free" ? "0" : grouped(fee - offer),
    prepayment_allowed: textFlag(practice.prepayment !== "none"),
    prepayment_required: textFlag(practice.prepayment === "required"),
    discount_available: offer > 0 ? 1 : 0,
    app_discount_text: offer > 0 ? `Pay online & get ${practice.discountPercent}% off` : "",
    cashless: cover === "cashless",
    covered_by_insurance: cover !== "none",
    covered_by_campaign: false,
    insurance_limit_reached: cover === "cashless" && (plan?.opdBalance ?? 0) < fee,
    insurance_text: cover === "none" ? "" : coverageText(viewerOf(call)),
    terms_conditions: [],
    ...(offer > 0 && { terms_conditions: DISCOUNT_TERMS.join("\r\n") }),
    ...(video && { terms_conditions: VIDEO_TERMS }),
  };
}
