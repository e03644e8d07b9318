/*
 * Lists the screen cases around a video call, where every case that takes params opens on the same
 * seeded appointment.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";

import type { ScreenCase } from "./screenCase";

const inWindow = () => ({ appointmentId: APPOINTMENTS.videoInWindow });
const INFO = ["video_consultation_info"];

export const videoConsultationScreens: ScreenCase[] = [
  { route: "VideoConsultation", as: "regular", params: inWindow, shows: "Join Consultation", loads: INFO },
  {
    route: "VideoConsultation",
    variant: "room",
    as: "regular",
    // The spread keeps the shared appointment and adds skipSetup, the one difference in params
    // from the first case.
    params: () => ({ ...inWindow(), skipSetup: true }),
    shows: /^We are notifying the doctor/,
  },
  { route: "CallScreen", shows: "Incoming online call..." },
  { route: "LandingView", as: "regular", params: inWindow, shows: "Join Video Consultation", loads: INFO },
  { route: "CallScreenActivity", as: "regular", params: inWindow, shows: "End Call", loads: INFO },
];
