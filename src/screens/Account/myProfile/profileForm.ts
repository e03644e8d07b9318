import type { ProfileDetails } from "@/api/myProfile";
import type { UserRecord } from "@/model/user";
import { buildDob, isValidDob, parseDob } from "@/widgets/person/birthDate";
import { genderButtons, INVALID_DOB_ERROR, personRules, type Person, type PersonRules } from "@/widgets/person/person";
import { splitPatientPhone } from "@/widgets/person/splitPhone";

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export const personOfUser = (user: UserRecord): Partial<Person> => ({
  name: user.user_nicename ?? "",
  email: user.user_email ?? "",
  dob: parseDob(user.dob),
  gender: genderButtons.find((gender) => gender === user.gender) ?? "",
  ...splitPatientPhone(user.phone, user.country_code),
});

/** The phone is what the account signs in with: it is shown, but neither checked nor sent. */
export const profileRules: PersonRules = {
  name: ({ name }) => (name.trim() ? undefined : "Name is required"),
  email: ({ name, email }) => (name.trim() && email && !EMAIL.test(email) ? "Enter a valid email" : undefined),
  gender: personRules.gender,
  dob: ({ dob }) => (isValidDob(dob) ? undefined : INVALID_DOB_ERROR),
};

export const profileDetailsOf = ({ name, email, gender, dob }: Person): ProfileDetails => ({
  name: name.trim(),
  email: email.trim(),
  gender,
  dob: buildDob(dob),
});
