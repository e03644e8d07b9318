/*
 * Runs the menu of one group of records as a sequence: a sheet offers editing or deleting, and
 * deleting leads on to a confirmation before the request is sent. The caller starts it with
 * `open`, shows `layers` and can watch `deleting`. Two states drive the display, the chosen target
 * and the current step.
 */
import Pencil from "lucide-react-native/icons/pencil";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useState } from "react";

import { DELETE_MEDICAL_RECORD } from "@/api/medicalRecords";
import { showToast } from "@/components/feedback/toasts";
import { ChoiceSheet } from "@/components/sheets/ChoiceSheet";
import { Colors } from "@/components/tokens/Colors";
import { renderTypeOfRecord } from "@/model/medicalRecord";
import type { MedicalRecordEntry, RecordsOfType } from "@/model/medicalRecordEntry";
import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { Confirmation } from "../Confirmation";
import { detailsOfEntry } from "../form/recordDetails";
import { logEditClick, logRecordDeleted } from "../recordEvents";

/**
 * `as const` keeps the values as literals. The handler below treats whatever isn't "edit" as a
 * deletion, so a third option needs a branch of its own.
 */
const OPTIONS = [
  { value: "edit", title: "Edit Record", icon: Pencil },
  { value: "delete", title: "Delete Record", icon: Trash2, color: Colors.content.danger.emphasis },
] as const;

type Target = { entry: MedicalRecordEntry; group: RecordsOfType };

/** Editing or deleting the records of one type on one card. The caller draws `layers`. */
export function useRecordMenu(screen: ScreenContext, onDeleted: (group: RecordsOfType) => void) {
  const token = useToken();
  // Stays set after closing, so the sheet and the dialog remain mounted and are hidden through
  // `visible` instead of vanishing. Before the first opening there is nothing to draw.
  const [target, setTarget] = useState<Target>();
  // One value for both layers, so the menu and the confirmation can't be visible together.
  const [step, setStep] = useState<"menu" | "confirmation">();
  const close = () => setStep(undefined);

  // Resolves with the target instead of the reply, so the success handler works on what was
  // deleted even if another group has been opened since.
  const deletion = useAction((doomed: Target) => DELETE_MEDICAL_RECORD(doomed.group.ids, token).then(() => doomed), {
    onSuccess({ entry, group }) {
      onDeleted(group);
      logRecordDeleted(detailsOfEntry(entry, group.type));
      showToast("success", "Medical Record has been deleted");
    },
    // The caller isn't told of a failure, so its entries stay as they are.
    onError: () => showToast("error", "Something went wrong, please try again later."),
  });

  function edit({ entry, group }: Target) {
    logEditClick();
    NavigateTo(screen, "EditMedicalRecord", {
      item: entry,
      medicalRecordType: group.type,
      medicalRecordIds: group.ids,
    });
  }

  // Takes the target as an argument and hides the dialog before the request starts; progress then
  // shows only through `deleting`.
  function confirm(doomed: Target) {
    close();
    deletion.run(doomed);
  }

  return {
    deleting: deletion.busy,
    // Replaces an earlier target and begins at the menu again, whichever step was left last.
    open(chosen: Target) {
      setTarget(chosen);
      setStep("menu");
    },
    layers: target && (
      <>
        <ChoiceSheet
          visible={step === "menu"}
          heading={renderTypeOfRecord(target.group.type)}
          options={OPTIONS}
          onClose={close}
          onChoose={(choice) => (choice === "edit" ? edit(target) : setStep("confirmation"))}
        />
        <Confirmation
          visible={step === "confirmation"}
          title="Delete?"
          message="Are you sure you want to delete the record? This action is not reversible."
          accept={{ text: "DELETE", color: Colors.content.danger.emphasis, onPress: () => confirm(target) }}
          declineText="CANCEL"
          onDecline={close}
        />
      </>
    ),
  };
}
