/*
 * Drives the booking calendar through the running app: the tests open a route, press days and
 * slots, then check the store's bookingInfo, the current route, the slot queries and the analytics
 * events. A press on a slot stores it and moves on to the next screen, so going back is how a test
 * returns to the calendar. holdReply and sandbox.faults delay replies or make them fail, and must
 * be set up before the step that sends the request.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate, navigationRef } from "@/navigation/NavigationService";
import { formatDateWithTime } from "@/services/dates/slotTexts";
import { setDoctorSelection } from "@/state/slices/booking";
import { store } from "@/state/store";
import { fullName } from "@sandbox/directory/doctors";
import { ONLINE_CLINIC } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import type { Doctor } from "@sandbox/directory/types";
import { isScheduled } from "@sandbox/slots/openSlots";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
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
  swipeToDay,
  takeSlot,
} from "@test/slotScreens";
import { inTimeZone } from "@test/timeZone";

const { oneClinic, onlineOnly, noSlots, threeClinics } = DOCTORS;

/**
 * Reads the store at each call, because a dispatch replaces the state and a kept copy would be
 * stale.
 */
const booking = () => store.getState().booking.bookingInfo;
/**
 * String() evens out ids held as numbers or strings. A missing id becomes "undefined", so the
 * comparison fails instead of the helper throwing.
 */
const bookedIds = () => ({
  docId: String(booking().doctor?.worker),
  hospital_id: String(booking().hospital?.hospital_id),
});
/**
 * getByRole throws unless exactly one button matches, so each use also checks that the bar has
 * left its skeleton.
 */
const bookButton = () => screen.getByRole("button", { name: /^Book (Clinic Visit|Online Consultation)$/ });

/**
 * Fills the store's selection directly, which is what a calendar opened without ids in its route
 * has to go by.
 */
function storeDoctor(doctor: Doctor) {
  const { docId, hospital_id } = idsOf(doctor);
  store.dispatch(
    setDoctorSelection({ doctor: { worker: docId, doc_name: fullName(doctor) }, hospital: { hospital_id } }),
  );
}

// The second column is the time_zone expected in the first slot query: none for Asia/Karachi, the
// zone's own name for America/Los_Angeles.
describe.each([
  ["Asia/Karachi", undefined],
  ["America/Los_Angeles", "America/Los_Angeles"],
])("in %s", (zone, askedZone) => {
  inTimeZone(zone);

  test("the slot shown is the one handed on, and is one that the clinic offers", async () => {
    await openRoute("AppointmentCalendar", { ...idsOf(oneClinic), isReschedule: true }, { as: "regular" });
    await daysShown();
    pressDay(2);
    const time = await pressSlot(3);

    const { day = "", slot, duration } = booking().slot ?? {};
    expect([slot, duration]).toEqual([time, "30"]);
    // Day and time are joined without an offset, so Date.parse reads them in the zone under test.
    // The list equals [true] only if the doctor has a single practice and that practice offers the
    // slot.
    expect(oneClinic.practices.map((clinic) => isScheduled(clinic, Date.parse(`${day}T${slot}`)))).toEqual([true]);
    expect(currentRoute()).toMatchObject({ name: "ConsultationDetails", params: { isReschedule: true } });
    expect(slotQueries()[0]?.time_zone).toBe(askedZone);

    // Coming back has to show the same slot, and the button has to hand on the same day, time,
    // duration and isReschedule flag as the press on the chip did.
    await act(async () => navigationRef.goBack());
    expect(screen.getByText(formatDateWithTime(day, time))).toBeOnTheScreen();
    await act(async () => fireEvent.press(bookButton()));
    await loadingEnded();
    expect(booking().slot).toEqual({ day, slot, duration });
    expect(currentRoute()?.params).toMatchObject({ isReschedule: true, category: "Clinic Visit" });
  });
});

