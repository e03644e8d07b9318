/*
 * Serves the lists that a search starts from: cities, specialties and doctors for an instant call.
 * Cities and specialties come from the seed, while the current world's doctors decide which
 * specialties are shown. The routes turn these records into the field names that the app expects.
 */
import type { CityRecord } from "@/model/city";
import type { SpecializationRecord } from "@/model/doctorSearch";

import type { Api } from "../core/api";
import { isOnline } from "./doctors";
import { instantDoctorsList } from "./records/instantDoctors";
import { CITIES, findCity } from "./seed/cities";
import { SPECIALTIES } from "./seed/specialties";
import type { Doctor } from "./types";

/** Which doctors take part in each offer that a search link can name. */
const OFFERS: Record<string, (doctor: Doctor) => boolean> = {
  // Compares with undefined, so a walk-in fee of 0 still counts.
  care: ({ practices }) => practices.some(({ walkInFee }) => walkInFee !== undefined),
  online_now: ({ onlineNow }) => onlineNow,
  vc: ({ practices }) => practices.some(isOnline),
};

export function specialtiesOnOffer(doctors: Doctor[], offer: string) {
  // An unknown or empty offer falls back to `Boolean`, which keeps every doctor because objects
  // are truthy.
  const takingPart = doctors.filter(OFFERS[offer] ?? Boolean);
  return SPECIALTIES.filter(({ id }) => takingPart.some(({ specialtyId }) => specialtyId === id));
}

/** Active, but without any doctor or lab so far. */
const TOWNS = ["Quetta", "Sargodha"].map((name, index) => ({
  id: CITIES.length + 1 + index,
  name,
  helpline: "04200000100",
}));

export function catalogueRoutes(api: Api) {
  // The towns' ids follow the cities': with 5 cities, Quetta would be 6 and Sargodha 7.
  api.get("api/lr/v6/cities", ({ origin }) => ({
    status: true,
    data: [...CITIES, ...TOWNS].map(({ id, name, helpline }): CityRecord => ({
      id,
      name,
      image: `${origin}/media/hospitals/${id}.svg`,
      call_center_number: helpline,
      call_center_number_for_apps: helpline,
    })),
  }));

  // A missing or unknown city is answered with "lahore", so the reply holds a name either way.
  api.get("api/v4/provider/fetch_valid_city", (call) => ({ city_name: findCity(call.text("city"))?.name ?? "lahore" }));

  api.get("api/v4/general/specializations_list", (call) => {
    const type = call.text("specialization_type") ?? "";
    const data = specialtiesOnOffer(call.world.directory.doctors, type).map(({ id, name }): SpecializationRecord => ({
      specialization_id: id,
      specialization_name: name,
    }));
    return { status: true, data, speciality_type: type };
  });

  api.get("api/lr/v6/instant-call/doctors", (call) => {
    call.visitor();
    return { status: true, data: instantDoctorsList(call.world.directory, call.origin) };
  });
}
