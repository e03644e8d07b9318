/*
 * Serves the signed-in user's details and takes changes to the profile and the password. Apart
 * from the short info record, the answers are whole user records, built after any change so that
 * they show the new values.
 */
import type { UserInfo } from "@/model/user";

import type { Api } from "../core/api";
import { ownPatient } from "./patientRoutes";
import { userRecord } from "./records";

export function profileRoutes(api: Api) {
  api.get("api/v5/hv/user", (call) => ({ status: true, data: userRecord(call.account(), call.token) }));

  api.get("api/v5/user/info", (call) => {
    const { user_nicename, user_email, dob, gender, phone, insurance_covered_by } = userRecord(
      call.account(),
      call.token,
    );
    // Renames part of the user record. `company_name` stays undefined for an account without a
    // plan.
    const data: UserInfo = {
      user_nicename,
      email: user_email,
      dob,
      gender,
      user_phone: phone,
      company_name: insurance_covered_by,
    };
    return { status: true, data };
  });

  api.put("api/v2/users/profile/:user_id/:patient_id?", (call) => {
    const account = call.account();
    // Without a patient in the address, the change goes to the account holder.
    const patient = ownPatient(account, call.number("patient_id") ?? account.holder.id);
    patient.name = call.text("name") ?? patient.name;
    patient.gender = call.text("gender") ?? patient.gender;
    patient.dob = call.text("dob") ?? patient.dob;
    // The email belongs to the account, so it changes even when the request names a family member.
    account.email = call.text("email") ?? account.email;
    return { status: true, response: userRecord(account, call.token) };
  });

  api.put("api/v2/users/password/:user_id", (call) => {
    const account = call.account();
    account.password = call.required("password");
    return { status: true, response: userRecord(account, call.token) };
  });
}
