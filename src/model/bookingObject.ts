import type { BookingObject } from "./booking";
import type { RupeeAmount } from "./doctor";
import type { ServerId } from "./flags";

type Given<Value> = Value | null | undefined;

export type BookingSource = {
  doctorId: Given<ServerId>;
  doctorName: Given<string>;
  doctorLocality?: Given<string>;
  doctorCity?: Given<string>;
  doctorPicture?: Given<string>;
  hospitalId: Given<ServerId>;
  hospitalName: Given<string>;
  /** The doctor's locality and city stand in for these two when they are left out. */
  hospitalLocality?: Given<string>;
  hospitalCity?: Given<string>;
  fee?: Given<RupeeAmount>;
  specialtyId?: Given<ServerId>;
  primarySpecialty?: Given<string>;
  cashless?: boolean;
};

/** A booking with its doctor and clinic chosen, and no slot yet. */
export const getObjForBooking = (source: BookingSource): BookingObject => ({
  doc_name: source.doctorName ?? "",
  doc_id: String(source.doctorId ?? ""),
  hospital_name: source.hospitalName ?? "",
  hospital_id: String(source.hospitalId ?? ""),
  hospital_locality: source.hospitalLocality ?? source.doctorLocality ?? "",
  hospital_city: source.hospitalCity ?? source.doctorCity ?? "",
  doc_locality: source.doctorLocality ?? "",
  doc_city: source.doctorCity ?? "",
  doc_pic: source.doctorPicture ?? "",
  duration: "",
  date: "",
  time: "",
  fee: String(source.fee ?? ""),
  speciality: String(source.specialtyId || ""),
  primarySpecialty: source.primarySpecialty ?? "",
  cashless: source.cashless,
});
