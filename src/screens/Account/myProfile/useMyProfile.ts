import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { deleteAccount } from "@/api/myProfile";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { leaveOnceDeleted } from "@/services/account/leaveOnceDeleted";
import { useUser } from "@/state/hooks";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { personOfUser, profileDetailsOf, profileRules } from "./profileForm";
import { saveProfile } from "./saveProfile";

export function useMyProfile(navigation: AppNavigation) {
  const user = useUser();
  const form = usePersonForm(personOfUser(user), profileRules);
  const [password, setPassword] = useState("");
  const [requestError, setRequestError] = useState("");
  const [confirmingDeletion, setConfirmingDeletion] = useState(false);

  const leave = () => navigation.isFocused() && GoBack({ navigation });

  /** On the form or, once the user has left it, in a toast. */
  const tellFailure = (fallback: string) => (failure: unknown) => {
    if (navigation.isFocused()) setRequestError(failureText(failure, fallback));
    else toastFailure(failure);
  };

  const saving = useAction(saveProfile, {
    outlivesScreen: true,
    onSuccess: () => {
      HVBaseComponent.renderSuccessToast("Profile updated successfully.");
      leave();
    },
    onError: tellFailure("Something went wrong. Please try again."),
  });

  // The sign-out is part of the action, so that it happens even if the user has left the screen.
  async function confirmDeleteAccount() {
    setRequestError("");
    await leaveOnceDeleted(user, deleteAccount(user.token, "User requested deletion"), () => {
      setConfirmingDeletion(false);
      leave();
    });
  }

  const deletion = useAction(confirmDeleteAccount, {
    outlivesScreen: true,
    onError: tellFailure("Failed to delete account. Please try again."),
  });

  function handleSave() {
    if (!form.validate()) return;
    setRequestError("");
    saving.run(profileDetailsOf(form.person), password);
  }

  function askToDelete() {
    setRequestError("");
    setConfirmingDeletion(true);
  }

  return {
    user,
    form,
    password,
    setPassword,
    requestError,
    handleSave,
    saving: saving.busy,
    deletion,
    confirmingDeletion,
    askToDelete,
    closeDialog: () => setConfirmingDeletion(false),
  };
}
