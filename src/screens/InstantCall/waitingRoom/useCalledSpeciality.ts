import { useEffect, useState } from "react";
import { DeviceEventEmitter } from "react-native";

import { isSessionOver } from "@/api/core/failures";
import type { ScreenProps } from "@/navigation/routeParams";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";
import { currentUser } from "@/state/store";
import { findOutcome } from "@/widgets/instantCall/awaitedCall";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { useLater } from "@foundation/timing/useLater";

const LOOK_AGAIN_MS = 5000;

/** The speciality whose doctor is being waited for. There is none once the patient has answered that doctor. */
export function useCalledSpeciality({ navigation, route }: ScreenProps<"InstantConsultationSpeciality">) {
  const { connecting, selectedCategory, paymentQueueId } = route.params;
  const [calling, setCalling] = useState(connecting ? selectedCategory : undefined);
  const [answered, setAnswered] = useState("");
  const isInView = useScreenFocused();
  const lookAgain = useLater(LOOK_AGAIN_MS);
  const isWaiting = calling !== undefined;

  useEffect(() => navigation.setParams({ isWaiting }), [navigation, isWaiting]);

  // A patient who has answered another doctor still waits for the one they have asked for.
  const outcome = useLoad(() => findOutcome(currentUser(), paymentQueueId, answered), [answered], {
    enabled: answered !== "",
    onSuccess(found) {
      if (found === "answered") setCalling(undefined);
      if (found !== "missed") setAnswered("");
    },
    onError(failure) {
      // After the log-in, the next request for a doctor tells.
      if (isSessionOver(failure)) setAnswered("");
      else lookAgain(outcome.reload);
    },
  });
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(CALL_ACCEPTED, setAnswered);
    return () => listener.remove();
  }, []);

  /** While the patient answers a doctor, who may be the one, no other is to be asked. Of a missed one they hear afterwards. */
  return { calling, setCalling, isAnswering: answered !== "" && !(outcome.data === "missed" && isInView) };
}
