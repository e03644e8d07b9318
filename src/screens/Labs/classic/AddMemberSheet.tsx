import { failureText } from "@/api/core/failures";
import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { PatientRecord } from "@/model/patient";
import { PAKISTAN_CALLING_CODE, dynamicPhoneNumberPlaceholder } from "@/services/people/phone";
import { useUser } from "@/state/hooks";
import { ClassicPersonForm } from "@/widgets/person/ClassicPersonForm";
import type { PersonRules } from "@/widgets/person/person";
import { addFamilyMember } from "@/widgets/person/savePatient";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { labStyles } from "../parts/labStyles";
import { CommonBottomSheet } from "./CommonBottomSheet";

type Props = { visible: boolean; onAdded: (member: PatientRecord) => void; onClose: () => void };

/** A shorter number is still being typed, and gets no message. */
const QUIET_LENGTH = 5;

const isPhoneNumberValid = (phone: string) => phone.length === 11 && phone.startsWith("0");
const checkSpecialChar = (text: string) => /[ -/:-@[-`{-~]/.test(text);

function phoneMessage(phone: string) {
  if (!isPhoneNumberValid(phone)) return "Phone number must start with zero and be exactly 11 digits";
  return checkSpecialChar(phone) ? "Invalid phone number" : undefined;
}

const RULES: PersonRules = {
  name: ({ name }) => (name.trim() ? undefined : "Name is required"),
  number: ({ number }) => (number ? phoneMessage(number) : "Phone number is required"),
};

export function AddMemberSheet({ visible, onAdded, onClose }: Props) {
  const user = useUser();
  // The calling code is sent only once one has been picked.
  const form = usePersonForm({ relationship: "Mother", gender: "Male", callingCode: "" }, RULES);
  const { number } = form.person;

  const save = useAction(() => addFamilyMember(form.person, user, { patient_phone: number, email: "" }), {
    onSuccess(added) {
      onAdded(added);
      onClose();
    },
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });

  return (
    <CommonBottomSheet
      isOpen={visible}
      title="Add Family Member"
      onClose={onClose}
      onClosed={form.reset}
      contentStyle={labStyles.list}
      footer={
        <Button
          commits
          look="navy"
          size="large"
          loading={save.busy}
          disabled={save.busy}
          onPress={() => form.validate() && save.run()}
        >
          Add Family Member
        </Button>
      }
    >
      <ClassicPersonForm
        form={form}
        genderLabel="Gender*"
        phoneField={{
          placeholder: dynamicPhoneNumberPlaceholder(PAKISTAN_CALLING_CODE),
          providerError: number.length > QUIET_LENGTH ? phoneMessage(number) : undefined,
        }}
      />
    </CommonBottomSheet>
  );
}
