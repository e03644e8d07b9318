import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { AppText } from "@/components/text/AppText";
import { isPakistaniCallingCode } from "@/services/people/phone";
import { digitsOf } from "@/services/texts/text";
import { AlertBanner } from "@/widgets/familyMember/AlertBanner";
import { BirthDateField, GenderField, NameField, PhoneField, RelationshipField } from "@/widgets/person/PersonFields";
import type { PersonFormState } from "@/widgets/person/usePersonForm";

import { LAB_RELATIONS, normalizePkLocal } from "./patientForm";

type Props = { form: PersonFormState; phoneError?: string; hideSelfOption: boolean; selfLocked: boolean };

export function PatientFormFields({ form, phoneError, hideSelfOption, selfLocked }: Props) {
  const { callingCode, number } = form.person;
  const phoneForm: PersonFormState = {
    ...form,
    errors: { number: number ? phoneError : undefined },
    set: (field, value) => {
      if (field !== "number" || typeof value !== "string") return form.set(field, value);
      form.set("number", isPakistaniCallingCode(callingCode) ? normalizePkLocal(value) : digitsOf(value));
    },
  };

  return (
    <>
      <AppText role="heading" variant="body1SemiBold">
        Your details
      </AppText>
      <NameField form={form} placeholder="Sara Ahmed" />
      {selfLocked ? (
        <FormInput
          required
          label="Relationship to Patient"
          editable={false}
          value="Myself"
          boxStyle={formField.locked}
        />
      ) : (
        <RelationshipField
          form={form}
          options={hideSelfOption ? LAB_RELATIONS : ["Myself", ...LAB_RELATIONS]}
          listTitle="Select relationship"
        />
      )}
      <BirthDateField form={form} listTitle="Select month" />
      <PhoneField form={phoneForm} readOnly={selfLocked} starred={false} />
      <GenderField form={form} />
      <AlertBanner text="We'll use this information for medical purposes" />
    </>
  );
}
