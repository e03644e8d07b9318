/*
 * Checks how the home cards and the home data combine into the ongoing activity, and how the two
 * date formatters word a date. The first test passes raw banners through `flattenBanners` and then
 * `ongoingActivity`, so it covers both together. The date table runs once per time zone.
 */
import { flattenBanners } from "@/model/homeBanners";
import { inTimeZone } from "@test/timeZone";

import { formatApptDate, formatSurgeryDate } from "./activityTexts";
import { ongoingActivity } from "./ongoingActivity";

test("the cards come first, the home data fills their gaps, and a lab booking shows once", () => {
  // Covers each way a card can have nothing to show: an empty list, null data and a queue without
  // consultations. Lab entries share key 7 under two field names, and two have no key.
  const banners = flattenBanners([
    { banner_type: "upcoming_appointment", data: { appt_id: 1 } },
    { banner_type: "upcoming_medicine", data: [] },
    { banner_type: "upcoming_surgery", data: null },
    { banner_type: "instant_consultations_queue", data: { heading: "Empty" } },
    {
      banner_type: "instant_consultations_queue",
      data: { heading: "Waiting", consultations: [{ queue_id: 5, specialization_id: 58 }] },
    },
    {
      banner_type: "upcoming_lab_appointment",
      data: [
        { lab_booking_id: 7, reference_id: 1 },
        { id: 7, reference_id: 2 },
        { reference_id: 3 },
        { reference_id: 4 },
      ],
    },
  ]);

  // Appointment 2 must lose to the card's appointment 1, while order 9 fills in for the empty
  // medicine card.
  const activity = ongoingActivity(banners, {
    upcoming_appointment: [{ appt_id: 2 }],
    upcoming_pharmacy: { medicine_order_id: 9 },
  });

  // Arrays must match in length here, so an extra lab or queue entry fails the test.
  expect(activity).toMatchObject({
    instantCalls: [{ heading: "Waiting", queue_id: 5 }],
    upcomingAppointment: [{ appt_id: 1 }],
    upcomingLabAppointments: [{ reference_id: 1 }, { reference_id: 3 }, { reference_id: 4 }],
    upcomingPharmacy: { medicine_order_id: 9 },
    upcomingSurgery: undefined,
  });
});

// The stamp carries no offset and is read as Karachi time, so 15:07 there is 10:07 in London. The
// two formats differ in the space before AM or PM.
describe.each([
  ["Asia/Karachi", "5 Mar 2025 | 3:07 PM", "5 Mar 2025 | 3:07PM"],
  ["Europe/London", "5 Mar 2025 | 10:07 AM", "5 Mar 2025 | 10:07AM"],
])("in %s", (zone, ...shown) => {
  inTimeZone(zone);

  // Text that is no date comes back unchanged, and a missing one becomes an empty string.
  test.each([
    ["2025-03-05 15:07:00", ...shown],
    ["to be confirmed", "to be confirmed", "to be confirmed"],
    [undefined, "", ""],
  ])("the date %s is shown as %s", (text, appointment, surgery) => {
    expect([formatApptDate(text), formatSurgeryDate(text)]).toEqual([appointment, surgery]);
  });
});
