/*
 * Lists, creates and updates the patients kept under a user's account. Both writes assemble their
 * form from the same two groups, identityFields and familyFields, and then add what is particular
 * to them. The user record supplies the account id as well as the token.
 */
import type { Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { unlessRefused } from "./core/settle";
import { form } from "./core/wire";

interface PatientsReply extends Reply {
  patients?: PatientRecord[];
}

export interface PatientForm {
  name: string;
  gender: string;
  /** The date of birth as "YYYY-MM-DD"; "" or "0" when not given. */
  age: string;
  email?: string;
  relationShip: string;
  patient_phone: string;
  country_code?: string;
}

/**
 * The name goes out twice, and age, which holds a date, is sent as dob. bld_grp, allergies and
 * diseases are fixed to "", so an update sends them empty as well, whatever was stored before.
 */
const identityFields = (patient: PatientForm, user: UserRecord) => ({
  user_id: user.ID,
  name: patient.name,
  profile_name: patient.name,
  gender: patient.gender,
  bld_grp: "",
  allergies: "",
  diseases: "",
  dob: patient.age,
});

const familyFields = (patient: PatientForm) => ({
  family_diseases: "",
  relationship: patient.relationShip,
  patient_phone: patient.patient_phone,
});

export const fetchUsers = ({ ID, token }: UserRecord) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<PatientsReply>(
      `${BASE_URL_VERSION_FOUR}patient/fetch_patients`,
      { user_id: ID },
      token,
    ),
  );

/** The reply lists the new patient first. */
export const createPatient = (patient: PatientForm, user: UserRecord) =>
  unlessRefused(
    performPostRequestWithTokenInHeaders<PatientsReply>(
      `${BASE_URL_VERSION_FOUR}patient/save`,
      form({
        ...identityFields(patient, user),
        country_code: patient.country_code,
        ...familyFields(patient),
        patient_email: patient.email ?? "",
      }),
      user.token,
    ),
  );

/**
 * Unlike createPatient, this leaves out the form's email and country_code, so a change to either
 * does not reach the server through this call. patient_phone does, by way of familyFields.
 */
export const updatePatient = (patient: PatientForm & { patient_id: ServerId }, user: UserRecord) =>
  unlessRefused(
    performPostRequestWithTokenInHeaders<PatientsReply>(
      `${BASE_URL_VERSION_FOUR}patient/update_patient`,
      form({ ...identityFields(patient, user), ...familyFields(patient), patient_id: patient.patient_id }),
      user.token,
    ),
  );
