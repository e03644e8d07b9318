import type { ServerId } from "./flags";
import type { PaymentMethodRecord } from "./payment";

export interface InstantSpeciality {
  /** A number in some replies and a text in others, so compare it as text. */
  specialization_id: ServerId;
  specialization_name: string;
  specialization_icon?: string;
  price: number;
  online_doctors_count?: number;
  /** Pictures of doctors who are online. */
  doctors?: string[];
}

/** Who can take an instant call right now. */
export interface InstantDoctorsList {
  list?: InstantSpeciality[];
  online_doctors?: { count: number; doctors: string[] };
  waiting_time?: string;
  /** Seconds before an insured user who waits is offered the listing instead. */
  listing_modal_time?: number;
  listing_modal_text?: string;
  payment_methods?: PaymentMethodRecord[];
}

export interface InstantCallPayment {
  online_patient_queue_id?: ServerId;
  is_paid: boolean;
  /** The gateway's page, while the call is unpaid. */
  payment_link?: string;
}
