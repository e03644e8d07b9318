/*
 * Sends a reminder request and tracks its outcome for the follow-up screen. `saveReminder` starts
 * the request and `saving` is true while it runs. Success logs an event and sets `reminderDate`,
 * which switches the screen to its confirmation; failure shows a toast and leaves `reminderDate`
 * unset.
 */
import { useState } from "react";

import { performRequestToSaveReminder } from "@/api/appointments";
import { failureText, Refusal } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { readDate } from "@/services/dates/readDate";
import { useUser } from "@/state/hooks";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";

import type { FollowUpDetails, FollowUpDocObject } from "../params";

/** `reminderDate` is set once the server has taken the reminder. */
export function useReminder(offer: FollowUpDetails, visit: FollowUpDocObject, onRefused: () => void) {
  const { ID, token } = useUser();
  const [reminderDate, setReminderDate] = useState<string>();
  const { appointmentId, doctorId, hospitalId } = visit;

  // Called only after the server has accepted the date, so the event counts stored reminders and
  // not attempts. The two prepayment flags go through a string first, so "1" and 1 are both
  // reported as the number 1.
  function logReminderSet(date: string) {
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.APPOINTMENT_REMINDER_SET, {
      "Reminder Date": readDate(date).toISOString(),
      "User ID": ID,
      "Doctor ID": doctorId,
      "Doctor Name": visit.doctorName,
      "Hospital ID": hospitalId,
      "Hospital Name": visit.hospitalName,
      Specialization: visit.specialty,
      "Appointment ID": appointmentId,
      "PrePayment Allowed": Number.parseInt(String(offer.prePaymentAllowed)),
      "PrePayment Required": Number.parseInt(String(offer.prePaymentRequired)),
    });
  }

  // The action returns the date it was given, because the success handler needs the submitted day
  // and not the server's answer.
  const save = useBlockingAction(
    async (date: string) => {
      await performRequestToSaveReminder({ date, appointmentId, doctorId, hospitalId, token });
      return date;
    },
    {
      onSuccess(date) {
        logReminderSet(date);
        setReminderDate(date);
      },
      onError(failure) {
        HVBaseComponent.renderErrorToast(failureText(failure));
        // A refusal also leaves the screen through `onRefused`. For other failures, such as a lost
        // connection, the toast is all that happens and the offer stays open.
        if (failure instanceof Refusal) onRefused();
      },
    },
  );

  return { reminderDate, saveReminder: save.run, saving: save.busy };
}
