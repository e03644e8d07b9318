/*
 * Serves the patient's side of a video consultation: opening it, calling the doctor, asking who is
 * present, logging events and loading the meeting page. Opening and calling pass through
 * openConsultation, which refuses unsuitable appointments before a room is created. The handlers
 * share the room kept in the world, so a call made in one request shows up as the doctor's
 * presence in a later one.
 */
import type { VideoConsultationInfo } from "@/model/videoConsultation";

import { type Appointment, isVideo, joinWindow, stateOf } from "../appointments/appointment";
import { appointmentIn, appointmentsOf, partiesOf } from "../appointments/parties";
import { bookingTypeOf } from "../appointments/views/olderViews";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { clockAtOffset, DATE_TIME, inPakistan, serverTime } from "../core/time";
import { fullName, portraitUrl } from "../directory/doctors";
import { callDoctor, consultationOf, roomTokenOf, sceneOf } from "./consultation";
import { meetingPage } from "./meetingPage";

const HELP_NUMBER = "+923000000008";

/**
 * Cuts each word to its first character and keeps two: "Sana Malik" gives "SM", a single "Sana"
 * gives "S".
 */
const initialsOf = (name: string) => name.replace(/(\S)\S*\s*/g, "$1").slice(0, 2);

/** By its id, or else by a hash, which may come as a whole link. */
function requestedAppointment(call: Call) {
  if (call.text("appointment_id")) return appointmentIn(call, "appointment_id");
  // A bare hash has no slash and comes through whole; of a link only the last segment counts.
  const hash = call.required("consultation_hash").split("/").at(-1);
  return (
    appointmentsOf(call).find(({ id, key }) => hash === key || hash === String(id)) ??
    fail(404, "Appointment not found.")
  );
}

/**
 * The order of the checks picks the message: an unpaid video appointment is asked for payment, and
 * any other state but confirmed counts as expired. Each refusal carries the help number.
 */
function openConsultation({ world }: Call, appointment: Appointment) {
  const state = stateOf(appointment);
  const data = { vc_whatsapp_number: HELP_NUMBER };
  if (!isVideo(appointment)) refuse("This appointment is not a video consultation.", { data });
  if (state === "tentative") refuse("Please pay for this consultation first.", { data });
  if (state !== "confirmed") refuse("Your video consultation appointment time has expired.", { data });
  return consultationOf(world, appointment);
}

function infoOf(call: Call, appointment: Appointment): VideoConsultationInfo {
  const consultation = openConsultation(call, appointment);
  const { doctor, specialty } = partiesOf(call.world, appointment);
  // Falls back to Pakistan time when tz_offset yields no clock. It shapes appointment_date alone;
  // window_start goes through serverTime.
  const clock = clockAtOffset(call.text("tz_offset") ?? "") ?? inPakistan;
  // The doctor controls pick the room with the latest openedAt when no appointment is named.
  consultation.openedAt = Date.now();
  return {
    appointment_id: appointment.id,
    appointment_date: clock(appointment.start).format(DATE_TIME),
    window_start: serverTime(joinWindow(appointment).from),
    booking_type: bookingTypeOf(appointment),
    service_provider: consultation.provider,
    ...(consultation.provider === "DYTE"
      ? { video_consultation_link: `${call.origin}/meeting?room=${appointment.key}` }
      : { twillio_access_token: roomTokenOf(appointment) }),
    doctor_id: doctor.id,
    doctor_name: fullName(doctor),
    doctor_picture: portraitUrl(doctor, call.origin),
    doctor_name_initials: initialsOf(doctor.name),
    primary_specialty_id: specialty.id,
    primary_specialty_name: specialty.name,
    patient_id: appointment.patientId,
    patient_name: appointment.patientName,
    patient_name_initials: initialsOf(appointment.patientName),
    is_profile_image_exists: false,
    vc_whatsapp_number: HELP_NUMBER,
  };
}

const isEvent = (body: unknown): body is { event_data?: { appointment_id?: unknown } } =>
  typeof body === "object" && body !== null;

export function consultationRoutes(api: Api) {
  api.get("api/v5/hv/video/video_consultation_info", (call) => ({
    status: true,
    data: infoOf(call, requestedAppointment(call)),
  }));

  api.get("api/v5/user/call_user", (call) => {
    const appointment = appointmentIn(call, "appt_reference");
    const consultation = openConsultation(call, appointment);
    // The window's start binds only while no doctor is due: once one has been rung for or has
    // joined, the patient may call early.
    if (consultation.doctorFrom === null && Date.now() < joinWindow(appointment).from)
      refuse("This consultation has not started yet.");
    callDoctor(consultation);
    return { status: true, message: "The doctor has been notified." };
  });

  api.get("api/v5/common/video/participants", (call) => {
    const appointment = appointmentIn(call, "appointment_id");
    // True only once the arrival time has passed: one second after a first call the reply is still
    // empty, and from 2.5 seconds on it names the doctor.
    const isWaiting = sceneOf(consultationOf(call.world, appointment)).doctor !== null;
    return { status: true, data: isWaiting ? { name: fullName(partiesOf(call.world, appointment).doctor) } : {} };
  });

  api.post("api/v5/common/video/event", (call) => {
    // Becomes false for a body that is no object and NaN for a missing id. Neither equals a
    // numeric id, so both end in the 404 below.
    const named = isEvent(call.json) && Number(call.json.event_data?.appointment_id);
    const appointment = appointmentsOf(call).find(({ id }) => id === named) ?? fail(404, "Appointment not found.");
    consultationOf(call.world, appointment).events.push(call.json);
    return { status: true };
  });

  api.get("meeting", (call) => {
    // The room is the appointment's key, as infoOf puts it in the link. A missing key matches
    // nothing and gives a 404.
    const appointment =
      call.world.appointments.find(({ key }) => key === call.text("room")) ?? fail(404, "No such meeting.");
    const { doctor } = partiesOf(call.world, appointment);
    return meetingPage({
      doctorName: fullName(doctor),
      picture: portraitUrl(doctor, call.origin),
      microphone: call.flag("micState"),
      camera: call.flag("cameraState"),
    });
  });
}
