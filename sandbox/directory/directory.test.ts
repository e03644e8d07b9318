/*
 * Tests the directory through the app's own API functions, so both the requests they build and the
 * records the sandbox returns are covered. Named seed doctors stand for particular traits, which
 * lets a test state who must be listed and who must not. `search` starts from skin specialists in
 * Lahore, and a test passes only the fields it wants to differ.
 */
import { DOMAIN } from "@/api/core/bases";
import { fetchDoctorForInsurance, performDoctorListingsRequest, type DoctorSearch } from "@/api/doctorListings";
import { fetchDoctorComments, fetchDoctorDetail, fetchFreeDoctors } from "@/api/doctors";
import { getHospitalDetail } from "@/api/hospitals";
import { getInstantDoctorsList } from "@/api/instantCall";
import type { DoctorRecord } from "@/model/doctor";
import { ALL_SPECIALTIES } from "@/services/doctors/specialties";
import { sandbox, sessionOf } from "@test/sandbox";

import { pick } from "./pick";
import { CITIES } from "./seed/cities";
import { HOSPITALS } from "./seed/hospitals";
import { DOCTORS } from "./seed/namedDoctors";
import { growSpecialty } from "./seed/seedDirectory";
import { SPECIALTY_IDS } from "./seed/specialties";

/**
 * The changes are spread last, so `{ city: "Multan" }` replaces Lahore and keeps the specialty.
 */
const search = (changes?: DoctorSearch) =>
  performDoctorListingsRequest({ specialization: SPECIALTY_IDS.skin, city: "Lahore", ...changes });
const doctorsOf = async (changes?: DoctorSearch) => (await search(changes)).doctors ?? [];
/**
 * `worker` is turned into a number so that it can be compared with the ids of the seed.
 */
const idsOf = (doctors: DoctorRecord[] = []) => doctors.map(({ worker }) => Number(worker));
const ascending = (values: number[]) => values.toSorted((a, b) => a - b);

test("every specialty shortcut has doctors in Lahore", async () => {
  for (const { id } of ALL_SPECIALTIES) expect(await doctorsOf({ specialization: id })).not.toEqual([]);
});

test("a grown specialty has no namesakes, and the last page asked for counts", async () => {
  const { directory } = sandbox.world;
  growSpecialty(directory, SPECIALTY_IDS.skin, 1000);
  expect(new Set(directory.doctors.map(({ name }) => name)).size).toBe(directory.doctors.length);

  // The address already says page=1, and the calls below append a second page, which must win.
  const address = `${DOMAIN}api/v5/hv/provider/search_doctors?specialization=15&page=1`;
  // At 20 a page, 1000 doctors fill exactly 50 pages: page 50 is still full, and page 51 is empty
  // but keeps the total.
  expect((await fetchDoctorForInsurance(null, `${address}&page=50&`)).doctors).toHaveLength(20);
  expect(await fetchDoctorForInsurance(null, `${address}&page=51`)).toMatchObject({ doctors: [], total_records: 1000 });
});

// Each row gives a filter, a doctor it must list and one it must leave out. In the last row the
// link names Lahore and a condition, while the specialty is blank and the city is Multan.
test.each<[DoctorSearch, keyof typeof DOCTORS, keyof typeof DOCTORS]>([
  [{ gender: "female" }, "discounted", "oneClinic"],
  [{ discountParam: true }, "discounted", "oneClinic"],
  [{ locality: "Johar Town" }, "threeClinics", "oneClinic"],
  [{ videoConsultationParam: true, city: "Multan" }, "threeClinics", "oneClinic"],
  [{ onlineNowFilterApplied: true }, "onlineOnly", "threeClinics"],
  [{ availability: "available-today" }, "onlineOnly", "noSlots"],
  [{ platinumDoc: 1 }, "covered", "oneClinic"],
  [
    { specialization: "", city: "Multan", urlToSend: `${DOMAIN}pakistan/lahore/condition/angina` },
    "cardiologist",
    "oneClinic",
  ],
])("%j lists %s but not %s", async (filter, listed, left) => {
  const ids = idsOf(await doctorsOf(filter));
  // Both checks are needed: a listing that ignored the filter could pass the first, and an empty
  // one would pass the second.
  expect(ids).toContain(DOCTORS[listed].id);
  expect(ids).not.toContain(DOCTORS[left].id);
});

