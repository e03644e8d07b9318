import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { PatientRecord } from "@/model/patient";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { addPatient } from "@/services/people/addPatient";
import type { NetworkProvider } from "@/services/people/networkProviders";
import { PHONE_ERROR, TRY_AGAIN_LATER } from "@/services/texts/messages";
import { trimmedString } from "@/services/texts/text";
import { useUser } from "@/state/hooks";
import { personRules, type PersonRules } from "@/widgets/person/person";
import type { SplitPhone } from "@/widgets/person/splitPhone";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { isAcceptable, readTypedPhone, storedPhoneOf } from "./newMemberPhone";
import type { PatientFormState } from "./usePatientForm";

const RULES: PersonRules = {
  name: personRules.name,
  number: (person) => (isAcceptable(person) ? readTypedPhone(person).error : PHONE_ERROR),
};

/** A family member who is being added for the appointment. */
export function useNewMember(appointment: PatientFormState, onAdded: (patient: PatientRecord) => void) {
  const user = useUser();
  const form = usePersonForm({ gender: "Male", relationship: "Mother" }, RULES);
  const [provider, setProvider] = useState<NetworkProvider>();
  const { person } = form;

  function changePhone(change: Partial<SplitPhone>) {
    const phone = { ...person, ...change };
    const typed = readTypedPhone(phone);
    form.set("callingCode", phone.callingCode);
    form.set("number", typed.number);
    setProvider(typed.provider);
  }

  async function addMember() {
    const { gender, relationship: relationShip, callingCode: country_code } = person;
    const name = trimmedString(person.name);
    const patient_phone = storedPhoneOf(person);
    const details = { name, gender, age: "", relationShip, patient_phone, country_code, email: appointment.email };
    const added = await addPatient(details, user);
    if (!added) throw new Refusal(undefined);

    const attributes = { Name: name, Relationship: relationShip, Phone: patient_phone, Age: 0, Gender: gender };
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ADDED_PROFILE, attributes);
    onAdded(added);
  }

  const add = useAction(addMember, { onError: () => HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER) });

  function submit() {
    if (!form.validate()) return;
    // These fields lie behind the sheet, where their message would go unseen.
    const problem = appointment.checkForNewMember();
    if (problem) HVBaseComponent.renderErrorToast(problem);
    else add.run();
  }

  function reset() {
    form.reset();
    setProvider(undefined);
  }

  return { form, provider, setProvider, changePhone, submit, adding: add.busy, reset };
}

export type NewMember = ReturnType<typeof useNewMember>;
