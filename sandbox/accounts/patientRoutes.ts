/*
 * Lists, adds and edits the patients of the caller's account, the holder included. Both writes go
 * through `edited`, which lays the request over an existing or a blank patient, and each route
 * answers with the whole list.
 */
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { nextId } from "../core/ids";
import { fail } from "../core/refusals";
import { patientsOf, type Account, type Patient } from "./account";
import { patientRecord } from "./records";

/** The patient that a request names, who must belong to the caller. */
export const ownPatient = (account: Account, id: number | undefined) =>
  patientsOf(account).find((patient) => patient.id === id) ?? fail(403, "This patient belongs to another account.");

/**
 * Takes the date at the start of the text and pads single digits: "1990-6-5" gives "1990-06-05".
 * Any other text gives undefined, so the earlier date stays.
 */
const dateIn = (call: Call) =>
  call
    .text("dob")
    ?.match(/^\d{4}-\d\d?-\d\d?/)?.[0]
    .replace(/\b\d\b/g, "0$&");

const edited = (call: Call, patient: Patient): Patient => ({
  id: patient.id,
  name: call.required("name"),
  relationship: patient.relationship === "Self" ? "Self" : (call.text("relationship") ?? patient.relationship),
  gender: call.text("gender") ?? patient.gender,
  dob: dateIn(call) ?? patient.dob,
  phone: call.text("patient_phone") ?? patient.phone,
});

const listing = (account: Account, patients = patientsOf(account)) => ({
  status: true,
  patients: patients.map((patient) => patientRecord(account, patient)),
});

export function patientRoutes(api: Api) {
  api.get("api/v4/patient/fetch_patients", (call) => listing(call.account()));

  api.post("api/v4/patient/save", (call) => {
    const account = call.account();
    const earlier = patientsOf(account);
    const patient = edited(call, {
      id: nextId(earlier),
      name: "",
      relationship: "Other",
      gender: "",
      dob: "",
      phone: "",
    });
    account.family.push(patient);
    // `earlier` was built before the push, so the new patient appears once, at the top. Later
    // fetches list it last.
    return listing(account, [patient, ...earlier]);
  });

  api.post("api/v4/patient/update_patient", (call) => {
    const account = call.account();
    const patient = ownPatient(account, call.number("patient_id"));
    // Changes the patient in place, because the account holds this very object.
    Object.assign(patient, edited(call, patient));
    return listing(account);
  });
}
