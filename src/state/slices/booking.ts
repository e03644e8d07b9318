import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import type { BookedAppointment, SlotInfo } from "@/model/booking";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";

/** "OPD" is a clinic visit and "VC" a video consultation; the others come from the home screen's tiles. */
export type BookingType = "OPD" | "VC" | "INSTANT_VC" | "LAB" | "SURGERY" | "MEDICINE";

type ChosenDoctor = Partial<
  Pick<DoctorRecord, "doc_name" | "worker" | "original_price" | "discounted_price" | "active_surgeon">
>;
type ChosenClinic = Partial<
  Pick<
    PracticeLocationRecord,
    "hospital_id" | "subs_name" | "fee_text" | "original_fee_text" | "app_payable_fee" | "fee" | "video_consultation"
  >
>;

/** As much of a `DoctorSelection` as a booking keeps. A reschedule knows no more than the two ids. */
type Choice = { doctor: ChosenDoctor; hospital: ChosenClinic | undefined };

export type BookingInfo = {
  doctor: ChosenDoctor | null;
  hospital:
    | (Omit<ChosenClinic, "video_consultation"> & {
        is_vc?: ChosenClinic["video_consultation"];
        video_consultation: boolean;
      })
    | null;
  slot: SlotInfo | null;
  /** The appointment being paid for or rescheduled. */
  booked_appointment_details: BookedAppointment | null;
};

export type BookingState = { bookingInfo: BookingInfo; booking_type: BookingType };

const initialState: BookingState = {
  bookingInfo: { doctor: null, hospital: null, slot: null, booked_appointment_details: null },
  booking_type: "OPD",
};

export const bookingSlice = createSlice({
  name: "booking",
  initialState,
  reducers: {
    /** Leaves the slot and the booked appointment: a reschedule stores its appointment first. */
    setDoctorSelection(state, { payload: { doctor, hospital = {} } }: PayloadAction<Choice>) {
      const { doc_name, worker, original_price, discounted_price, active_surgeon } = doctor;
      const { hospital_id, subs_name, fee_text, original_fee_text, app_payable_fee, fee } = hospital;
      const is_vc = hospital.video_consultation;

      state.bookingInfo.doctor = { doc_name, worker, original_price, discounted_price, active_surgeon };
      state.bookingInfo.hospital = {
        hospital_id,
        subs_name,
        fee_text,
        original_fee_text,
        app_payable_fee,
        fee,
        is_vc,
        video_consultation: is_vc === "1",
      };
      state.booking_type = Number(is_vc) === 1 ? "VC" : "OPD";
    },
    setSlotInfo(state, { payload }: PayloadAction<SlotInfo>) {
      state.bookingInfo.slot = payload;
    },
    updateBookedAppointmentDetails(state, { payload }: PayloadAction<BookedAppointment | null>) {
      state.bookingInfo.booked_appointment_details = payload;
    },
    setBookingType(state, { payload }: PayloadAction<BookingType>) {
      state.booking_type = payload;
    },
    resetBookingInfo(state) {
      state.bookingInfo = initialState.bookingInfo;
    },
  },
});

export const { setDoctorSelection, setSlotInfo, updateBookedAppointmentDetails, setBookingType, resetBookingInfo } =
  bookingSlice.actions;
