/*
 * Serves an account's favourite doctors ten to a page, and adds doctors to them. Both handlers
 * work on the same list of ids on the account. New ids go to its front, so the first page opens
 * with the doctor added last.
 */
import type { FavoriteDoctor, FavoriteDoctorsPage } from "@/model/favoriteDoctor";

import type { Api } from "../core/api";
import { refuse } from "../core/refusals";
import { findDoctor, fullName, portraitUrl, specialtyOf } from "../directory/doctors";
import type { Doctor } from "../directory/types";

const PAGE_SIZE = 10;

const favoriteRecord = (doctor: Doctor, origin: string): FavoriteDoctor => ({
  doctor_id: String(doctor.id),
  doctor_name: fullName(doctor),
  doctor_profile_image: portraitUrl(doctor, origin),
  specializations: specialtyOf(doctor).name,
  degree: specialtyOf(doctor).degree,
});

export function favoriteRoutes(api: Api) {
  api.get("api/v5/hv/user/favorite_doctors", (call): FavoriteDoctorsPage => {
    // Pages count from 1, and a request without a number gets the first. Page 3 starts at (3 - 1)
    // * 10 = 20.
    const start = ((call.number("page_number") ?? 1) - 1) * PAGE_SIZE;
    const ids = call.account().favoriteDoctorIds.slice(start, start + PAGE_SIZE);
    // An id that finds no doctor is dropped after the slice, so a page can hold fewer than ten
    // although more follow.
    const doctors = ids.flatMap((id) => findDoctor(call.world.directory, id) ?? []);
    return {
      status: true,
      limit: PAGE_SIZE,
      favorite_doctors: doctors.map((doctor) => favoriteRecord(doctor, call.origin)),
    };
  });

  api.post("api/v2/providers/doctor_favorite", (call) => {
    const account = call.account();
    const { id } = findDoctor(call.world.directory, call.text("prov_id")) ?? refuse("This doctor does not exist.");
    // A Set keeps the first of two equal ids, so adding a doctor again moves it to the front: 7
    // added to [3, 7] gives [7, 3].
    account.favoriteDoctorIds = [...new Set([id, ...account.favoriteDoctorIds])];
    return { status: true };
  });
}
