import type { ServerFlag, ServerId } from "@/model/flags";
import type { Nested } from "@/navigation/routeParams";

export interface FeedbackRouteParams {
  appointmentId?: ServerId;
  /** Names the appointment when a link has no id. */
  apptHash?: string;
  /** Only reported with the analytics events. */
  appointmentHash?: string;
  appointment?: { booking_type?: ServerId | null; recommended?: ServerFlag; patient_feedback?: string | null };
  docName?: string;
  /** The opener has already asked whether the visit took place; `visited` is the answer. */
  from?: boolean;
  visited?: boolean;
  /** Starts from the feedback that `appointment` holds. */
  edit?: boolean;
  satisfied?: boolean;
}

export interface ConsultedDoctor {
  appointment_id?: ServerId | null;
  doctor_name?: string | null;
  doctor_name_initials?: string | null;
  doctor_picture?: string | null;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Feedback: FeedbackRouteParams;
    FeedbackTwo: FeedbackRouteParams;
    VideoConsultationFeedback: { appointmentId?: ServerId; consultationInfo?: ConsultedDoctor } | undefined;
    AppointmentFeedback: { appointmentId?: ServerId } | undefined;
    AppFeedbackStack: Nested<"FeedbackOption" | "AppFeedback"> | undefined;
    /** `index` is the position of the option to open on. */
    FeedbackOption: { index?: number } | undefined;
    AppFeedback: undefined;
  }
}
