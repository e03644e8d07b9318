import { useEffect } from "react";

import type { ServerId } from "@/model/flags";
import { findEndOfRing, onCallNoted } from "@/services/consultations/currentCall";
import { useLoad } from "@foundation/loading/useLoad";
import { useNow } from "@foundation/timing/useNow";

/** Whether the doctor has just rung for a consultation. Then it can be joined, whatever this phone's clock says. */
export function useHasRung(appointmentId: ServerId | undefined) {
  const { data: until = 0, revalidate } = useLoad(() => findEndOfRing(appointmentId), [appointmentId]);
  useEffect(() => onCallNoted(() => revalidate()), [revalidate]);
  return useNow(undefined, until) < until;
}
