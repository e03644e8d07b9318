/*
 * Runs the options menu and the question before a cancellation as one sequence of steps, so that
 * the sheet and the dialog are never asked to show together. A paid appointment goes from menu
 * through leavingMenu to confirming, while an unpaid one calls onCancel at once.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { useState } from "react";

import { IconButton } from "@/components/buttons/IconButton";
import { Sheet } from "@/components/sheets/Sheet";
import type { AppointmentDetailRecord } from "@/model/appointment";

import { logClick } from "./analytics";
import { CancelDialog } from "./CancelDialog";
import { canCancel } from "./detailRules";
import { DottedMenu } from "./DottedMenu";

type Props = { appointment: AppointmentDetailRecord; now: number; onCancel: () => void; viewProfile: () => void };

/** The three dots and what they lead to. Only a paid appointment asks before it is cancelled. */
export function AppointmentMenu({ appointment, now, onCancel, viewProfile }: Props) {
  // The dialog waits for the sheet to leave.
  const [step, setStep] = useState<"closed" | "menu" | "leavingMenu" | "confirming">("closed");
  const close = () => setStep("closed");

  // leavingMenu hides the sheet, whose onClosed then opens the dialog. A call to close() in
  // between would overwrite that step, and the dialog would not appear.
  function onCancelButtonPress() {
    logClick("Cancel Appointment", "CTA");
    if (appointment.is_paid === "1") setStep("leavingMenu");
    else onCancel();
  }

  // Either answer is logged and ends the sequence. Dismissing the dialog goes straight to close(),
  // so it logs no answer and cancels nothing.
  function answer(confirmed: boolean) {
    logClick(confirmed ? "Cancel Appointment Yes" : "Cancel Appointment No");
    if (confirmed) onCancel();
    close();
  }

  return (
    <>
      <IconButton icon={EllipsisVertical} size={20} label="More options" onPress={() => setStep("menu")} />
      <Sheet
        visible={step === "menu"}
        label="Appointment options"
        handle={false}
        onClose={close}
        onClosed={() => setStep((current) => (current === "leavingMenu" ? "confirming" : current))}
      >
        <DottedMenu
          isCancelButton={canCancel(appointment, now)}
          onClose={close}
          onCancel={onCancelButtonPress}
          viewProfile={viewProfile}
        />
      </Sheet>
      <CancelDialog visible={step === "confirming"} appointment={appointment} onAnswer={answer} onClose={close} />
    </>
  );
}
