import { useEffect, useEffectEvent } from "react";

import { failureBody, failureStatus, isSessionOver } from "@/api/core/failures";
import { TriggerInstantCall } from "@/api/instantCall";
import { signInIfOver } from "@/components/feedback/remedyFor";
import type { InstantSpeciality } from "@/model/instantCall";
import { isCallRunning } from "@/services/consultations/videoCalls";
import { useToken } from "@/state/hooks";
import { isConnected } from "@platform/reachability";

const TRIGGER_EVERY_MS = 15_000;

/**
 * Asks for a doctor at once and then regularly, for as long as there is a speciality. Not during another call, in which the
 * patient could not answer. Each request waits until `precheck` goes on with it.
 */
export function useTriggerLoop(
  speciality: InstantSpeciality | undefined,
  onFailure: (failure: unknown) => void,
  precheck: (goOn: () => void) => unknown,
) {
  const token = useToken();
  const id = speciality?.specialization_id;
  const failed = useEffectEvent(onFailure);
  const check = useEffectEvent(precheck);

  useEffect(() => {
    if (id === undefined) return undefined;
    let isAsking = true;
    let wasOffline = false;
    const send = () => {
      if (isAsking) TriggerInstantCall(token, id).catch(handleFailure);
    };
    const ask = async () => {
      const isOffline = !(await isConnected());
      if (!isAsking || isCallRunning()) return;
      if (!isOffline) check(send);
      // The first request that finds no connection tells the patient.
      else if (!wasOffline) send();
      wasOffline = isOffline;
    };
    const timer = setInterval(ask, TRIGGER_EVERY_MS);
    void ask();

    function handleFailure(failure: unknown) {
      if (!isAsking || isCallRunning()) return;
      if (!isSessionOver(failure)) return failed(failure);
      // The new session starts this anew.
      clearInterval(timer);
      signInIfOver(failure);
    }

    return () => {
      isAsking = false;
      clearInterval(timer);
    };
  }, [id, token]);
}

export interface CallRefusal {
  message: string;
  description: string;
}

const textOr = (value: unknown, fallback: string) => (typeof value === "string" && value ? value : fallback);

/** Why the server will not look for a doctor, when it has answered with an HTTP error that says so. */
export function refusalIn(failure: unknown): CallRefusal | undefined {
  const body = failureStatus(failure) === undefined ? undefined : failureBody(failure);
  if (!body) return undefined;
  const { message, data } = body;
  const description = typeof data === "object" && data && "description" in data ? data.description : undefined;
  return { message: textOr(message, "Unknown error"), description: textOr(description, "No description available") };
}
