/*
 * Maps a user record to the login fields of the fit library.
 */
import type { UserRecord } from "@/model/user";
import { getAge } from "@/services/dates/age";
import type { FitLoginParams } from "@vyofit/vyoFit";

export function fitLoginParams(user: UserRecord): FitLoginParams {
  // An age of 0 or "" falls back to the birth date. Parsing keeps leading digits, so "34 years"
  // gives 34; without any, the age becomes null.
  const age = Number.parseInt(String(user.age || getAge(user.dob)), 10);
  return {
    name: user.name || user.user_nicename || "user",
    phone: user.phone,
    city: user.city?.name,
    gender: user.gender,
    country_code: user.dialing_code,
    age: Number.isNaN(age) ? null : age,
  };
}
