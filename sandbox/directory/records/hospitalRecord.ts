/*
 * Builds a hospital's page from its seed entry and its staff. The staff is not stored with the
 * hospital: staffOf finds it by looking for doctors with a practice there. hospitalRecord then
 * uses the full staff for counts and specialties, and a filtered, paged part of it for the doctors
 * listed.
 */
import type { HospitalOffer, HospitalRecord } from "@/model/hospital";

import { findPractice, hospitalPictureUrl } from "../doctors";
import { SPECIALTIES } from "../seed/specialties";
import type { Directory, Doctor, Hospital } from "../types";
import type { Viewer } from "../viewer";
import { doctorRecord } from "./doctorRecord";

/**
 * Also sent as page_limit, so the app is told the same step that the slice uses.
 */
const PAGE_SIZE = 10;

const SERVICES =
  "Emergency Care, Outpatient Clinics, Day Surgery, Laboratory, X-Ray, Ultrasound, Vaccination, Physiotherapy, Maternity Care";
const FACILITIES = "Pharmacy, Car Parking, Wheelchair Access, Prayer Room, Cafeteria, Ambulance";

const OFFER: HospitalOffer = {
  title: "15% off lab tests",
  details: "Book any doctor here through heliva and save on the tests they prescribe.",
  terms_and_conditions: [
    "Valid for seven days after your appointment.",
    "Show your booking at the laboratory counter.",
    "Cannot be combined with other offers.",
  ],
};

/**
 * The count is that of the whole staff. An empty locality adds nothing, so the first sentence then
 * ends after the word "doctors".
 */
const aboutText = ({ name, locality }: Hospital, doctorCount: number) =>
  `<h3>About ${name}</h3><p>${name} is home to ${doctorCount} doctors${locality && ` and has cared for the families of ${locality} for over twenty years`}. ` +
  "Patients with an appointment are seen ahead of walk-ins.</p>" +
  '<p>For more, ring the <a href="tel:04200000100">helpline</a>.</p>';

export const staffOf = (hospital: Hospital, { doctors }: Directory) =>
  doctors.filter((doctor) => findPractice(doctor, hospital.id));

/**
 * Here offset counts doctors to skip, not pages: the third page of ten has offset 20.
 */
interface Page {
  offset: number;
  specialtyId: string | undefined;
}

export function hospitalRecord(
  hospital: Hospital,
  staff: Doctor[],
  { offset, specialtyId }: Page,
  viewer: Viewer,
): HospitalRecord {
  const { name, address, city, position } = hospital;
  // Without a specialtyId everyone is listed. The filter runs before the slice, so the offset
  // counts within the chosen specialty.
  const listed = staff.filter((doctor) => !specialtyId || doctor.specialtyId === specialtyId);
  // A hospital without a position gets no coordinates, opening hours, services or facilities,
  // because position is what marks a place that can be visited. doc_count and
  // hospital_specialization are taken from the full staff, so choosing one specialty does not
  // remove the others from the choices. The latter follow the order of SPECIALTIES and leave out
  // those nobody there practises.
  return {
    name,
    address,
    city,
    picture: hospitalPictureUrl(hospital, viewer.origin),
    hosp_lat_lang: position ? `${position.latitude}, ${position.longitude}` : "",
    timings: position && "Open 24 hours",
    about: aboutText(hospital, staff.length),
    services: position ? SERVICES : "",
    facilities: position ? FACILITIES : "",
    offer: hospital.hasOffer ? OFFER : null,
    doc_count: staff.length,
    page_limit: PAGE_SIZE,
    hospital_specialization: SPECIALTIES.filter(({ id }) => staff.some((doctor) => doctor.specialtyId === id)).map(
      (specialty) => ({ speciality_id: specialty.id, name: specialty.name, icon: specialty.icon }),
    ),
    hospital_doctors: listed.slice(offset, offset + PAGE_SIZE).map((doctor) => doctorRecord(doctor, viewer)),
  };
}
