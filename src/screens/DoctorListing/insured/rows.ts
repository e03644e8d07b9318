/*
 * Turns a page of doctors into typed list rows and inserts a carousel when the reply brings one.
 */
import type { DoctorRecord } from "@/model/doctor";
import type { OnlineNowBlock } from "@/model/doctorSearch";

import type { DoctorPage } from "../search/useDoctorPages";

export type ListingRow =
  | { type: "doctor"; data: DoctorRecord }
  | { type: "platinum_carousel"; data: DoctorRecord[] }
  | { type: "online_now_carousel"; data: OnlineNowBlock };

/** The doctors of a page with at most one carousel among them. The platinum one wins. */
export function formateData({ page, doctors, reply }: DoctorPage, isPlatinumApplied: boolean) {
  const { platinum_doctors_carousal: platinum, online_now_config_and_doctors: online } = reply;
  const rows = doctors.map((data): ListingRow => ({ type: "doctor", data }));

  if (platinum?.length && !isPlatinumApplied) {
    // On page 1 the carousel follows the first doctor. On later pages it stands ten rows from the
    // end: index 10 of 20. With fewer than ten doctors the index is negative and counts from the
    // end, so 7 doctors give -3, which is index 4.
    rows.splice(page === 1 ? 1 : doctors.length - 10, 0, { type: "platinum_carousel", data: platinum });
  } else if (online?.online_now_doctors?.length && doctors.length > 0) {
    const position = online.mobile_show_online_now_list_after_doctor_cards ?? 0;
    rows.splice(position, 0, { type: "online_now_carousel", data: online });
  }
  return rows;
}
