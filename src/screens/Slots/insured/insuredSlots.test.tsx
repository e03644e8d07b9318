/*
 * Runs the insured booking screen against the sandbox server, from opening it to the booking it
 * hands to the next screen. The tests hold back or fail chosen replies to fix the order in which
 * things happen, then check the selected day, the confirm button, the queries sent and the events
 * reported. Most open the screen through one helper as an insured patient; those about guests and
 * missing doctors open the route themselves.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import type { BookingObject } from "@/model/booking";
import { getObjForBooking } from "@/model/bookingObject";
import { navigate, navigationRef } from "@/navigation/NavigationService";
import { dayjs } from "@/services/dates/dayjs";
import { inPakistan } from "@sandbox/core/time";
import { fullName } from "@sandbox/directory/doctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { isScheduled } from "@sandbox/slots/openSlots";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import {
  daysShown,
  idsOf,
  loadingEnded,
  pressDay,
  pressSlot,
  selectedDayPosition,
  slotQueries,
  slotsShown,
  takeSlot,
} from "@test/slotScreens";
import { inTimeZone } from "@test/timeZone";

const doctor = DOCTORS.threeClinics;
const { large, joharTown } = HOSPITALS;
const bookingObj = getObjForBooking({
  doctorId: doctor.id,
  doctorName: fullName(doctor),
  hospitalId: large.id,
  hospitalName: large.name,
  hospitalLocality: large.locality,
  hospitalCity: large.city,
  specialtyId: "5",
  primarySpecialty: "Dermatologist",
});

/**
 * Looked up anew at each call, so that an assertion sees the button as it is after the latest
 * render.
 */
const confirmButton = () => screen.getByRole("button", { name: "Confirm Booking" });

/**
 * Fails unless the booking detail screen is on top, so each use also proves that the patient was
 * sent on.
 */
function handedOn(): BookingObject {
  expect(currentRoute()?.name).toBe("BookingDetail");
  return Reflect.get(currentRoute()?.params ?? {}, "bookingObj");
}

/**
 * Joins the booking's day and time into one moment, read in the time zone that the test has set.
 */
const startOf = ({ date, time }: BookingObject) => dayjs(`${date && date.date} ${time}`);

/**
 * The params are spread after the booking, so a test can add to the route or replace its booking.
 */
async function open(params?: object) {
  await openRoute("Booking", { bookingObj, ...params }, { as: "insured" });
  await daysShown();
}

// The number is how often the note about local time must appear: not at all in Karachi, and once
// in Los Angeles, where the phone's clock differs from the clinic's.
describe.each([
  ["Asia/Karachi", 0],
  ["America/Los_Angeles", 1],
])("in %s", (zone, zoneNotes) => {
  inTimeZone(zone);

  test("the slot shown is the one handed on, and is one that the clinic offers", async () => {
    await open();
    expect(screen.queryAllByText("All time slots are in your local time")).toHaveLength(zoneNotes);
    // Lies beyond the five days of the first load, so the slots pressed next come from a request
    // for that day alone.
    pressDay(8);
    const time = await pressSlot(3);

    const pressed = handedOn();
    const start = startOf(pressed);
    expect(pressed).toMatchObject({ time, duration: "30", hospital_id: String(large.id), covered_by_insurance: true });
    // Checks the moment itself against the clinic's schedule, which would catch a time that looks
    // right on the phone but was shifted between zones.
    expect(doctor.practices.slice(0, 1).map((clinic) => isScheduled(clinic, start.valueOf()))).toEqual([true]);
    expect(eventsSentTo("webengage", "Selected appointment slot")[0]).toMatchObject({
      "Appointment datetime": start.toISOString(),
      "Appointment time slot": inPakistan(start.valueOf()).format("h:mm A"),
    });

    // Going back must keep the slot selected, so that confirming without another press hands on an
    // equal booking.
    await act(async () => navigationRef.goBack());
    expect(screen.getByText(start.format("MMM DD, hh:mm A"))).toBeOnTheScreen();
    await act(async () => fireEvent.press(confirmButton()));
    await loadingEnded();
    expect(handedOn()).toEqual(pressed);
  });
});

