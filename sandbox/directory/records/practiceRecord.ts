/*
 * Describes one doctor's practice at one location: where it is, what this viewer pays and when it
 * is open. Prices depend on the viewer's cover through priceFields, while times come from the
 * schedule helpers. doctorRecord calls practiceRecord for each bookable practice it lists.
 */
import type { DialNumber, PracticeLocationRecord } from "@/model/doctor";

import { textFlag } from "../../core/flags";
import { rupees } from "../../payments/money";
import { hospitalOf, isOnline, payableFee } from "../doctors";
import { isOnlineNow } from "../openingHours";
import type { Doctor, Hospital, Practice } from "../types";
import { coverageText, isCovered, type Viewer } from "../viewer";
import { availabilityFields, weeklySchedule } from "./schedule";

/**
 * The number ends in the hospital's id, so hospitals with different ids get different numbers.
 */
export const receptionOf = ({ id, name }: Hospital): DialNumber => ({ name, phone: `0420000${id}` });

function priceFields(practice: Practice, viewer: Viewer) {
  const covered = isCovered(practice, viewer);
  // Cover rules out the discount. With a fee of 2000 and 10% off, an uncovered viewer pays 1800
  // and sees 2000 as the original fee; a covered one has 2000 as the payable amount and no
  // discount fields.
  const discounted = !covered && practice.discountPercent > 0;
  const payable = discounted ? payableFee(practice) : practice.fee;
  // Amounts are sent as text, and a missing walkInFee becomes empty text instead of "undefined".
  // "FREE" needs both cover for this viewer and a practice whose cover is "free"; otherwise the
  // payable amount is shown.
  return {
    fee: String(practice.fee),
    app_payable_fee: String(payable),
    maximum_fee: covered ? "" : String(practice.walkInFee ?? ""),
    fee_text: covered && practice.cover === "free" ? "FREE" : rupees(payable),
    original_fee_text: discounted ? rupees(practice.fee) : "",
    discount_available: discounted ? 1 : 0,
    app_discount_text: discounted ? `Pay online & get ${practice.discountPercent}% off` : "",
    hide_discount_icon: false,
    covered_by_insurance: covered,
    covered_by_campaign: false,
    cashless: covered && practice.cover === "cashless",
    insurance_text: covered ? coverageText(viewer) : "",
  };
}

export function practiceRecord(doctor: Doctor, practice: Practice, viewer: Viewer): PracticeLocationRecord {
  const hospital = hospitalOf(practice);
  // Worked out once because both the weekly schedule and the two-day one use it. The latter takes
  // the first two entries, with null where the week is shorter.
  const week = weeklySchedule(practice.schedule);
  return {
    hospital_id: String(hospital.id),
    subs_name: hospital.name,
    locality: hospital.locality,
    city: hospital.city,
    address: hospital.address,
    latitude: hospital.position?.latitude ?? null,
    longitude: hospital.position?.longitude ?? null,
    video_consultation: textFlag(isOnline(practice)),
    is_bookable: textFlag(practice.bookable),
    allow_online_booking: textFlag(practice.bookable),
    has_active_subs: textFlag(doctor.subscribed),
    ...priceFields(practice, viewer),
    ...availabilityFields(doctor, practice),
    doc_online_available: isOnlineNow(doctor, practice),
    weekly_schedule: week,
    two_day_schedule: { firstDay: week[0] ?? null, secondDay: week[1] ?? null },
    numbers_to_dial: isOnline(practice) ? [] : [receptionOf(hospital)],
  };
}
