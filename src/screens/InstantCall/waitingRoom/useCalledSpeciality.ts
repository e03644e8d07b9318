import { useEffect, useState } from "react";
import { DeviceEventEmitter } from "react-native";

import type { ScreenProps } from "@/navigation/routeParams";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";

/** The speciality whose doctor is being waited for. There is none once a doctor has accepted. */
export function useCalledSpeciality({ navigation, route }: ScreenProps<"InstantConsultationSpeciality">) {
  const { connecting, selectedCategory } = route.params;
  const [calling, setCalling] = useState(connecting ? selectedCategory : undefined);
  const isWaiting = calling !== undefined;

  useEffect(() => navigation.setParams({ isWaiting }), [navigation, isWaiting]);

  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(CALL_ACCEPTED, () => setCalling(undefined));
    return () => listener.remove();
  }, []);

  return [calling, setCalling] as const;
}
