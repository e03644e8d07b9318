/*
 * Tests the appointment screen at two levels. The first two tests call its rules with a seeded
 * record and a given time; the others open the route against the sandbox and press what a user
 * would press. A fault must be pushed before the request it is meant to hit, so the order of lines
 * within a test matters.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { fetchAppointmentDetail } from "@/api/appointments";
import { readServerTime } from "@/services/dates/zones";
import { storage } from "@platform/storage";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { canJoin } from "../shared/olderAppointment";
import { canCancel, canPayNow, canReschedule, reminderCountdown } from "./detailRules";

/**
 * findByRole waits for the button, so a press may directly follow a step that loads something.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));

const open = (appointmentId: number | string, fromScreen?: string) =>
  openRoute("AppointmentDetail", { appointmentId, fromScreen }, { as: "regular" });

test("what is offered follows the minutes to the start, with each record's own cut-off", async () => {
  const record = await fetchAppointmentDetail(APPOINTMENTS.cashVisit, sessionOf("regular").token);
  // Puts the clock the given minutes before the start, or after it when negative. Leaving out the
  // cut-off sets it to undefined, which overrides the seeded value.
  const offered = (minutes: number, hide_cancel_reschedule_button_before_minutes?: number, status = record.status) => {
    const now = readServerTime(record.start).valueOf() - minutes * 60_000;
    const appointment = { ...record, status, hide_cancel_reschedule_button_before_minutes };
    return [canReschedule, canCancel, canPayNow, reminderCountdown].map((rule) => rule(appointment, now));
  };

  // At 8 hours and 1 minute everything is offered and no countdown shows yet.
  expect(offered(481)).toEqual([true, true, true, undefined]);
  // The record's own cut-off of 60 minutes stops rescheduling alone. The countdown shows the whole
  // minutes left plus one: 45 gives 46, and 30.9 gives 31.
  expect(offered(45, 60)).toEqual([false, true, true, "0h 46m"]);
  expect(offered(31)).toEqual([true, true, true, "0h 32m"]);
  // Without an own cut-off, cancelling and paying have ended at 30.9 minutes, while rescheduling
  // lasts until some point before 29.9.
  expect(offered(30.9)).toEqual([true, false, false, "0h 31m"]);
  expect(offered(29.9)).toEqual([false, false, false, "0h 30m"]);
  expect(offered(-1)).toEqual([false, false, false, undefined]);
  // The time alone would allow all three, so the status is what turns them off.
  expect(offered(45, 0, "CANCELLED")).toEqual([false, false, false, undefined]);
});

test("a consultation that has been called off can't be joined", async () => {
  const record = await fetchAppointmentDetail(APPOINTMENTS.videoInWindow, sessionOf("regular").token);
  // Both calls use the same record, and only the status differs, so the refusal comes from it.
  const joinable = [record.status, "CANCELLED"].map((status) => canJoin({ ...record, status }, Date.now(), false));
  expect(joinable).toEqual([true, false]);
});

test("an unpaid appointment is cancelled without a question, and a failure is shown", async () => {
  // Unreadable JSON under this key must not keep the appointment from being cancelled.
  await storage.setItem("medicalRecordsObject", "{not json");
  // Only the first request fails, so the same presses succeed the second time.
  sandbox.faults.push({ match: "appointment/delete", mode: "http-500", times: 1 });
  await open(APPOINTMENTS.cashVisit);
  await press("More options");
  await press("Cancel Appointment");
  await screen.findByText("Something went wrong. Please try again later");
  // The event must be logged for a cancellation that succeeded, not for an attempt.
  expect(JSON.stringify(phone.analytics)).not.toContain("Appointment cancelled");

  await press("More options");
  await press("Cancel Appointment");
  await screen.findByText("Your appointment has been cancelled");
  await screen.findAllByText("Video Consultation");
  expect(currentRoute()?.name).toBe("AppointmentListings");
  expect(JSON.stringify(phone.analytics)).toContain("Appointment cancelled");
});

test("an appointment on show stays when it cannot be brought up to date", async () => {
  await open(APPOINTMENTS.paidVisit);
  await screen.findByText("Patient's Name");
  // Pushed after the first load, so that only the refresh on coming back fails.
  sandbox.faults.push({ match: "fetch_appointments_detail", mode: "http-500" });
  await act(() => phone.putAwayFor(10 * 60_000));
  await screen.findByText("Something went wrong. Please try again later");
  expect(screen.getByText("Patient's Name")).toBeOnTheScreen();
});

test("a push about the appointment on show loads it again", async () => {
  const push = { notification: {}, data: { type: "Appointment_Detail", apptId: String(APPOINTMENTS.paidVisit) } };
  await open(APPOINTMENTS.paidVisit);
  await screen.findByText("Patient's Name");
  await phone.receive({ push, state: "opened" });
  // One request came from opening the screen, the other from the push.
  await waitFor(() => expect(sandbox.requestsTo("fetch_appointments_detail")).toHaveLength(2));
});

test("the back key is the screen's own only while it is on top", async () => {
  // Coming from BookingSuccess gives the screen a back action of its own, which the test needs to
  // tell the two presses apart.
  await open(APPOINTMENTS.awaitingFeedback, "BookingSuccess");
  await press("No");
  expect(currentRoute()).toMatchObject({
    name: "Feedback",
    params: { appointmentId: `${APPOINTMENTS.awaitingFeedback}`, visited: false, from: true, edit: false },
  });

  // Feedback is on top, so this press must close it alone. The second request for medical records
  // shows that the detail screen has come back into use.
  phone.pressBack();
  await waitFor(() => expect(sandbox.requestsTo("fetch_medical_records")).toHaveLength(2));
  expect(currentRoute()?.name).toBe("AppointmentDetail");
  // Now the detail screen is on top, and its own action leads to the list of appointments.
  phone.pressBack();
  await screen.findByText("Upcoming");
});

test("a link's id cannot add to the query, and a refusal leaves the screen", async () => {
  sandbox.faults.push({ match: "fetch_appointments_detail", mode: "refuse" });
  await open("1&user_id=2");

  await screen.findByText("Something went wrong. Please try again later");
  expect(currentRoute()?.name).not.toBe("AppointmentDetail");
  // The & and = arrive as %26 and %3D, so the whole text stays the value of appt_id and no user_id
  // parameter is added.
  expect(sandbox.requestsTo("fetch_appointments_detail")[0]?.url).toContain("appt_id=1%26user_id%3D2");
});

test("a record for a visit names its doctor although the doctor's profile has not loaded", async () => {
  // With the profile failing, the doctor's name has to come from the appointment.
  sandbox.faults.push({ match: "provider/profile", mode: "http-500" });
  await open(APPOINTMENTS.paidVisit);
  await press("Add Medical Records");
  await press("Upload files");
  await screen.findByText("Share record with doctor");
  expect(screen.getByRole("button", { name: /^Doctor/ })).toHaveTextContent(/Dr. Taimur Lodhi$/);
});
