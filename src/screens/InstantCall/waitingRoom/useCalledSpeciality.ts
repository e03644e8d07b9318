import { useEffect, useState } from "react";
import { DeviceEventEmitter } from "react-native";

import type { ScreenProps } from "@/navigation/routeParams";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";
import { isEarlierCall } from "@/widgets/instantCall/awaitedCall";

/** The speciality whose doctor is being waited for. There is none once the patient has answered that doctor. */
export function useCalledSpeciality({ navigation, route }: ScreenProps<"InstantConsultationSpeciality">) {
  const { connecting, selectedCategory } = route.params;
  const [calling, setCalling] = useState(connecting ? selectedCategory : undefined);
  const isWaiting = calling !== undefined;

  useEffect(() => navigation.setParams({ isWaiting }), [navigation, isWaiting]);

  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(CALL_ACCEPTED, async (appointmentId: string) => {
      // A patient who has answered another doctor still waits for the one they have asked for.
      if (!(await isEarlierCall(appointmentId))) setCalling(undefined);
    });
    return () => listener.remove();
  }, []);

  return { calling, setCalling };
}
