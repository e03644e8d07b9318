/*
 * Sends the signed-in user's identity and attributes to WebEngage. Every call goes through
 * `quietly`, so an error thrown by the SDK is logged and the caller carries on. Nothing is
 * returned, so a caller can't tell a stored attribute from a failed one.
 */
import { webEngage } from "@platform/analytics/webEngage";

import { quietly } from "./quietly";

const setAttribute = (name: string, value: string | number | boolean) =>
  quietly(() => webEngage.setAttribute(name, value));

/** The marketing profile of the signed-in user. */
export const WebEngageUserMethods = {
  // An id of 0, "" or undefined logs nobody in. A number is sent as text: 7 becomes "7".
  userLogin(id: string | number | undefined) {
    if (id) quietly(() => webEngage.login(String(id)));
  },
  logout: () => quietly(() => webEngage.logout()),

  setName: (name: string) => setAttribute("Name", name),
  setFirstName: (name: string) => quietly(() => webEngage.setFirstName(name)),
  setLastName: (name: string) => quietly(() => webEngage.setLastName(name)),
  /** "male" or "female". */
  setGender: (gender: string) => quietly(() => webEngage.setGender(gender)),
  // Leading digits are enough, so "34 years" sends 34. Null, undefined and "" parse to NaN and,
  // like 0, leave the stored age untouched.
  setAge(age: string | number | null | undefined) {
    const years = Number.parseInt(String(age), 10);
    if (years) setAttribute("Age", years);
  },
  setProfileCompletionNumber: (percent: number) => setAttribute("Profile completion", percent),
  setLoggedInStatus: (loggedIn: boolean) => setAttribute("Logged in", loggedIn),
  setInsuredStatus: (insured: 0 | 1) => setAttribute("Is Insured", insured),
};
