/*
 * Checks where `formateData` puts the carousel among the doctor rows, and which carousel it picks.
 * Both tests use bare objects with a worker number as doctors, since the function passes their
 * data through unread.
 */
import { formateData } from "./rows";

// With 7 doctors on page 2 the index is 7 - 10 = -3, which `splice` counts from the end, giving 4.
// An `after` of 25 is cut to the 20 rows there are.
test.each([
  { page: 1, count: 20, platinumPill: false, after: 3, carousel: ["platinum_carousel", 1] },
  { page: 2, count: 20, platinumPill: false, after: 3, carousel: ["platinum_carousel", 10] },
  { page: 2, count: 7, platinumPill: false, after: 3, carousel: ["platinum_carousel", 4] },
  { page: 1, count: 20, platinumPill: true, after: 3, carousel: ["online_now_carousel", 3] },
  { page: 1, count: 20, platinumPill: true, after: 25, carousel: ["online_now_carousel", 20] },
  { page: 1, count: 0, platinumPill: true, after: 3, carousel: [] },
])("page $page of $count doctors holds $carousel", ({ page, count, platinumPill, after, carousel }) => {
  const doctors = Array.from({ length: count }, (_, worker) => ({ worker }));
  const reply = {
    platinum_doctors_carousal: [{ worker: 1 }],
    online_now_config_and_doctors: {
      online_now_doctors: doctors,
      mobile_show_online_now_list_after_doctor_cards: after,
    },
  };

  const rows = formateData({ page, doctors, reply }, platinumPill);

  // Leaves out the doctor rows and flattens the rest to type and index, so a second carousel would
  // lengthen the array and fail the case.
  expect(rows.flatMap(({ type }, index) => (type === "doctor" ? [] : [type, index]))).toEqual(carousel);
});

test("an online-now block without its doctors makes no carousel", () => {
  const reply = { online_now_config_and_doctors: JSON.parse("{}") };
  expect(formateData({ page: 1, doctors: [{ worker: 1 }], reply }, false)).toHaveLength(1);
});
