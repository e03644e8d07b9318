import { useEffect } from "react";

import type { ServerId } from "@/model/flags";
import { findCall, onCallNoted } from "@/services/consultations/currentCall";
import { useLoad } from "@foundation/loading/useLoad";

/** Whether the doctor has rung for a consultation. Then it can be joined, whatever this phone's clock says. */
export function useHasRung(appointmentId: ServerId | undefined) {
  const { data: call, revalidate } = useLoad(() => findCall(appointmentId), [appointmentId]);
  useEffect(() => onCallNoted(() => revalidate()), [revalidate]);
  return call?.hasRung === true;
}
