/*
 * Holds the state of the member form and saves it, as an edit when a patient is given and as a new
 * member otherwise. `submit` validates first, then the action sends the form, hands the saved
 * record to the list through `refresh` and reports the outcome.
 */
import { failureText, isOffline, mayHaveArrived } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { useUser } from "@/state/hooks";
import { personRules } from "@/widgets/person/person";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { NEW_MEMBER, memberFormOf, personOfPatient } from "./memberForm";
import type { AddProfileParams } from "./params";
import { addMember, updateMember } from "./saveMember";

export function useMemberForm({ patient, refresh }: AddProfileParams, onSaved: () => void) {
  const user = useUser();
  const form = usePersonForm(patient ? personOfPatient(patient, user.country_code) : NEW_MEMBER, personRules);

  const tellSaved = () =>
    HVBaseComponent.renderSuccessToast(patient ? "Profile updated successfully." : "Profile added successfully.");

  const saving = useAction(
    async () => {
      // Read when the action runs, so it holds the values that `submit` has just validated.
      const member = memberFormOf(form.person);
      const saved = await (patient ? updateMember(patient.patient_id, member, user) : addMember(member, user));
      // Here rather than on success, so that the list is right even if the user has left the form meanwhile.
      refresh?.(saved);
    },
    {
      // Both outcomes tell of the save, but only this one calls onSaved. Once the form is closed,
      // going back again would leave the screen that the user is on now.
      onSuccess: () => {
        tellSaved();
        onSaved();
      },
      whenClosed: tellSaved,
      // No toast is shown for being offline. A failure after which the server may still have saved
      // the member also reloads the list, without a record to put in its place.
      onError: (failure) => {
        if (!isOffline(failure)) HVBaseComponent.renderErrorToast(failureText(failure));
        // From an outdated list, the next edit would undo this one.
        if (mayHaveArrived(failure)) refresh?.();
      },
    },
  );

  // An invalid form ends here and sends nothing.
  function submit() {
    if (form.validate()) saving.run();
  }

  return { form, submit, saving: saving.busy };
}
