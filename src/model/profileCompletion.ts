import type { UserRecord } from "./user";

/** From 0 to 1, a quarter each for e-mail, name, gender and date of birth. */
export function getProfileCompletionProgress(user: UserRecord) {
  const details = [user.user_email, user.name || user.user_nicename, user.gender, user.dob];
  return details.filter(Boolean).length / details.length;
}
