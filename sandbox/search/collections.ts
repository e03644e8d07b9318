/*
 * Builds the documents that search runs over, with one builder for each collection name. The
 * search route looks a builder up by that name and calls it for every query, so a changed doctor
 * shows in the next search with no index to refresh. Only prod_doctors reads the directory it is
 * given; the others draw on fixed seed lists. The origin goes into the picture URLs of doctors and
 * hospitals.
 */
import type { SearchDocument } from "@/model/search";

import { clinicsOf, homeOf, hospitalPictureUrl, isOnline, portraitUrl, specialtyOf } from "../directory/doctors";
import { isBookable } from "../directory/records/doctorRecord";
import { CITIES } from "../directory/seed/cities";
import { ALL_HOSPITALS, ONLINE_CLINIC } from "../directory/seed/hospitals";
import { CONDITIONS, SERVICES, SPECIALTIES } from "../directory/seed/specialties";
import { slugOf } from "../directory/slug";
import type { Directory, Doctor } from "../directory/types";

/**
 * The open record type lets runQuery read fields by the names that a query carries as text.
 */
export type IndexedDocument = SearchDocument & Record<string, unknown>;

/**
 * The online clinic's city is added once, however many online practices the doctor has. The flags
 * are 1 or 0 and not booleans, so a filter such as is_bookable:1 matches them once they are turned
 * into text.
 */
const doctorDocument = (doctor: Doctor, origin: string): IndexedDocument => ({
  type: "doctor",
  id: String(doctor.id),
  title: doctor.title,
  name: doctor.name,
  slug: slugOf(doctor.name),
  image: portraitUrl(doctor, origin),
  primary_specialization: specialtyOf(doctor).name,
  primary_specialization_id: doctor.specialtyId,
  city: homeOf(doctor).city,
  locality: homeOf(doctor).locality,
  cities: [
    ...clinicsOf(doctor).map(({ city }) => city),
    ...(doctor.practices.some(isOnline) ? [ONLINE_CLINIC.city] : []),
  ],
  is_vc_only: doctor.practices.every(isOnline) ? 1 : 0,
  is_bookable: isBookable(doctor) ? 1 : 0,
});

const named = (type: "service" | "disease", entries: typeof SERVICES) =>
  entries.map(({ id, name }) => ({ type, id, name, slug: slugOf(name) }));

/** The search index, derived from the directory whenever it is asked for. */
export const COLLECTIONS: Record<string, (directory: Directory, origin: string) => IndexedDocument[]> = {
  prod_doctors: ({ doctors }, origin) => doctors.map((doctor) => doctorDocument(doctor, origin)),
  prod_services: () => named("service", SERVICES),
  prod_diseases: () => named("disease", CONDITIONS),
  // Each condition gets a field of its own, so two conditions become tag0 and tag1, and a query
  // can name them one by one in query_by.
  prod_specializations: () =>
    SPECIALTIES.map(({ id, name, commonName, conditions }) => ({
      type: "speciality",
      id,
      name,
      alternate_name: commonName,
      ...Object.fromEntries(conditions.map((condition, index) => [`tag${index}`, condition])),
    })),
  prod_hospitals: (_, origin) =>
    ALL_HOSPITALS.map((hospital) => {
      const { id, name, city, locality, address } = hospital;
      return {
        type: "hospital",
        id: String(id),
        name,
        slug: slugOf(name),
        city,
        locality,
        address,
        image: hospitalPictureUrl(hospital, origin),
      };
    }),
  prod_cities: () => CITIES.map(({ id, name }) => ({ type: "city", id: String(id), name })),
  // The id joins the city with the locality's place in its list: city 3 and index 4 give 304. Ids
  // stay unique while a city has at most 100 localities, and reordering a list changes them.
  prod_localities: () =>
    CITIES.flatMap((city) =>
      city.localities.map((locality, index) => ({
        type: "locality",
        id: String(city.id * 100 + index),
        locality_name: locality,
        city_name: city.name,
      })),
    ),
};
