import { getProfileCompletionProgress } from "@/model/profileCompletion";
import type { UserRecord } from "@/model/user";

import { WebEngageUserMethods } from "../analytics/WebEngageUserMethods";
import { getAge } from "../dates/age";
import { getFirstName, getLastName } from "../people/names";
import { lowerCaseFirstLetter } from "../texts/text";

/** Tells the marketing service the user's name, gender and age. */
export function setWebEngageUserProperties({ user_nicename = "", gender, dob }: UserRecord) {
  WebEngageUserMethods.setName(user_nicename);
  WebEngageUserMethods.setFirstName(getFirstName(user_nicename));
  WebEngageUserMethods.setLastName(getLastName(user_nicename));
  WebEngageUserMethods.setGender(lowerCaseFirstLetter(gender));
  const age = Number(getAge(dob));
  if (age > 0) WebEngageUserMethods.setAge(age);
}

/** Identifies a signed-in user to the marketing service, with everything it keeps about them. */
export function setWebEngageUserData(user: UserRecord) {
  WebEngageUserMethods.userLogin(user.ID);
  setWebEngageUserProperties(user);
  WebEngageUserMethods.setProfileCompletionNumber(getProfileCompletionProgress(user) * 100);
  WebEngageUserMethods.setLoggedInStatus(true);
}
