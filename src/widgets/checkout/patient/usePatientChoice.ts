import { useState } from "react";

import { updateUserProfile } from "@/api/account";
import type { ServerId } from "@/model/flags";
import type { PatientRecord } from "@/model/patient";
import { withEdited } from "@/services/people/editPatient";
import { trimmedString } from "@/services/texts/text";
import { useAppDispatch, useUser } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { useAction } from "@foundation/loading/useAction";

import { fetchPatients, usePatients } from "../../person/usePatients";
import { chosenPatient, hasName, openingChoice, type PatientChoice } from "./patientChoice";

/** Whom a consultation is for. Until the user chooses, that is the patient `earlierId`, or else the user. */
export function usePatientChoice(earlierId?: ServerId) {
  const user = useUser();
  const dispatch = useAppDispatch();
  const profiles = usePatients();
  const [ownChoice, choose] = useState<PatientChoice>();
  const [userName, setUserName] = useState("");

  const familyMembers = profiles.data ?? [];
  const choice = ownChoice ?? openingChoice(profiles.data, earlierId);
  const selected = chosenPatient(familyMembers, choice);
  const typedName = trimmedString(userName);
  const ownName = user.user_nicename || user.name || typedName;

  const nameSave = useAction((name: string) => updateUserProfile(user, { name }).then(() => name), {
    onSuccess(name) {
      dispatch(mergeUser({ user_nicename: name }));
      profiles.revalidate();
    },
  });

  return {
    familyMembers,
    loading: profiles.loading,
    /** Why there are no profiles to show. */
    error: profiles.data ? undefined : profiles.error,
    retry: profiles.reload,
    reload(edited?: PatientRecord) {
      profiles.update((shown) => withEdited(shown, edited));
      profiles.revalidate();
    },
    consultationFor: choice.consultationFor,
    selected,
    choose,
    userName,
    setUserName,
    /** The user's own name, as stored or as just typed. */
    ownName,
    /** Whom the payment step names. */
    displayName: choice.consultationFor === "myself" ? `${ownName} (Myself)` : selected?.name,
    isComplete: choice.consultationFor === "family" ? selected !== undefined : hasName(user) || typedName !== "",

    /** Settles on what the step shows, so that profiles which arrive late cannot change it, and saves a typed name. */
    confirm() {
      if (choice.consultationFor) choose(choice);
      if (!hasName(user) && typedName) nameSave.run(typedName);
    },

    /** The patient to book for. Profiles that have not arrived are asked for again rather than guessed. */
    async resolve() {
      const patients = profiles.data ?? (await fetchPatients(user));
      return chosenPatient(patients, ownChoice ?? openingChoice(patients, earlierId));
    },
  };
}

export type PatientChoiceState = ReturnType<typeof usePatientChoice>;
