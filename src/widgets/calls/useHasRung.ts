import { useEffect } from "react";

import type { ServerId } from "@/model/flags";
import { hasRungFor, onCallNoted } from "@/services/consultations/currentCall";
import { useLoad } from "@foundation/loading/useLoad";

/** Whether the doctor has rung for a consultation. Then it can be joined, whatever this phone's clock says. */
export function useHasRung(appointmentId: ServerId | undefined) {
  const { data: hasRung = false, revalidate } = useLoad(() => hasRungFor(appointmentId), [appointmentId]);
  useEffect(() => onCallNoted(() => revalidate()), [revalidate]);
  return hasRung;
}