describe("in Pakistan", () => {
  inTimeZone("Asia/Karachi");

  test("opened by ids, it neither shows nor hands on the store's earlier doctor, even without a profile", async () => {
    await startApp();
    // The earlier doctor is stored first, so that anything left over from it would show up below.
    act(() => storeDoctor(oneClinic));
    // With the profile request failing, the doctor's name checked at the end has to come from
    // another source.
    sandbox.faults.push({ match: "provider/profile", mode: "http-500" });
    // Holding the slots back keeps the loading state open long enough to check what is shown and
    // stored during it.
    const slotsArrive = holdReply("time_slots");
    await act(async () => navigate("Booking", idsOf(onlineOnly)));
    await screen.findByLabelText("Loading slots");
    expect(screen.queryByText(fullName(oneClinic))).toBeNull();
    expect(bookedIds()).toEqual(idsOf(onlineOnly));

    await slotsArrive();
    await screen.findByText("Online Consultation");
    await pressSlot(0);
    expect(booking()).toMatchObject({
      doctor: { doc_name: fullName(onlineOnly) },
      hospital: { video_consultation: true },
    });
    // The app was started without a user, unlike the tests with as: "regular", so the press leads
    // to a route that carries the checkout in goSomeWhere.
    expect(currentRoute()?.params).toMatchObject({ goSomeWhere: "ConsultationDetails" });
  });

  test("of two calendars in the stack, each books its own doctor", async () => {
    // The first calendar's profile stays away until the second calendar has booked, so its late
    // reply could overwrite the wrong booking.
    const firstProfileArrives = holdReply(`profile?doctor_id=${oneClinic.id}`);
    await openRoute("Booking", idsOf(oneClinic), { as: "regular" });
    await daysShown();
    await act(async () => navigate("Booking", idsOf(threeClinics, 1)));
    await screen.findByText(fullName(threeClinics));
    await pressSlot(0);
    await firstProfileArrives();
    expect(bookedIds()).toEqual(idsOf(threeClinics, 1));

    // The first step back leaves the checkout, the second leaves the other doctor's calendar.
    await act(async () => navigationRef.goBack());
    await act(async () => navigationRef.goBack());
    expect(screen.getByText(fullName(oneClinic))).toBeOnTheScreen();
    await pressSlot(0);
    expect(bookedIds()).toEqual(idsOf(oneClinic));
  });

  test("another doctor's booking, begun over an open checkout, leads back to it screen by screen", async () => {
    await openRoute("AppointmentCalendar", idsOf(oneClinic), { as: "regular" });
    await pressSlot(0);
    await act(async () => navigate("DoctorDetail", { id: onlineOnly.id }));
    await press("Consult Online");
    await pressSlot(0);
    await screen.findByText(`Book Online Consultation with ${fullName(onlineOnly)}`);

    // The stack is now calendar, checkout, profile, calendar, checkout. Three steps back therefore
    // land on the second calendar, the profile and the first checkout.
    for (const name of ["AppointmentCalendar", "DoctorDetail", "ConsultationDetails"]) {
      await act(async () => navigationRef.goBack());
      expect(currentRoute()?.name).toBe(name);
    }
    // The route name alone would not show whose checkout this is; the text proves that the first
    // doctor is back.
    await screen.findByText(`Book Clinic Consultation with ${fullName(oneClinic)}`);
  });

  test("a calendar that is returned to for another doctor starts over", async () => {
    await startApp({ as: "regular" });
    for (const doctor of [oneClinic, onlineOnly]) {
      await act(async () => {
        // The doctor is stored before navigating, as the route gets no ids. In the second round a
        // calendar for the first doctor already lies in the stack.
        storeDoctor(doctor);
        navigate("AppointmentCalendar");
      });
      await screen.findByText(fullName(doctor));
      await pressSlot(0);
      expect(bookedIds()).toEqual(idsOf(doctor));
      expect(slotQueries().at(-1)?.doctor_id).toBe(String(doctor.id));
    }
  });

  test("a far day cannot be booked while it loads, and its late reply does not move the selection", async () => {
    await openRoute("Booking", idsOf(oneClinic));
    await daysShown();
    // Set up after the first load, so it holds only the later request for a single day.
    const dayArrives = holdReply("show_future_available_days=false");
    // Two presses on the same loading day must send one request: with the first load that makes
    // the two queries expected below.
    pressDay(12);
    pressDay(12);
    expect(bookButton()).toBeDisabled();

    await waitFor(() => expect(slotQueries()).toHaveLength(2));
    // The user moves to another day before the held reply arrives; the reply must not pull the
    // selection back to the far day.
    pressDay(1);
    await dayArrives();
    expect(selectedDayPosition()).toBe(1);
    expect(bookButton()).toBeEnabled();

    swipeToDay(6);
    // Two more queries join the two counted earlier, and the selection stays on the day that was
    // swiped to.
    await waitFor(() => expect(slotQueries()).toHaveLength(4));
    expect(selectedDayPosition()).toBe(6);
  });

  test.each(["http-500", "refuse", "empty", "drop"] as const)(
    "a load that fails (%s) can be tried again",
    async (mode) => {
      // times: 1 uses the fault up on the first request, so the retry gets a normal reply.
      sandbox.faults.push({ match: "time_slots", mode, times: 1 });
      await openRoute("Booking", idsOf(oneClinic));
      const retry = await screen.findByText("Try again");
      await loadingEnded();
      fireEvent.press(retry);
      await daysShown();

      // The same fault again, this time for the load of a single day.
      sandbox.faults.push({ match: "time_slots", mode, times: 1 });
      pressDay(12);
      await screen.findByText(/^(The server|Something went wrong)/);
      // A failed day must not pass for a day without slots.
      expect(screen.queryByText("No slots available")).toBeNull();
      // Pressing the failed day again retries it through selectDay, which the page's own "Try
      // again" button calls too.
      pressDay(12);
      await slotsShown();
    },
  );

  test("the way from a profile to checkout is reported", async () => {
    await openRoute("DoctorDetail", { id: threeClinics.id }, { as: "regular" });
    await press("Consult Online");
    await pressSlot(0);
    await act(async () => navigationRef.goBack());
    await act(async () => fireEvent.press(bookButton()));
    await loadingEnded();

    const [profile, calendar] = ["Doctor Detail Screen", "Appointment Calendar Screen"];
    // Practice 3 is the online one here, as the hospital_name expected below is ONLINE_CLINIC's.
    const { docId, hospital_id } = idsOf(threeClinics, 3);
    const { day, slot } = booking().slot ?? {};
    const doctor = { profile_name: fullName(threeClinics), user_type: "Patient" };
    // arrayContaining ignores order and further events, but each object listed has to match in all
    // its fields.
    expect(eventsSentTo("ga4", "view_screen")).toEqual(
      expect.arrayContaining([
        {
          ...doctor,
          screen_name: profile,
          category: "doctor",
          city: "Lahore",
          screen_type: "detail",
          profile_category: expect.stringContaining("Dermatologist"),
          profile_id: threeClinics.id,
          source_of_action: "Doctor Listing",
        },
        {
          ...doctor,
          screen_name: calendar,
          category: "Online Consultation",
          profile_id: docId,
          hospital_id,
          hospital_name: ONLINE_CLINIC.name,
          source_of_action: "DoctorDetail",
        },
      ]),
    );
    // toMatchObject compares array lengths, so exactly these three presses may be reported, in
    // this order. The slot's entity_name has the form of a slot id, such as
    // 2025-08-05-evening-18:00.
    expect(reportedPresses()).toMatchObject([
      { entity_name: "Consult Online", screen_name: profile, source_of_action: "doctor-profile" },
      { entity_type: "slot", entity_name: expect.stringMatching(`^${day}-[a-z]+-${slot}$`), screen_name: calendar },
      { entity_name: "Book Online Consultation", screen_name: calendar, source_of_action: "DoctorDetail" },
    ]);
  });

  test("a slot that was taken meanwhile is gone on the return, and a link to the open calendar brings new days", async () => {
    await openRoute("Booking", idsOf(oneClinic), { as: "regular" });
    await daysShown();
    pressDay(1);
    const time = await pressSlot(0);
    const { day = "" } = booking().slot ?? {};
    // The slot goes after it was chosen and before the return, so only a fresh load on the return
    // can reveal it.
    takeSlot(oneClinic, day, time);
    await act(async () => navigationRef.goBack());

    await waitFor(() => expect(screen.queryByText(formatDateWithTime(day, time))).toBeNull());
    // Only the slot is dropped; the chosen day stays selected.
    expect(selectedDayPosition()).toBe(1);
    expect(bookButton()).toBeDisabled();
    const next = await pressSlot(0);
    // Zero-padded times sort as text in clock order, "09:15" after "09:00". With the first slot
    // taken, the new first one must be later.
    expect(next > time).toBe(true);

    await act(async () => navigationRef.goBack());
    // One query for the opening and one for each of the two returns; the link to the open calendar
    // then adds the fourth.
    await waitFor(() => expect(slotQueries()).toHaveLength(3));
    await act(async () => navigate("Booking", idsOf(oneClinic)));
    await waitFor(() => expect(slotQueries()).toHaveLength(4));
  });

  test("a doctor without slots leaves nothing loading and nothing to book", async () => {
    await openRoute("Booking", idsOf(noSlots));
    await screen.findByText("No slots available");
    await loadingEnded();
    // Finding the button at all shows that the bar has stopped loading, since its skeleton has
    // none.
    expect(bookButton()).toBeDisabled();
  });
});
