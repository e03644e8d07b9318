/*
 * Runs a classic call from loading to the end. It first finds the call, tells the server that the
 * patient joins and loads the consultation, then asks for camera and microphone, and only then
 * gives out the room's access token. What the room sends is worked out on each render from the
 * permissions, the stored choice and the switches pressed since. Rejoining withdraws the token for
 * a moment, and ending stops the call and replaces the screen with the feedback.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import type { Token } from "@/api/core/headers";
import { requireVideoConsultationInfo, requestCallJoin } from "@/api/videoConsultation";
import { isInstantConsultation } from "@/model/appointment";
import type { ServerId } from "@/model/flags";
import { GoBack } from "@/navigation/NavigationHelpers";
import { replaceCall } from "@/navigation/NavigationService";
import { findCall, findJoinedCall } from "@/services/consultations/currentCall";
import { twilioVideo } from "@/services/consultations/videoCalls";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useUser } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { forMicrophoneAndCamera } from "@/widgets/calls/callPermissions";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { requestPermission } from "@platform/permissions";

import { classicFeedback, endVideoCallUtility } from "../../call/endCall";
import type { Media } from "../../call/roomState";
import { showOngoing } from "../../call/showOngoing";
import { useCall } from "../../call/useCall";
import { logCamera } from "../../call/videoEvents";
import { cancelSettingUp, getCallNotification, initialCallState } from "../callNotifications";

/**
 * How long the room stays unmounted between leaving and entering again.
 */
const RECONNECT_MS = 500;

/**
 * Anything but "granted" counts as off, so a refusal still lets the patient into the call, without
 * that track.
 */
async function askForBoth(): Promise<Media> {
  const { camera, microphone } = await forMicrophoneAndCamera((permission) =>
    requestPermission(permission, {
      title: `Need permission to access ${permission}`,
      message: `To run this demo we need permission to access your ${permission}`,
      buttonNegative: "Cancel",
      buttonPositive: "OK",
    }),
  );
  return { video: camera === "granted", audio: microphone === "granted" };
}

/** Calls the doctor, and gathers what the room needs. */
async function prepareCall(token: Token, appointmentId: ServerId | undefined) {
  // Without an id, the call already joined is taken up.
  const call = await (appointmentId ? findCall(appointmentId) : findJoinedCall());
  // Null means there is nothing to join, and the loader's onSuccess then goes back. It differs
  // from a failed load, which stays on screen with its error.
  if (!token || !call) return null;
  void cancelSettingUp();
  // Not awaited, and a failure is only logged, so it can't keep the patient out of the room. The
  // info below is awaited, since the room needs its token.
  requestCallJoin(token, call.appointment_id).catch(log.warn);
  const { data } = await requireVideoConsultationInfo(token, call.video_consultation_link, call.appointment_id);
  // Missing data becomes an empty object, so `info` is defined but has no access token, which
  // counts as a failure below.
  return { info: data ?? {}, choice: await getDataOrNull(AppStorageKeys.VC_HARDWARE_CONFIG) };
}

export function useClassicCall(appointmentId: ServerId | undefined) {
  const navigation = useNavigation();
  const { token, is_insured } = useUser();
  const [toggled, setToggled] = useState<Partial<Media>>({});
  // Goes from undefined to "leaving" to "back" and stays there, which is how logStart can tell a
  // rejoin from the first start.
  const [rejoin, setRejoin] = useState<"leaving" | "back">();

  const load = useLoad(() => prepareCall(token, appointmentId), [], {
    onSuccess: (prepared) => !prepared && GoBack({ navigation }),
  });
  const { info, choice } = load.data ?? {};
  // The id from the loaded info comes first, as the route may have brought none.
  const caller = { token, appointmentId: info?.appointment_id ?? appointmentId };
  const call = useCall(twilioVideo, caller.appointmentId, load);
  // The room waits for the answers: without its permission a track cannot be opened.
  const asked = useLoad(askForBoth, [], { enabled: info !== undefined });
  const allowed = asked.data;
  // Later entries win. With video off by default, a stored choice of both on and a press on the
  // microphone, the result is video on and audio off.
  const wanted = {
    video: initialCallState.isVideoEnabled,
    audio: initialCallState.isAudioEnabled,
    ...choice,
    ...toggled,
  };
  // A permission that is missing or still unanswered turns its track off, whatever the patient
  // wants.
  const media = { video: Boolean(allowed?.video) && wanted.video, audio: Boolean(allowed?.audio) && wanted.audio };

  // The notification waits for info and permissions. What showOngoing returns becomes the effect's
  // cleanup, so it runs when the call ends or the screen goes.
  useEffect(
    () => (info && allowed && !call.hasEnded ? showOngoing(getCallNotification(info, is_insured), allowed) : undefined),
    [info, allowed, is_insured, call.hasEnded],
  );

  // The cleanup stops the timer if the screen goes away in between.
  useEffect(() => {
    if (rejoin !== "leaving") return undefined;
    const timer = setTimeout(() => setRejoin("back"), RECONNECT_MS);
    return () => clearTimeout(timer);
  }, [rejoin]);

  // A load that is over but brought no access token is a failure too, even without an error.
  const hasFailed = call.hasFailed || (!load.loading && !info?.twillio_access_token);

  return {
    call,
    info,
    media,
    caller,
    hasFailed,
    /** Until the permissions are answered, `media` says nothing of what the patient wants. */
    isAsking: asked.loading,
    error: load.error,
    accessToken:
      hasFailed || load.loading || asked.loading || call.hasEnded || rejoin === "leaving"
        ? undefined
        : info?.twillio_access_token,

    // Flips what is in effect, not what was wished for. The camera event carries the new state,
    // and is skipped without the permission because the camera then stays off.
    toggle(kind: keyof Media) {
      setToggled({ ...toggled, [kind]: !media[kind] });
      if (kind === "video" && allowed?.video) logCamera(caller, !media.video);
    },
    // Without a rejoin or a stored choice, nothing is logged.
    logStart() {
      if (rejoin) logCamera(caller, media.video, " on rejoin");
      else if (choice) logCamera(caller, media.video);
    },
    /** Enters the room again, after a failure with everything loaded anew: the room's token may have run out. */
    reconnect() {
      // Clears the call's state for both ways back. `hasFailed` still holds the value from the
      // render, so the restart doesn't change which way is taken.
      call.dispatch({ type: "restart" });
      if (hasFailed) load.reload();
      else setRejoin("leaving");
    },
    end() {
      // Keeps a second request to end, such as the room closing after the button was pressed, from
      // replacing the screen again.
      if (call.hasEnded) return;
      // Not awaited: the feedback opens without waiting for the clean-up.
      void endVideoCallUtility(twilioVideo);
      const isInstantCall = isInstantConsultation(info ?? {});
      replaceCall(classicFeedback(is_insured, { appointmentId: caller.appointmentId, isInstantCall }));
    },
  };
}

/**
 * Taken from the hook's return value, so a change there is checked wherever the room's views use
 * it.
 */
export type ClassicCall = ReturnType<typeof useClassicCall>;
