import { isSet } from "@/model/flags";
import type { UpcomingAppointmentItem } from "@/model/homeCards";
import { isShowConsultationButton, readServerTime } from "@/services/dates/zones";

/** What an appointment's card says and offers at the time `now`. */
export function appointmentStage(appointment: UpcomingAppointmentItem, now: number, hasRung: boolean) {
  const secondsToStart = (readServerTime(appointment.appt_date).valueOf() - now) / 1000;
  const isDue = secondsToStart <= 0;
  const isVideo = isSet(appointment.is_video_consultation);
  const canJoin = isVideo && (isDue || hasRung) && isShowConsultationButton(appointment, now, hasRung);
  const hasStarted = isDue || canJoin;

  return {
    secondsToStart,
    hasStarted,
    canJoin,
    heading: canJoin || (hasStarted && !isVideo) ? "Ongoing Appointment" : "Upcoming Appointment",
    message: isVideo && hasStarted ? "Doctor is available for consultation" : "Share your medical records with doctor",
  };
}

/** "2d 5h Remaining", "2d" or "45m Remaining". A minute that has begun counts, so the last one reads "1m". */
export function countdownText(secondsToStart: number) {
  const minutes = Math.floor(secondsToStart / 60) + 1;
  const days = Math.floor(minutes / 1440);
  const hours = Math.floor(minutes / 60) % 24;

  if (days > 0) return hours > 0 ? `${days}d ${hours}h Remaining` : `${days}d`;
  if (hours > 0) return `${hours}h Remaining`;
  return minutes > 0 ? `${minutes}m Remaining` : "";
}
