/*
 * Holds the state of the profile form and sends it to the server. Saving validates the fields,
 * clears the old referral error and runs the request; a success is stored and then navigated from,
 * while a failure becomes either the referral dialog or a toast. The referral code has its own
 * state in `useReferralCode`, which this hook drives.
 */
import { useState } from "react";

import { performRequestToCompleteUserInformation } from "@/api/account";
import { failureBody, failureText, Refusal } from "@/api/core/failures";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { UserInfo } from "@/model/user";
import { isValidDate } from "@/services/dates/age";
import { dayjs } from "@/services/dates/dayjs";
import { isValid, ValidationKeys } from "@/services/people/validation";
import { FIELD_NOT_EMPTY_ERROR, NAME_ERROR } from "@/services/texts/messages";
import { trimmedString } from "@/services/texts/text";
import { useToken } from "@/state/hooks";
import type { PersonRules } from "@/widgets/person/person";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { type Host, keepProfile, leaveSaved, type SavedProfile } from "./afterSave";
import { useReferralCode } from "./useReferralCode";

const RULES: PersonRules = {
  // Emptiness is checked first so that a blank name gets its own message instead of the one for a
  // malformed name.
  name: ({ name }) => {
    if (!name) return FIELD_NOT_EMPTY_ERROR;
    return isValid(ValidationKeys.NAME, name) ? undefined : NAME_ERROR;
  },
};

export function useProfileForm(host: Host, saved: UserInfo = {}) {
  const token = useToken();
  // First values only; later changes of `saved` are not picked up. The gender uses `||`, so an
  // empty string also becomes "Male".
  const form = usePersonForm({ name: saved.user_nicename ?? "", gender: saved.gender || "Male" }, RULES);
  const [dateOfBirth, setDateOfBirth] = useState(isValidDate(saved.dob) ? dayjs(saved.dob).toDate() : undefined);
  const referral = useReferralCode();

  const request = useAction(
    async (profile: SavedProfile) => {
      // Sent as an ISO 8601 string with the local offset, such as 2000-05-01T00:00:00+05:00, or as
      // an empty string when no date was chosen.
      const born = profile.dateOfBirth ? dayjs(profile.dateOfBirth).format() : "";
      const reply = await performRequestToCompleteUserInformation(
        { ...profile, dateOfBirth: born, isInsuranceChecked: false },
        token,
      );
      return { profile, incentive: reply.data ?? {} };
    },
    {
      onSuccess(saved) {
        // Must come before leaving, which may choose the next screen by the stored user.
        keepProfile(saved);
        leaveSaved(host, saved);
      },
      // What the server has saved is kept even if the user has not waited for it.
      whenClosed: keepProfile,
      onError(failure) {
        // Only a refusal with a non-empty text title opens the dialog and counts towards the
        // referral limit. A dropped connection, for example, ends in a toast and costs no attempt.
        const title = failure instanceof Refusal && failureBody(failure)?.title;
        if (title && typeof title === "string") referral.reject({ title, message: failureText(failure) });
        else toastFailure(failure);
      },
    },
  );

  // Takes the code as an argument because a state change made in the same press is not visible
  // until the next render. That is why `saveWithoutCode` passes an empty string after `giveUp`.
  function performUpdateProfileRequest(referralCode: string) {
    if (!form.validate()) return;
    referral.clearError();
    request.run({ name: trimmedString(form.person.name), gender: form.person.gender, dateOfBirth, referralCode });
  }

  return {
    ...form,
    dateOfBirth,
    setDateOfBirth,
    referral,
    saving: request.busy,
    save: () => performUpdateProfileRequest(referral.code),
    saveWithoutCode: () => {
      referral.giveUp();
      performUpdateProfileRequest("");
    },
  };
}

export type ProfileFormState = ReturnType<typeof useProfileForm>;
