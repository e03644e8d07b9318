import type { CreatedAppointment } from "./appointment";
import type { DiscountInfo } from "./payment";
import type { BookingFacts, DayPart, ListedDay, OpdBalanceStatus } from "./slots";

/** The chosen slot in device time. Checkout sends these values back exactly as received. */
export interface SlotInfo {
  /** "YYYY-MM-DD" */
  day: string;
  /** "HH:mm" */
  slot: string;
  duration: string | number;
}

export interface BookingDay extends Partial<ListedDay> {
  date: string;
  dayShift?: DayPart;
  firstSlot?: string;
}

export interface SelectedTime {
  /** The slot's position inside its day part. */
  index: number;
  key: DayPart;
  time: string;
}

/** The hand-over of the insured booking road, passed from screen to screen as `bookingObj`. */
export interface BookingObject extends BookingFacts {
  hospital_locality: string;
  hospital_city: string;
  doc_locality: string;
  doc_city: string;
  /** The specialty's id. */
  speciality: string;
  primarySpecialty: string;
  /** `date`, `time` and `duration` are empty texts until a slot is chosen. */
  date: BookingDay | "";
  time: string;
  duration: string | number;
  selectedTime?: SelectedTime;
  opd_balance?: number | string;
  opd_balance_status?: Partial<OpdBalanceStatus> | null;
  show_surgery_related_info?: boolean;
}

/** The appointment being paid for or rescheduled (`booked_appointment_details`). */
export interface BookedAppointment extends Partial<CreatedAppointment> {
  AppoId: string;
  appt_id?: string;
  /** The slot it was booked for, in device time. */
  startTime?: string;
  reschedule?: boolean;
}

/** The reply of every request that creates, completes or moves an appointment. */
export interface CreateAppointmentResponse {
  status?: boolean;
  message?: string;
  appo?: CreatedAppointment;
  complete_booking?: boolean;
  /** The booking must be paid at `payment_url` before it is confirmed. */
  move_to_payment?: boolean;
  payment_url?: string;
  /** Someone else took the slot meanwhile. */
  is_slot_booked?: boolean;
  link?: string;
  error_message?: string;
  covered_by_campaign?: boolean;
  /** For the payment page. */
  discount_info?: DiscountInfo;
  /** For the success screen. */
  discountInfo?: DiscountInfo;
  wallet_balance?: number;
}

/** A doctor's next free slot in Pakistan time; no `date` when it was taken meanwhile. */
export interface AppointmentInfoResponse {
  doc?: Omit<BookingObject, "date"> & { date: BookingDay | null };
}
