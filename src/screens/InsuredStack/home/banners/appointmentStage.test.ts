/*
 * Pins down the wording of the countdown and the moments at which an appointment counts as ongoing
 * and can be joined. The time is passed in as an argument, so no clock has to be faked.
 */
import { appointmentStage, countdownText } from "./appointmentStage";

const HOUR = 3600;

// One second short of two hours is 7199 seconds: 119 whole minutes plus the one begun make 120,
// hence "2h".
test.each([
  [53 * HOUR, "2d 5h Remaining"],
  [24 * HOUR, "1d"],
  [2 * HOUR - 1, "2h Remaining"],
  [44.5 * 60, "45m Remaining"],
  [1, "1m Remaining"],
  [NaN, ""],
])("%d seconds before the start reads %p", (seconds, text) => {
  expect(countdownText(seconds)).toBe(text);
});

// At 10:45 the window has closed at 10:40, so even a call that rang no longer allows joining.
test.each([
  ["1", "09:55", false, "Upcoming Appointment", false],
  ["1", "09:30", true, "Ongoing Appointment", true],
  ["1", "10:00", false, "Ongoing Appointment", true],
  ["1", "10:45", true, "Upcoming Appointment", false],
  ["0", "09:55", false, "Upcoming Appointment", false],
  ["0", "10:05", false, "Ongoing Appointment", false],
])(
  "with video %p, at %s (rung: %p) a ten o'clock visit is an %s",
  (is_video_consultation, time, hasRung, heading, canJoin) => {
    // The server's times carry no zone; the expectations hold when they are read at +05:00, like
    // the time passed in.
    const appointment = {
      appt_id: 1,
      is_video_consultation,
      appt_date: "2030-05-06 10:00:00",
      window_start: "2030-05-06 09:50:00",
      window_end: "2030-05-06 10:40:00",
    };
    expect(appointmentStage(appointment, Date.parse(`2030-05-06T${time}:00+05:00`), hasRung)).toMatchObject({
      heading,
      canJoin,
    });
  },
);
