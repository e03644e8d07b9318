/*
 * Keeps the values of a short profile form and saves them to the account. `submit` starts the
 * profile save and, where it applies, the password save side by side, each with its own toast and
 * neither waiting for the other. A saved profile is passed on to analytics and to the store, and
 * `busy` holds while either save runs.
 */
import { useState } from "react";

import { updateUserPassword, updateUserProfile } from "@/api/account";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { getAge } from "@/services/dates/age";
import { lowerCaseFirstLetter } from "@/services/texts/text";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useAppDispatch, useUser } from "@/state/hooks";
import { setData } from "@/state/KeyValueStorage";
import { mergeUser, setAge, setGender } from "@/state/slices/user";
import { useAction } from "@foundation/loading/useAction";

/** Asks for whichever of gender, age and password the account lacked when the screen opened. */
export function useProfileCompletion(passwordSet: boolean) {
  const user = useUser();
  const dispatch = useAppDispatch();
  const storedAge = getAge(user.dob);
  // State without a setter keeps the answer of the first render. The save below changes `user` in
  // the store, and a value worked out afresh would then make fields disappear from the open form.
  const [lacks] = useState({ gender: !user.gender, age: !storedAge, password: !passwordSet });
  // An account without a gender starts at "Male", which is what `submit` sends if the choice is
  // left alone.
  const [values, setValues] = useState({ gender: user.gender || "Male", age: storedAge, password: "" });
  const [ageError, setAgeError] = useState("");
  const [passwordAdded, setPasswordAdded] = useState(false);
  const [saves, setSaves] = useState(0);
  // Merges into the current state, so two changes made in the same event both last.
  const change = (changes: Partial<typeof values>) => setValues((current) => ({ ...current, ...changes }));

  // Resolves to the details that were sent, so `onSuccess` stores those even if the form has been
  // edited meanwhile.
  const profileSave = useAction(
    (details: { gender: string; age: string }) => updateUserProfile(user, details).then(() => details),
    {
      onSuccess({ gender, age }) {
        WebEngageUserMethods.setGender(lowerCaseFirstLetter(gender));
        WebEngageUserMethods.setAge(age);
        HVBaseComponent.renderSuccessToast("Profile updated successfully");
        dispatch(setGender(gender));
        dispatch(setAge(age));
        dispatch(mergeUser({ gender }));
        setSaves((count) => count + 1);
      },
      onError: toastFailure,
    },
  );

  // The stored flag is written only after the update resolves; a failed update leaves it as it
  // was.
  async function savePassword(password: string) {
    await updateUserPassword(user, password);
    await setData(AppStorageKeys.IS_PASSWORD_SET, true);
  }

  const passwordSave = useAction(savePassword, {
    onSuccess() {
      setPasswordAdded(true);
      HVBaseComponent.renderSuccessToast("Password updated successfully");
    },
    onError: toastFailure,
  });

  return {
    lacks,
    isNeeded: Object.values(lacks).includes(true),
    values,
    ageError,
    passwordAdded,
    saves,
    busy: profileSave.busy || passwordSave.busy,
    change,

    // "30" is kept as typed, while "0", "abc" or an empty field clears the age and sets the error.
    changeAge(typed: string) {
      const isValid = Number.parseInt(typed, 10) > 0;
      change({ age: isValid ? typed : "" });
      setAgeError(isValid ? "" : "Please enter a valid age");
    },

    submit() {
      const { gender, age, password } = values;
      profileSave.run({ gender, age });
      // An empty password is skipped, and one already added isn't sent again when the profile is
      // submitted once more.
      if (lacks.password && password && !passwordAdded) passwordSave.run(password);
    },
  };
}