describe("in Pakistan", () => {
  inTimeZone("Asia/Karachi");

  test("nothing can be confirmed on a day that is loading or failed, and a late reply moves nothing", async () => {
    await open();
    // Holds the reply for the single day until dayArrives is called, which keeps that day loading
    // as long as the test needs.
    const dayArrives = holdReply("number_of_days=1");
    pressDay(9);
    expect(confirmButton()).toBeDisabled();
    expect(screen.getByText("Fetching time slots...")).toBeOnTheScreen();
    // The first load and the held day make two queries. Waiting for the second makes sure that the
    // fault added next hits the request for day 12 and not this one.
    await waitFor(() => expect(slotQueries()).toHaveLength(2));

    // Applies to one request only, so the later press on "Try again" succeeds.
    sandbox.faults.push({ match: "time_slots", mode: "http-500", times: 1 });
    pressDay(12);
    await screen.findByText("Try again");
    // The reply for day 9 arrives while day 12 is on show; it may fill its own day but must not
    // move the selection or enable the button.
    await dayArrives();
    expect(selectedDayPosition()).toBe(12);
    expect(confirmButton()).toBeDisabled();

    fireEvent.press(screen.getByText("Try again"));
    await slotsShown();
    await act(async () => fireEvent.press(confirmButton()));
    await loadingEnded();
    // A request for one day starts at its midnight, so the last query tells which day was loaded,
    // and the booking must be for that day.
    expect(`${startOf(handedOn()).format("YYYY-MM-DD")} 00:00:00`).toBe(slotQueries().at(-1)?.start_date);
  });

  // Day 9 is outside the first load, so the refresh on return has to fetch it separately to notice
  // that the slot has gone.
  test("a slot that was taken meanwhile is neither offered nor selected on the return", async () => {
    await open();
    pressDay(9);
    const time = await pressSlot(0);
    const start = startOf(handedOn());
    takeSlot(doctor, start.format("YYYY-MM-DD"), time);
    await act(async () => navigationRef.goBack());

    // The chosen time is no longer found in the day, and no other slot is selected in its place.
    await waitFor(() => expect(confirmButton()).toBeDisabled());
    expect(selectedDayPosition()).toBe(9);
    // Coming back refreshes the days but does not count as a second viewing.
    expect(eventsSentTo("webengage", "Viewed appointment slots")).toHaveLength(1);
    // The first slot now offered must be a later one; the times are zero-padded, so comparing them
    // as text gives their order.
    expect((await pressSlot(0)) > time).toBe(true);
  });

  test("a location whose slots do not load can be changed again", async () => {
    await open();
    // Added after the first location has loaded, so it is the new location's slots that fail.
    sandbox.faults.push({ match: "time_slots", mode: "http-500", times: 1 });
    fireEvent.press(screen.getByText("Change"));
    fireEvent.press(await screen.findByText(joharTown.name));
    await screen.findByText("Try again");

    // The failed location has no data of its own; the list of locations comes from the last
    // profile that loaded.
    fireEvent.press(screen.getByText("Change"));
    fireEvent.press(await screen.findByText(large.name));
    await slotsShown();
    expect(screen.getByText(`${large.name} (${large.locality})`)).toBeOnTheScreen();
  });

  test("after a change of location nothing of the old one is asked for, shown or handed on", async () => {
    await open();
    // The old location's reply is held until the new location is on show, so it arrives at the
    // worst moment.
    const oldDayArrives = holdReply("number_of_days=1");
    pressDay(9);
    fireEvent.press(screen.getByText("Change"));
    fireEvent.press(await screen.findByText(joharTown.name));
    expect(confirmButton()).toBeDisabled();
    await screen.findByText(`${joharTown.name} (${joharTown.locality})`);
    // The choice is dropped with the old location, so the selection is back on the first day.
    expect(selectedDayPosition()).toBe(0);
    await oldDayArrives();
    // The escaped bracket matches the header's form, a name followed by its locality in brackets.
    expect(screen.queryByText(new RegExp(`${large.name} \\(`))).toBeNull();

    // The same position as before the change, which must now lead to a query with the new
    // hospital's id.
    pressDay(9);
    await pressSlot(0);
    expect(slotQueries().at(-1)).toMatchObject({ hospital_id: String(joharTown.id), number_of_days: "1" });
    expect(handedOn()).toMatchObject({
      hospital_id: String(joharTown.id),
      hospital_name: joharTown.name,
      hospital_locality: joharTown.locality,
      fee: "2,000",
      cashless: true,
    });
  });

  // Follows one booking through all its events and checks that they agree on doctor, practice and
  // first free slot.
  test("a booking begun on a card reports the profile, the slots and the choice", async () => {
    await open({ skipDoctorDetailScreen: true, source: "Doctor Listing" });
    const time = await pressSlot(0);
    const start = startOf(handedOn());

    // The ids are expected as numbers, although the booking carries the specialty as the text "5".
    const who = { "Doctor name": fullName(doctor), "Doctor ID": doctor.id, "Specialty ID": 5 };
    const practice = {
      ...who,
      Specialty: "Dermatologist",
      "Singular specialty list": "a Dermatologist",
      "Specialty URL": expect.stringMatching(/\/pakistan\/lahore\/dermatologist$/),
      City: "Lahore",
      "Hospital ID": large.id,
      "Practice location": large.name,
    };
    expect(eventsSentTo("webengage", "Viewed doctor profile")).toMatchObject([{ ...who, "Is bookable": true }]);
    // Compared with toEqual, so a field too many fails the test as well. The patient is insured,
    // which makes the last field false without a look at the specialties.
    expect(eventsSentTo("webengage", "Viewed appointment slots")).toEqual([
      {
        ...practice,
        "Earliest available date": start.format("MMM DD"),
        "Earliest available time": start.format("h:mm A"),
        "heliva care doctors available": false,
      },
    ]);
    expect(eventsSentTo("webengage", "Selected appointment slot")).toMatchObject([practice]);
    expect(eventsSentTo("ga4", "view_screen").filter((view) => view?.category === "calendar-screen")).toMatchObject([
      { screen_name: "Appointment Booking Screen", source_of_action: "Doctor Listing", hospital_name: large.name },
    ]);
    expect(reportedPresses()).toMatchObject([
      { entity_type: "slot", entity_name: time, screen_name: "Booking", source_of_action: "calendar-screen" },
    ]);
  });

  // The booking screen keeps the params it was first opened with, so a reused screen would book
  // anew instead of rescheduling.
  test("a reschedule does not revive an earlier booking's screen", async () => {
    await open();
    await pressSlot(0);
    const reschedule = { isReschedule: true, appointmentId: "77", patientId: "5" };
    await act(async () => navigate("Booking", { bookingObj, ...reschedule }));
    await pressSlot(0);

    expect(currentRoute()?.params).toMatchObject(reschedule);
    expect(slotQueries().at(-1)).toMatchObject({ is_reschedule: "true", appointment_id: "77" });
  });

  // With another screen on top, the first press must only close that one; the second resets the
  // navigation and leaves the tabs as the only route.
  test("after an instant call the back key leads home, but only while this screen is on top", async () => {
    await open({ fromScreen: "InstantSuccess" });
    await act(async () => navigate("FavDoctors"));
    phone.pressBack();
    await waitFor(() => expect(currentRoute()?.name).toBe("Booking"));
    phone.pressBack();
    await waitFor(() => expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(["BottomTabs"]));
  });

  // Opened without a user and with ids alone, so the names in the booking can only come from the
  // loaded profile.
  test("a guest is sent to sign in with the booking, also one that began with ids only", async () => {
    await openRoute("AppointmentBookingInsuredScreen", idsOf(doctor, 1));
    const time = await pressSlot(0);
    expect(currentRoute()?.params).toMatchObject({
      goSomeWhere: true,
      bookingObj: { time, doc_name: fullName(doctor), hospital_name: joharTown.name },
    });
  });

  // An unknown doctor closes the screen with a message, while a known doctor without slots keeps
  // it open with the button disabled.
  test("without a profile the screen closes, and without slots nothing can be confirmed", async () => {
    await openRoute("Booking", { docId: "999999", hospital_id: large.id }, { as: "insured" });
    await screen.findByText("Profile does not exist");
    expect(currentRoute()?.name).not.toBe("Booking");

    await act(async () => navigate("Booking", idsOf(DOCTORS.noSlots)));
    await screen.findByText(/The doctor is not available for booking/);
    expect(confirmButton()).toBeDisabled();
  });
});
