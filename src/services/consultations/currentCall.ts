import type { ServerId } from "@/model/flags";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { log } from "@platform/log";
import type { NotificationData } from "@platform/notifications/types";

import { plainWord } from "../addresses/plainWord";

const { CALL_NOTIFICATION_DATA } = AppStorageKeys;

type CallData = Partial<NotificationData>;

/** Call pushes name the appointment in three ways. */
export const appointmentIdOfCall = (data: CallData) =>
  plainWord(data.appointment_id ?? data.appointmentId ?? data.appt_id);

/** Keeps the call for the screens that open without params: those of a link, or in a window of their own. */
export async function rememberCall(data: CallData) {
  const appointment_id = appointmentIdOfCall(data);
  const link = data.video_consultation_link;
  if (!appointment_id) return;
  await setData(CALL_NOTIFICATION_DATA, {
    appointment_id,
    video_consultation_link: typeof link === "string" ? link : undefined,
  }).catch(() => log.warn("The call could not be stored"));
}

export const forgetCall = () => removeKeyFromStorage(CALL_NOTIFICATION_DATA);

/** The call that a route names, else the remembered one. */
export async function findCall(appointmentId: ServerId | undefined) {
  const stored = await getDataOrNull(CALL_NOTIFICATION_DATA);
  const id = plainWord(appointmentId) || stored?.appointment_id;
  if (!id) return undefined;
  return { ...(id === stored?.appointment_id && stored), appointment_id: id };
}
