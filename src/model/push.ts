/** The data of a push message: its `type`, and the identifiers of what it points at. */
export type PushNotificationData = Partial<Record<string, string>>;

/** The data of a call push, as the incoming-call notification keeps it. */
type CallNotificationPayload = {
  type?: string;
  name?: string;
  doctor_name?: string;
  appointment_time?: string;
  info?: string;
  image?: string;
  doctor_image?: string;
  /** The appointment's id comes under one of these four names. */
  appointment_id?: string;
  appointmentId?: string;
  appt_id?: string;
  AppoId?: string;
  video_consultation_link?: string;
  /** When the notification was shown, in milliseconds since 1970. */
  createdAt?: number;
};

/** What the phone notes of the call that it heard of last. */
export interface NotedCall extends Pick<CallNotificationPayload, "appointment_id" | "video_consultation_link"> {
  /** When the patient accepted it, in milliseconds since 1970. */
  acceptedAt?: number;
  /** The patient has joined it in a window of its own, which can hand it over by a link only. */
  isJoined?: boolean;
  /** Declined, or ended. */
  isOver?: boolean;
}
