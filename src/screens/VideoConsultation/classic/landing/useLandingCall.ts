/*
 * Loads what the landing page needs: the stored user, the call, the consultation's details and
 * whether a doctor is in the room. The call is found and remembered first, since both requests
 * need its ids, and the result then decides whether the page stays or leaves. Losing the
 * connection is tracked beside the load, and either can raise the network failure.
 */
import { useEffect, useState } from "react";

import { getDoctorRoomJoiningInfo, getVideoConsultationInfo } from "@/api/videoConsultation";
import type { ServerId } from "@/model/flags";
import { findCall, rememberCall } from "@/services/consultations/currentCall";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { CallModule } from "@platform/callServices";
import { onConnectionChange } from "@platform/reachability";
import { settings } from "@platform/settings";

async function loadLanding(appointmentId: ServerId | undefined) {
  const [user, call] = await Promise.all([getDataOrNull(AppStorageKeys.USER), findCall(appointmentId)]);
  // Null means there is no signed-in user or no call to join, and `onSuccess` answers it by
  // leaving.
  if (!user?.token || !call) return null;
  await rememberCall(call);
  // The two requests run side by side but fail differently. A failed presence request only means
  // that no doctor is shown as waiting, while a failed information request rejects the whole load.
  const [presence, reply] = await Promise.all([
    getDoctorRoomJoiningInfo(user.token, call.appointment_id).catch(() => undefined),
    getVideoConsultationInfo(user.token, call.video_consultation_link, call.appointment_id),
  ]);
  // `info` is kept only when `status` is exactly true, yet the help number is still read from a
  // refused reply, for the expired popup.
  return {
    user,
    info: reply.status === true ? reply.data : undefined,
    helpLineNumber: reply.data?.vc_whatsapp_number || settings.DEFAULT_WHATSAPP_HELP_NUMBER,
    isDoctorWaiting: Boolean(presence?.data?.name),
  };
}

/** Reads the user from the device's store: in a window of its own, the app's may not be restored yet. */
export function useLandingCall(appointmentId: ServerId | undefined, leave: () => void) {
  // Coming back online does not clear this; only `retry` does.
  const [wentOffline, setWentOffline] = useState(false);
  useEffect(() => onConnectionChange((isConnected) => !isConnected && setWentOffline(true)), []);

  const { data, error, loading, reload } = useLoad(() => loadLanding(appointmentId), [appointmentId], {
    // As its stack's first screen it may lie unseen beneath the others.
    enabled: useScreenFocused(),
    keepPrevious: true,
    onSuccess(landing) {
      if (!landing) leave();
      else if (!landing.info) CallModule.stopPermissionActivity();
    },
  });

  return {
    landing: data,
    loading,
    hasNetworkFailed: wentOffline || (error !== undefined && !loading),
    // The error is ignored while loading, so the popup disappears during a retry and returns if
    // that fails too.
    retry() {
      setWentOffline(false);
      reload();
    },
  };
}
