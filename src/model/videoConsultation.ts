import type { ServerFlag, ServerId } from "./flags";

/** What the call screens know of one consultation. */
export interface VideoConsultationInfo {
  appointment_id?: ServerId;
  /** In the zone that the request named, else in Pakistan time. */
  appointment_date?: string;
  window_start?: string;
  booking_type?: ServerId;
  service_provider?: string;
  twillio_access_token?: string;
  /** The hosted meeting page, with a query of its own. */
  video_consultation_link?: string;
  doctor_id?: ServerId;
  doctor_name?: string;
  doctor_picture?: string;
  doctor_name_initials?: string;
  primary_specialty_id?: ServerId;
  primary_specialty_name?: string;
  patient_id?: ServerId;
  patient_name?: string;
  patient_name_initials?: string;
  is_profile_image_exists?: ServerFlag;
  vc_whatsapp_number?: string;
}

/** Whether it runs in the provider's meeting page instead of the app's own room. */
export const isHostedMeeting = (info: VideoConsultationInfo | undefined) => info?.service_provider === "DYTE";
