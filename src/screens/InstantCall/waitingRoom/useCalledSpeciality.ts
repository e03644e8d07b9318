import { useNavigationState } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { DeviceEventEmitter } from "react-native";

import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";

import type { InstantConsultationSpecialityParams } from "../params";

/** The speciality whose doctor is being waited for. There is none once a doctor has accepted. */
export function useCalledSpeciality({ connecting, selectedCategory }: InstantConsultationSpecialityParams) {
  const [calling, setCalling] = useState(connecting ? selectedCategory : undefined);

  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(CALL_ACCEPTED, () => setCalling(undefined));
    return () => listener.remove();
  }, []);

  // A call that is taken from its ringing notification opens the room without the event.
  const isInCall = useNavigationState(({ routes, index }) => routes[index]?.name === "VideoConsultation");
  if (isInCall && calling) setCalling(undefined);

  return [calling, setCalling] as const;
}
