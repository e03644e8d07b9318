import { useState } from "react";

import { performRequestToSaveReminder } from "@/api/appointments";
import { failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { readDate } from "@/services/dates/readDate";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import type { FollowUpDetails, FollowUpDocObject } from "../params";

/** `reminderDate` is set once the server has taken the reminder. */
export function useReminder(offer: FollowUpDetails, visit: FollowUpDocObject, onRefused: () => void) {
  const { ID, token } = useUser();
  const [reminderDate, setReminderDate] = useState<string>();
  const { appointmentId, doctorId, hospitalId } = visit;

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

  const save = useAction(
    async (date: string) => ({
      date,
      reply: await performRequestToSaveReminder({ date, appointmentId, doctorId, hospitalId, token }),
    }),
    {
      onSuccess({ date, reply }) {
        if (reply.status) {
          logReminderSet(date);
          setReminderDate(date);
        } else {
          HVBaseComponent.renderErrorToast(reply.message || SOMETHING_WENT_WRONG);
          onRefused();
        }
      },
      onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
    },
  );

  return { reminderDate, saveReminder: save.run, saving: save.busy };
}
