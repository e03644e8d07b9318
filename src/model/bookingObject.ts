/*
 * Turns a chosen doctor and clinic into the object that the insured booking screens hand on.
 * `bookingObjectOf` maps a listed doctor and location to a `BookingSource`, and `getObjForBooking`
 * fills the gaps and turns ids and fee into text.
 */
import type { RupeeAmount } from "./amount";
import type { BookingObject } from "./booking";
import type { DoctorSelection } from "./doctor";
import { isSet, type ServerId } from "./flags";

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
  /**
   * Only null or undefined falls back to the doctor's city, and an empty text would be kept.
   * `bookingObjectOf` therefore turns an empty hospital city or locality into undefined first.
   */
  hospitalCity?: Given<string>;
  /**
   * Kept as text without being parsed: 1500 becomes "1500", 0 becomes "0", and a missing fee
   * becomes an empty text, so free and unknown stay apart.
   */
  fee?: Given<RupeeAmount>;
  /**
   * Unlike the doctor's and hospital's ids, a numeric 0 here counts as missing and gives an empty
   * text, not "0".
   */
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

/** The same, from a listed doctor and one of that doctor's practice locations. */
export const bookingObjectOf = ({ doctor, hospital }: DoctorSelection) =>
  getObjForBooking({
    doctorId: doctor.worker,
    doctorName: doctor.doc_name,
    doctorLocality: doctor.locality,
    doctorCity: doctor.city,
    doctorPicture: doctor.pic,
    hospitalId: hospital.hospital_id,
    hospitalName: hospital.subs_name,
    hospitalLocality: hospital.locality || undefined,
    hospitalCity: hospital.city || undefined,
    fee: hospital.fee,
    specialtyId: doctor.primary_specialty_id,
    primarySpecialty: doctor.primary_specialty_name,
    cashless: isSet(hospital.cashless),
  });