test("near me lists close doctors, the nearest first", async () => {
  const { latitude, longitude } = pick(CITIES, 0);
  const doctors = await doctorsOf({ nearMeParam: true, latitude, longitude });
  const distances = doctors.map(({ distance }) => Number.parseFloat(distance ?? ""));

  // An empty list would also count as sorted; the next check rules that out.
  expect(distances).toEqual(ascending(distances));
  expect(idsOf(doctors)).toContain(DOCTORS.oneClinic.id);
  expect(idsOf(doctors)).not.toContain(DOCTORS.dayOffAndNights.id);
});

test("a health plan splits a listing into covered doctors and the rest", async () => {
  const { token } = sessionOf("insured");
  // The first search supplies the plan's package type, which the next two need to ask for one part
  // each.
  const all = await search({ token });
  const covered = await doctorsOf({ token, insurancePackageType: all.package_type });
  const rest = await doctorsOf({ token, insurancePackageType: all.package_type, excludeInsuredLocations: true });
  const coverOf = (doctors: DoctorRecord[]) =>
    new Set(doctors.flatMap((doctor) => doctor.bookable_hospitals ?? []).map((place) => place.covered_by_insurance));

  // The left side counts doctors returned and the right side is the reported total, so the sum
  // holds only while each part fits in one answer.
  expect(covered.length + rest.length).toBe(all.total_records);
  // A set of only `true` means that no bookable place in that part lacks cover. The last listing
  // is fetched without a token, and there nothing is covered.
  expect([coverOf(covered), coverOf(rest), coverOf(await doctorsOf())]).toEqual([
    new Set([true]),
    new Set([false]),
    new Set([false]),
  ]);
  expect(idsOf(all.platinum_doctors_carousal)).toContain(DOCTORS.covered.id);
  expect((await fetchFreeDoctors(token, 1, "Karachi")).free_doctors).not.toEqual([]);
});

test("a profile's reviews continue where its own three end", async () => {
  const { id } = DOCTORS.manyReviews;
  const first = (await fetchDoctorDetail(id)).doc?.text_reviews ?? [];
  // The profile brings 3 reviews, so the pages start at 3. At ten a page that makes 3 + 10 + 10 =
  // 23, and offset 23 finds nothing more.
  const pages = await Promise.all([3, 13, 23].map((offset) => fetchDoctorComments(id, offset)));
  const reviews = [...first, ...pages.flatMap((page) => page.text_reviews ?? [])];

  // Repeated reviews would shrink the set, and skipped ones would shorten the list, so the two
  // counts together show that the pages neither overlap nor leave gaps.
  expect(new Set(reviews.map((review) => JSON.stringify(review))).size).toBe(23);
  expect(reviews).toHaveLength(23);
  // An id without a doctor gives an empty object, not an error.
  expect(await fetchDoctorDetail(1)).toEqual({});
});

test("a hospital pages its doctors, and keeps its specialities when filtered", async () => {
  const hospitalId = HOSPITALS.large.id;
  const first = await getHospitalDetail({ hospitalId });
  const second = await getHospitalDetail({ hospitalId, offset: 10 });
  const surgeons = await getHospitalDetail({ hospitalId, specializationId: SPECIALTY_IDS.generalSurgery });

  expect(idsOf(first.hospital_doctors)).toHaveLength(10);
  // The first doctor of the second page must be new, which shows that the offset was applied.
  expect(idsOf(first.hospital_doctors)).not.toContain(idsOf(second.hospital_doctors)[0]);
  expect(idsOf(surgeons.hospital_doctors)).toContain(DOCTORS.surgeon.id);
  // Filtering by surgery narrows the doctors only; the list of specialities must stay long, so
  // that another can still be chosen.
  expect(surgeons.hospital_specialization?.length).toBeGreaterThan(6);
});

test("every instant-call specialty has doctors online", async () => {
  const { data } = await getInstantDoctorsList(null);
  // Comparing with four times `true` fixes the number of specialties as well as the minimum of
  // three doctors in each.
  expect(data?.list?.map(({ doctors = [] }) => doctors.length >= 3)).toEqual([true, true, true, true]);
});
