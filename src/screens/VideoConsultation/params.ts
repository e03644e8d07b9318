import type { ServerId } from "@/model/flags";

export interface VideoConsultationParams {
  appointmentId?: ServerId;
  videoConsultationHash?: string;
  /** An instant call goes straight to the room, without the camera and microphone check. */
  skipSetup?: boolean;
  /** Set by the records upload when it returns. */
  uploadSuccess?: boolean;
}

type ClassicCallParams = { appointmentId?: ServerId } | undefined;

declare module "@/navigation/routeParams" {
  interface RouteParams {
    VideoConsultation: VideoConsultationParams;
    CallScreen: undefined;
    CallStack: ClassicCallParams | Nested<"LandingView" | "CallScreenActivity" | "AppointmentFeedback">;
    LandingView: ClassicCallParams;
    CallScreenActivity: ClassicCallParams;
  }
}
