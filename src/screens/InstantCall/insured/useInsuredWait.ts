import { useEffect, useEffectEvent, useRef, useState } from "react";
import { DeviceEventEmitter } from "react-native";

import { failureText, isOffline, isSessionOver } from "@/api/core/failures";
import { TriggerInstantCall } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { InstantSpeciality } from "@/model/instantCall";
import { GoBack, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { inSession } from "@/services/account/inSession";
import { INSTANT_CALL_TAKEN, isCallRunning } from "@/services/consultations/videoCalls";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { forgetAwaitedCall, isEarlierCall, noteEarlierCalls } from "@/widgets/instantCall/awaitedCall";
import { isQueued } from "@/widgets/instantCall/findQueuedCalls";
import { useAction } from "@foundation/loading/useAction";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";
import { log } from "@platform/log";

import { listingItemOf, transformSpecialization } from "../specialityListing";
import { leaveQueue } from "../waitingRoom/leaveQueue";
import { logCallCard, logIcon, logNudgeButton } from "../waitingRoom/popupEvents";
import { useBusyNudge } from "../waitingRoom/useBusyNudge";
import { useCalledSpeciality } from "../waitingRoom/useCalledSpeciality";
import { useMissedDoctor } from "../waitingRoom/useMissedDoctor";
import { useOnlineDoctors } from "../waitingRoom/useOnlineDoctors";
import { refusalIn, useTriggerLoop, type CallRefusal } from "../waitingRoom/useTriggerLoop";
import { requestAudioVideoPermission } from "./requestAudioVideoPermission";

type Screen = ScreenProps<"InstantConsultationSpeciality">;

function openListing(screen: Screen, speciality: InstantSpeciality) {
  const { endpointUrl, TYPE, city } = screen.route.params;
  if (!endpointUrl) return ReplaceScreen(screen, "DoctorListing", { item: listingItemOf(speciality) });
  const item = transformSpecialization(speciality, endpointUrl, city);
  ReplaceScreen(screen, "InsuranceDoctorListing", { url: item.url, TYPE, city, item });
}

/** An insured user's call: it starts from the list, costs nothing, and can be left at any time. */
export function useInsuredWait(screen: Screen) {
  const user = useUser();
  const { token } = user;
  const { calling, setCalling } = useCalledSpeciality(screen);
  const requested = useRef<InstantSpeciality>(undefined);
  const [offered, offerCall] = useState<InstantSpeciality>();
  const [refusal, setRefusal] = useState<CallRefusal & { visible: boolean }>();
  const [isExiting, setExiting] = useState(false);
  if (isExiting && !calling) setExiting(false);
  const doctors = useOnlineDoctors(!calling);
  const nudge = useBusyNudge(isExiting ? undefined : calling, doctors.data?.listing_modal_time);

  function showFailure(failure: unknown) {
    // The log-in opens instead, or an alert has told of the connection, with which the wait goes on.
    if (isSessionOver(failure) || isOffline(failure)) return;
    const refused = refusalIn(failure);
    if (refused) setRefusal({ ...refused, visible: true });
    else HVBaseComponent.renderErrorToast(SOMETHING_WENT_WRONG);
    setCalling(undefined);
  }

  const missedDoctor = useMissedDoctor(() => setCalling(undefined));
  const tryToLeave = () =>
    leaveQueue(token).catch((failure: unknown) => log.warn("Could not leave the queue:", failure));

  // A doctor's ring ends the wait. The plan would pay for a second doctor, too, if the app went on asking.
  const handleRing = useEffectEvent(async (appointmentId: string) => {
    // During another call nothing rings, and the wait goes on after it.
    if (isCallRunning() || (await isEarlierCall(appointmentId))) return;
    requested.current = undefined;
    setCalling(undefined);
    // A request that was on its way as the doctor accepted has queued the patient once more.
    if (await isQueued(token, undefined).catch(() => false)) await tryToLeave();
  });
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(INSTANT_CALL_TAKEN, handleRing);
    return () => listener.remove();
  }, []);

  const start = useAction(
    async (speciality: InstantSpeciality) => {
      logCallCard(speciality);
      if (!(await requestAudioVideoPermission())) return undefined;
      requested.current = speciality;
      await forgetAwaitedCall();
      await inSession(user, (token) => TriggerInstantCall(token, speciality.specialization_id));
      // On a slow connection, the doctor may have rung by now, and there is nothing left to wait for.
      return requested.current;
    },
    { onSuccess: setCalling, onError: showFailure },
  );

  const bookInstead = useAction(
    async (speciality: InstantSpeciality) => {
      logNudgeButton("Book Appointment", speciality);
      await leaveQueue(token);
      return speciality;
    },
    {
      onSuccess(speciality) {
        setCalling(undefined);
        openListing(screen, speciality);
      },
      onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
    },
  );

  useTriggerLoop(bookInstead.busy ? undefined : calling, showFailure, async (ask) => {
    // A look-up that is still under way asks for a doctor itself, once it is done.
    if (missedDoctor.busy) return;
    void noteEarlierCalls(user);
    // When nothing can be learnt, a second doctor is better than none.
    if (!(await missedDoctor.perform(ask))) ask();
  });
  useBlockBackWhile(start.busy);
  useBackKey(() => setExiting(true), calling !== undefined);

  return {
    calling,
    doctors,
    nudge,
    offered,
    offerCall,
    refusal,
    hideRefusal: () => setRefusal((current) => current && { ...current, visible: false }),
    isExiting,
    stay: () => setExiting(false),
    handleCallPress() {
      offerCall(undefined);
      if (offered) start.run(offered);
    },
    handleBookingAppointmentButtonPressed: () => calling && bookInstead.run(calling),
    handleBack() {
      if (calling) return setExiting(true);
      logIcon("Instant listing back icon");
      GoBack(screen);
    },
    handleDisconnect() {
      logIcon("Connecting screen cross icon");
      setCalling(undefined);
      void tryToLeave();
    },
  };
}
