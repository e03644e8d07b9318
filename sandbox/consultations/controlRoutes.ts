/*
 * Lets a control page play the doctor's side of a video room, and lets the app's room ask what it
 * should show. Both routes work on the shared Consultation from consultationOf, which is created
 * on first use: an action changes it, and the next room request reads the change through sceneOf
 * while recording what the patient sends.
 */
import type { Appointment } from "../appointments/appointment";
import { partiesOf } from "../appointments/parties";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { inPakistan } from "../core/time";
import { announce } from "../device/device";
import { fullName, portraitUrl } from "../directory/doctors";
import { callDoctor, type Consultation, consultationOf, GOOD_NETWORK, roomTokenOf, sceneOf } from "./consultation";

function ring({ world, origin }: Call, appointment: Appointment) {
  const { doctor } = partiesOf(world, appointment);
  const data = {
    type: "call_patient",
    appointment_id: String(appointment.id),
    name: fullName(doctor),
    appointment_time: inPakistan(appointment.start).format("hh:mm A, dddd D MMMM YYYY"),
    image: portraitUrl(doctor, origin),
  };
  announce(world.device, { push: { data }, state: "foreground" });
}

/** Each does something in the room, and says what. */
const ACTIONS: Record<string, (room: Consultation, call: Call, appointment: Appointment) => string> = {
  ring(room, call, appointment) {
    // Calls the function above, not this method: a shorthand method's name is not in scope in its
    // own body.
    ring(call, appointment);
    // Keeps an arrival time that is already set; otherwise the doctor appears 2.5 seconds from
    // now.
    callDoctor(room);
    return "Ringing.";
  },
  join(room) {
    room.doctorFrom = Date.now();
    return "The doctor is in the room.";
  },
  leave(room) {
    // The null lets callDoctor set a new arrival time, and the fresh doctor object starts the next
    // visit with camera and microphone on.
    Object.assign(room, { doctorFrom: null, doctor: { video: true, audio: true } });
    return "The doctor has left.";
  },
  microphone({ doctor }) {
    doctor.audio = !doctor.audio;
    return doctor.audio ? "Unmuted." : "Muted.";
  },
  camera({ doctor }) {
    doctor.video = !doctor.video;
    return doctor.video ? "The camera is on." : "The camera is off.";
  },
  network(room, call) {
    // Without a level it toggles: 5 becomes 1, and any other value goes back to 5. A given 0 is
    // kept, since ?? replaces only null or undefined.
    room.networkLevel = call.number("level") ?? (room.networkLevel === GOOD_NETWORK ? 1 : GOOD_NETWORK);
    return `The patient's network is at level ${room.networkLevel}.`;
  },
  provider(room) {
    room.provider = room.provider === "DYTE" ? "TWILIO" : "DYTE";
    return `Opened anew, it runs in the ${room.provider === "DYTE" ? "meeting page" : "room"}.`;
  },
};

export function doctorControlRoutes(api: Api) {
  // Stands in for the video service: the app's room asks what goes on, and says what it sends.
  api.post("_sandbox/room", (call) => {
    const token = call.text("accessToken");
    const appointment =
      call.world.appointments.find((entry) => roomTokenOf(entry) === token) ?? fail(401, "Bad token.");
    const consultation = consultationOf(call.world, appointment);
    consultation.patient = { video: call.flag("video"), audio: call.flag("audio") };
    return sceneOf(consultation);
  });

  api.post("_sandbox/doctor", (call) => {
    const { consultations, appointments } = call.world;
    const act =
      ACTIONS[call.required("action")] ?? fail(422, `action must be one of ${Object.keys(ACTIONS).join(", ")}`);
    // Sorts a copy, so the store keeps its order. Rooms never opened hold 0, and as the sort is
    // stable, the first in the store wins when none was opened.
    const [latest] = consultations.toSorted((one, other) => other.openedAt - one.openedAt);
    const id = call.number("appointment_id") ?? latest?.appointmentId;
    const appointment = appointments.find((entry) => entry.id === id) ?? fail(404, "Appointment not found.");
    return { status: true, message: act(consultationOf(call.world, appointment), call, appointment) };
  });
}
