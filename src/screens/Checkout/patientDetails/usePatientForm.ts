import { useState } from "react";

import { updateUserProfile } from "@/api/account";
import { type ServerId, isSameId } from "@/model/flags";
import { accountHolderIn, openingPatientIn, type PatientRecord } from "@/model/patient";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { getFirstName, getLastName } from "@/services/people/names";
import { validationForLocalAndInternationalNumber } from "@/services/people/phoneValidation";
import { isValid, ValidationKeys } from "@/services/people/validation";
import { EMAIL_ERROR, NAME_ERROR, PHONE_ERROR, TEST_TYPE_ERROR } from "@/services/texts/messages";
import { trimmedString } from "@/services/texts/text";
import { useAppDispatch, useAppSelector, useUser } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { findPatient } from "@/widgets/checkout/patient/patientChoice";

import { isAbroad, valuesOf, type PatientValues } from "./patientForm";

type Errors = Partial<Record<"name" | "number" | "email" | "testTypes", string | false>>;

type Options = {
  patients: readonly PatientRecord[];
  hospitalId: ServerId | undefined;
  /** The patient of the appointment that is being moved or completed. */
  patientId: ServerId | null | undefined;
  opensForSurgery?: boolean;
};

/** Who the appointment is for, and what is asked about them. */
export function usePatientForm({ patients, hospitalId, patientId, opensForSurgery = false }: Options) {
  const user = useUser();
  const dispatch = useAppDispatch();
  const { dazizidaLabIds, dazizidaLabTestTypes } = useAppSelector((state) => state.AppSettings);
  const [chosenId, setChosenId] = useState<ServerId>();
  const [edits, setEdits] = useState<Partial<PatientValues>>({});
  const [email, setEmail] = useState(user.user_email ?? "");
  const [testTypes, setTestTypes] = useState<ServerId[]>([]);
  const [forSurgery, setForSurgery] = useState(opensForSurgery);
  const [errors, setErrors] = useState<Errors>({});

  const abroad = isAbroad(user);
  const isDazizidaLab = dazizidaLabIds.some((id) => isSameId(id, hospitalId));
  const offeredTestTypes = isDazizidaLab ? dazizidaLabTestTypes : [];
  const showsGender = isDazizidaLab || (patients.length === 1 && chosenId === undefined);

  const own = accountHolderIn(patients);
  const selected = findPatient(patients, chosenId ?? patientId) ?? openingPatientIn(patients);
  const stored =
    selected === own ? { ...own, gender: own?.gender || user.gender, dob: own?.dob || user.dob } : selected;
  const values = { ...valuesOf(stored, { gender: showsGender, dob: isDazizidaLab }), ...edits };

  const isEmailValid = isValid(ValidationKeys.STRICT_EMAIL, email);
  const faults = {
    name: !isValid(ValidationKeys.STRICT_NAME, values.name) && NAME_ERROR,
    number: !validationForLocalAndInternationalNumber(user.country_code, selected?.patient_phone) && PHONE_ERROR,
    email: abroad && !isEmailValid && EMAIL_ERROR,
    testTypes: offeredTestTypes.length > 0 && testTypes.length === 0 && TEST_TYPE_ERROR,
  };

  const clearError = (field: keyof Errors) => setErrors((current) => ({ ...current, [field]: false }));

  /** Shows these fields' messages, and gives the first. */
  function check(fields: (keyof Errors)[]) {
    setErrors(Object.fromEntries(fields.map((field) => [field, faults[field]])));
    return fields.map((field) => faults[field]).find(Boolean);
  }

  return {
    patients,
    selected,
    values,
    errors,
    email,
    testTypes,
    forSurgery,
    setForSurgery,
    abroad,
    isDazizidaLab,
    offeredTestTypes,
    showsGender,

    choose({ patient_id }: PatientRecord) {
      setChosenId(patient_id);
      setEdits({});
      setErrors((current) => ({ ...current, name: false, number: false }));
    },
    edit(change: Partial<PatientValues>) {
      setEdits((current) => ({ ...current, ...change }));
      if ("name" in change) clearError("name");
    },
    setEmail(typed: string) {
      setEmail(typed);
      clearError("email");
    },
    setTestTypes(ids: ServerId[]) {
      setTestTypes(ids);
      clearError("testTypes");
    },

    checkForBooking: () => check(abroad ? ["name", "email"] : ["name", "testTypes"]),
    checkForNewMember: () => check(["testTypes", "number", "email"]),

    /** Saves the profile, and gives the name to book under. */
    async save(patient: PatientRecord) {
      const { gender, dob } = values;
      const name = trimmedString(values.name);
      await updateUserProfile(user, {
        patientId: patient.patient_id,
        name,
        email: trimmedString(email),
        gender,
        age: null,
        dob,
      });

      if (patient === own) {
        const given = { ...(isEmailValid && { user_email: trimmedString(email) }), ...(dob && { dob }) };
        dispatch(mergeUser({ user_nicename: name, ...given, ...(gender && { gender }) }));
      }
      WebEngageUserMethods.setName(name);
      WebEngageUserMethods.setFirstName(getFirstName(name));
      WebEngageUserMethods.setLastName(getLastName(name));
      return name;
    },
  };
}

export type PatientFormState = ReturnType<typeof usePatientForm>;
