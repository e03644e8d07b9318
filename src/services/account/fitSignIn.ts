import type { UserRecord } from "@/model/user";
import { currentUser } from "@/state/store";
import { log } from "@platform/log";
import { type FitLoginParams, vyoFit } from "@vyofit/vyoFit";

import { getAge } from "../dates/age";

function fitLoginParams(user: UserRecord): FitLoginParams {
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

/** Signs the app's user in to the fitness module, in the background. Does nothing while nobody is signed in. */
export function signInToFit() {
  const user = currentUser();
  if (!user.token) return;
  vyoFit.login(fitLoginParams(user)).catch((error: unknown) => log.warn("Fitness sign-in failed:", error));
}
