import { useState } from "react";
import { StyleSheet } from "react-native";

import { Refusal } from "@/api/core/failures";
import { createPatient } from "@/api/patients";
import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { PatientRecord } from "@/model/patient";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import type { NetworkProvider } from "@/services/people/networkProviders";
import { PHONE_ERROR, TRY_AGAIN_LATER } from "@/services/texts/messages";
import { trimmedString } from "@/services/texts/text";
import { useUser } from "@/state/hooks";
import { ClassicPersonForm } from "@/widgets/person/ClassicPersonForm";
import { personRules, type PersonRules } from "@/widgets/person/person";
import type { SplitPhone } from "@/widgets/person/splitPhone";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { classic } from "../ClassicCard";
import { hasSpecialChar, isAcceptable, readTypedPhone, storedPhoneOf } from "./newMemberPhone";
import type { PatientFormState } from "./usePatientForm";

type Props = { form: PatientFormState; onAdded: (patient: PatientRecord) => void };

const RULES: PersonRules = {
  name: personRules.name,
  number: (person) => (isAcceptable(person) ? readTypedPhone(person).error : PHONE_ERROR),
};

export function AddMemberPage({ form, onAdded }: Props) {
  const user = useUser();
  const member = usePersonForm({ gender: "Male", relationship: "Mother" }, RULES);
  const [provider, setProvider] = useState<NetworkProvider>();
  const { person } = member;
  const isPastMending = hasSpecialChar(person.number) || (person.number.length > 10 && !isAcceptable(person));

  function changePhone(change: Partial<SplitPhone>) {
    const phone = { ...person, ...change };
    const typed = readTypedPhone(phone);
    member.set("callingCode", phone.callingCode);
    member.set("number", typed.number);
    setProvider(typed.provider);
  }

  async function addMember() {
    const { gender, relationship: relationShip, callingCode: country_code } = person;
    const name = trimmedString(person.name);
    const patient_phone = storedPhoneOf(person);
    const details = { name, gender, age: "", relationShip, patient_phone, country_code, email: form.email };
    const added = (await createPatient(details, user)).patients?.[0];
    if (!added) throw new Refusal(undefined);

    const attributes = { Name: name, Relationship: relationShip, Phone: patient_phone, Age: 0, Gender: gender };
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ADDED_PROFILE, attributes);
    onAdded(added);
  }

  const add = useAction(addMember, { onError: () => HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER) });

  function submit() {
    if (!member.validate()) return;
    // These fields lie behind the sheet, where their message would go unseen.
    const problem = form.checkForNewMember();
    if (problem) HVBaseComponent.renderErrorToast(problem);
    else add.run();
  }

  return (
    <>
      <ClassicPersonForm
        form={member}
        nameField={{ error: person.name ? personRules.name(person) : member.errors.name }}
        phoneField={{
          error: member.errors.number ?? (isPastMending ? PHONE_ERROR : undefined),
          providerError: readTypedPhone(person).error,
          renderNetworkProviderList: person.number.length > 3,
          provider,
          onChangeProvider: (chosen) => setProvider(chosen),
          onChangeText: (number) => changePhone({ number }),
          callingCode: (callingCode) => changePhone({ callingCode }),
        }}
      />
      <Button
        loading={add.busy}
        onPress={submit}
        style={[classic.button, styles.button]}
        textStyle={classic.buttonText}
      >
        Add Family Member
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 24 },
});
