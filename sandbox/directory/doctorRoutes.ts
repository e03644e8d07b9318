/*
 * Registers the directory's GET routes on the given Api: doctor search, one profile, a doctor's
 * written reviews and the free doctors for an insured account. The handlers read doctors from
 * call.world.directory and leave the shaping of records to the builders they import, so what
 * remains here is lookup, filtering and paging. Both search addresses share one handler, because
 * readSearch can take the criteria from the query or from the path.
 */
import type { DoctorReviewsResponse } from "@/model/review";

import type { Api, Handler } from "../core/api";
import { fail } from "../core/refusals";
import { findDoctor, homeOf } from "./doctors";
import { readSearch } from "./listing/readSearch";
import { searchResponse } from "./listing/searchResponse";
import { briefDoctorRecord } from "./records/doctorRecord";
import { profileResponse } from "./records/profileResponse";
import { reviewsOf } from "./reviews";
import { viewerOf } from "./viewer";

const PAGE_SIZE = 10;

export function doctorRoutes(api: Api) {
  const search: Handler = (call) => searchResponse(call.world.directory, readSearch(call), viewerOf(call));
  api.get("api/v5/hv/provider/search_doctors", search);
  api.get("api/v5/hv/provider/search_doctors/pakistan/*", search);

  api.get("api/v5/hv/provider/profile", (call) => {
    const { directory } = call.world;
    const doctor = findDoctor(directory, call.text("doctor_id"));
    // An unknown doctor_id gets an empty object here, while the reviews route refuses it with a
    // 404.
    return doctor ? profileResponse(doctor, directory, viewerOf(call)) : {};
  });

  api.get("api/v3/provider/free_text_reviews", (call): DoctorReviewsResponse => {
    const doctor = findDoctor(call.world.directory, call.text("doctor_id")) ?? fail(404, "Doctor not found.");
    return {
      text_reviews: reviewsOf(doctor, call.number("offset") ?? 0, PAGE_SIZE),
      total_reviews: doctor.reviewCount,
      config_param: { free_text_reviews_page_size: PAGE_SIZE, free_text_reviews_to_be_fetched: 5 },
    };
  });

  api.get("api/v5/hv/user/free_doctors", (call) => {
    const isInsured = call.account().plans.length > 0;
    // For an account without plans the filter lets nobody through, so the reply is an empty list
    // with status true.
    const free = call.world.directory.doctors.filter(
      (doctor) =>
        isInsured &&
        homeOf(doctor).city === call.text("city") &&
        doctor.practices.some(({ cover }) => cover === "free"),
    );
    // Pages count from 1: page_number 3 gives (3 - 1) * 10 = 20, so indexes 20 to 29 of the
    // filtered list are sent.
    const start = ((call.number("page_number") ?? 1) - 1) * PAGE_SIZE;
    return {
      status: true,
      free_doctors: free.slice(start, start + PAGE_SIZE).map((doctor) => briefDoctorRecord(doctor, call.origin)),
    };
  });
}
